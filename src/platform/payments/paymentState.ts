import { settings } from '../settings';
import type { PaymentKey, PaymentState, StripePayment } from './payments.types';
import { getTillState, Refusal } from './till';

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
async function askStripe({ clientSecret, stripeAccountId }: StripePayment): Promise<PaymentState> {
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
  const state = response.ok && STATES[(await response.json()).status];
  if (!state) throw new Refusal(`Stripe answered ${response.status}`);
  return state;
}

/** Whether a payment is Stripe's own. Without its key, and for SumUp, the stand-in takes the payments. */
export const isByStripe = (payment: PaymentKey): payment is StripePayment =>
  payment.provider === 'STRIPE' && Boolean(settings.stripePublishableKey);

/**
 * How a payment stands, whatever its sheet has said or failed to say. It rejects where nobody can tell: with a `Refusal`
 * where asking again can't help.
 */
export const getPaymentState = (key: PaymentKey): Promise<PaymentState> =>
  isByStripe(key) ? askStripe(key) : getTillState(key);
