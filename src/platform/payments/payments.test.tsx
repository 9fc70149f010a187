/*
 * Checks how phones pay and ask for a payment's state, with the Stripe and Sentry packages mocked.
 * The Stripe mock writes the accounts and client secrets it is given into one shared list, so
 * their order can be compared. A replaced `fetch` gives Stripe's answers, and the URL caught from
 * it is then fed to the crash report filters.
 */
import { act } from 'react';
import { drawPage } from '#/core/testing/drawPage';
import { settings } from '../settings';
import type { Payments } from './payments.types';

const mockCalls: unknown[] = [];
jest.mock('@stripe/stripe-react-native', () => ({
  StripeProvider: ({ children }: { children: unknown }) => children,
  initStripe: async ({ stripeAccountId }: { stripeAccountId?: string }) => void mockCalls.push(stripeAccountId),
  initPaymentSheet: async ({ paymentIntentClientSecret }: { paymentIntentClientSecret: string }) => {
    mockCalls.push(paymentIntentClientSecret);
    return {};
  },
  presentPaymentSheet: async () => ({}),
}));
const mockInit = jest.fn();
jest.mock('@sentry/react-native', () => ({
  init: mockInit,
  reactNativeTracingIntegration: (options: unknown) => options,
}));
// The `.ts` ending picks the phones' module, where the bare path could resolve to the browser's.
jest.mock('./paymentState', () => jest.requireActual('./paymentState.ts'));

// The phones' own files.
const { PaymentProviders, usePayments } = require('./payments.tsx');
const { getPaymentState } = require('./paymentState.ts');
const { initCrashReports } = require('../crashReports.ts');

/**
 * The part before `_secret_` is the payment's id, and the slash shows whether the secret is
 * escaped in a URL.
 */
const PAYMENT = { provider: 'STRIPE', clientSecret: 'pi_1_secret_a/b', stripeAccountId: 'acct_1' } as const;

const originalFetch = globalThis.fetch;
beforeAll(() => {
  settings.stripePublishableKey = 'pk_test';
});
afterEach(() => {
  globalThis.fetch = originalFetch;
});

test('a payment goes to its own seller, whoever sells on the screens by now', async () => {
  let payments: Payments | undefined;
  function Host() {
    payments = usePayments();
    return null;
  }
  await drawPage(
    <PaymentProviders stripeAccountId="acct_2">
      <Host />
    </PaymentProviders>,
  );
  await act(async () => expect(await payments?.payWithSheet(PAYMENT)).toBe('paid'));
  // The provider mock records nothing, so an account gets here only through `initStripe`. It has
  // to come before the secret, because the sheet is prepared for the account set by then.
  expect(mockCalls).toEqual(['acct_1', 'pi_1_secret_a/b']);
});

test.each([
  ['succeeded', 'paid'],
  ['processing', 'pending'],
  ['requires_payment_method', 'unpaid'],
  ['something_new', undefined],
])('a payment that Stripe calls "%s" is %s', async (status, expected) => {
  const fetched = jest.fn(async () => ({ ok: true, json: async () => ({ status }) }));
  globalThis.fetch = fetched as never;
  const state: Promise<string> = getPaymentState(PAYMENT);
  // An unknown status makes the promise reject; the catch turns that into undefined to fit the
  // table.
  expect(await state.catch(() => undefined)).toBe(expected);
  expect(fetched).toHaveBeenCalledWith(
    'https://api.stripe.com/v1/payment_intents/pi_1?client_secret=pi_1_secret_a%2Fb',
    { headers: { Authorization: 'Bearer pk_test', 'Stripe-Account': 'acct_1' } },
  );
});

test('crash reports name no payment by its key', async () => {
  const fetched = jest.fn(async () => ({ ok: true, json: async () => ({ status: 'succeeded' }) }));
  globalThis.fetch = fetched as never;
  await getPaymentState(PAYMENT);
  // Taking the URL that was really requested tries the filters on the secret just as it is sent.
  const [url] = fetched.mock.lastCall as unknown as [string];
  settings.crashReportsDsn = 'https://reports.example';
  initCrashReports();
  const { beforeBreadcrumb, integrations } = mockInit.mock.lastCall[0];
  expect(integrations[0].shouldCreateSpanForRequest(url)).toBe(false);
  expect(JSON.stringify(beforeBreadcrumb({ data: { url } }))).not.toContain('secret');
});
