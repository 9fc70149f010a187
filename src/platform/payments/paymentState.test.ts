import { settings } from '../settings';

const { getPaymentState } = require('./paymentState.ts');

const originalFetch = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = originalFetch;
});

test.each([
  ['succeeded', 'paid'],
  ['processing', 'pending'],
  ['requires_payment_method', 'unpaid'],
  ['something_new', undefined],
])('a payment that Stripe calls "%s" is %s', async (status, expected) => {
  settings.stripePublishableKey = 'pk_test';
  const fetched = jest.fn(async () => ({ ok: true, json: async () => ({ status }) }));
  globalThis.fetch = fetched as never;
  const state: Promise<string> = getPaymentState({
    provider: 'STRIPE',
    clientSecret: 'pi_1_secret_a/b',
    stripeAccountId: 'acct_1',
  });
  expect(await state.catch(() => undefined)).toBe(expected);
  expect(fetched).toHaveBeenCalledWith(
    'https://api.stripe.com/v1/payment_intents/pi_1?client_secret=pi_1_secret_a%2Fb',
    {
      headers: { Authorization: 'Bearer pk_test', 'Stripe-Account': 'acct_1' },
    },
  );
});
