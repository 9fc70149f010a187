import { settings } from '../settings';
import type { PaymentKey, PaymentState } from './payments.types';

/** A provider, or the till in its place, has answered that it can't tell or do what it was asked. */
export class Refusal extends Error {}

/** A provider keeps its own books. Here the local service does, and believes only what a sheet reports to it. */
export async function askTill<Answer>(path: string, report?: object): Promise<Answer> {
  const response = await fetch(
    `${settings.serviceOrigin}/till/${path}`,
    report && { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(report) },
  );
  if (!response.ok) throw new Refusal(`The till answered ${response.status}`);
  return response.json();
}

export const tillPath = (key: PaymentKey) =>
  `payments/${encodeURIComponent(key.provider === 'STRIPE' ? key.clientSecret : key.checkoutId)}`;

export const getTillState = (key: PaymentKey) =>
  askTill<{ state: PaymentState }>(`${tillPath(key)}/state`).then(({ state }) => state);
