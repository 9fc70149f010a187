/*
 * Asks Stripe over plain HTTP how a payment stands and maps its status to one of three states. The
 * client secret gives both the id in the path and the proof in the query.
 */
import { settings } from '../settings';
import type { PaymentState, StripePayment } from './payments.types';

const STATES: Record<string, PaymentState> = {
  succeeded: 'paid',
  requires_capture: 'paid',
  processing: 'pending',
  requires_action: 'pending',
  requires_payment_method: 'unpaid',
  requires_confirmation: 'unpaid',
  canceled: 'unpaid',
};

/** Not by the package's own `retrievePaymentIntent`, which ends the app on Android where there is no connection. */
export async function getStripeState({ clientSecret, stripeAccountId }: StripePayment): Promise<PaymentState> {
  // `pi_1_secret_ab` gives `pi_1`.
  const [id] = clientSecret.split('_secret_');
  const response = await fetch(
    `https://api.stripe.com/v1/payment_intents/${encodeURIComponent(id)}?client_secret=${encodeURIComponent(clientSecret)}`,
    {
      headers: {
        Authorization: `Bearer ${settings.stripePublishableKey}`,
        ...(stripeAccountId && { 'Stripe-Account': stripeAccountId }),
      },
    },
  );
  // A failed reply gives false and an unlisted status undefined; both throw below, so neither
  // passes for unpaid.
  const state = response.ok && STATES[(await response.json()).status];
  if (!state) throw new Error(`Stripe answered ${response.status}`);
  return state;
}
