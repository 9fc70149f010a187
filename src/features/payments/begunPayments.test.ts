import { persist, restoreState } from '#/core/persistence';
import { createRunner } from '#/core/requests/runner';
import { createRootReducer, createStore, setAppStore } from '#/core/store';
import { AuthenticationActions } from '#/features/auth/actions';
import { UserActions } from '#/features/profile/actions';
import type { PaymentOutcome } from '#/platform/payments/payments.types';
import { rootReducers } from '#/shell/slices';
import { askProvider, begunPayment, endPayment, hearOfPayment, watchPayment } from './begunPayments';

const PURCHASE = 'ORDER-7';
const paymentBy = (clientSecret: string) =>
  ({ key: { provider: 'STRIPE', clientSecret }, subject: { orderId: 7 } }) as const;
const answer = (state?: string) => ({ ok: Boolean(state), json: async () => ({ state }) });

const originalFetch = globalThis.fetch;
afterEach(() => {
  globalThis.fetch = originalFetch;
});

function start() {
  const store = createStore(rootReducers, createRunner([]));
  setAppStore(store);
  return store;
}

/** A sheet that is open until it is told its end. */
function openSheet(clientSecret: string) {
  let end = (_: PaymentOutcome) => {};
  const sheet = () =>
    new Promise<PaymentOutcome>((resolve) => {
      end = resolve;
    });
  const outcome = watchPayment(PURCHASE, paymentBy(clientSecret), sheet);
  return (how: PaymentOutcome) => {
    end(how);
    return outcome;
  };
}

test('a begun payment outlives the app and the session among what is stored encrypted, and ends with the account', async () => {
  const store = start();
  const reducer = createRootReducer(rootReducers);
  persist(store, reducer);
  openSheet('pi_7_secret_x');
  const stored = () => new Promise<string[]>((resolve) => setTimeout(() => resolve(Object.keys(localStorage)), 100));
  expect(await stored()).toEqual(['secure.payment']);
  expect(begunPayment(PURCHASE, await restoreState(reducer))).toMatchObject(paymentBy('pi_7_secret_x'));

  store.dispatch(AuthenticationActions.onResetRequest());
  expect(begunPayment(PURCHASE)).toMatchObject(paymentBy('pi_7_secret_x'));
  store.dispatch(UserActions.onDeleteCurrentUserSuccess(undefined, {}));
  expect(await stored()).toEqual([]);

  openSheet('pi_8_secret_x');
  expect(await stored()).toEqual(['secure.payment']);
  endPayment(PURCHASE);
  expect(await stored()).toEqual([]);
});

test('the provider is heard while no sheet is open, and the older payment counts again once the newer took nothing', async () => {
  start();
  const fetched = jest.fn();
  globalThis.fetch = fetched as never;
  const end = openSheet('pi_old');
  expect(await askProvider(PURCHASE)).toBeUndefined();
  expect(fetched).not.toHaveBeenCalled();

  await end('cancelled');
  fetched.mockResolvedValueOnce(answer());
  expect(await askProvider(PURCHASE)).toBe('silent');
  fetched.mockResolvedValueOnce(answer('pending'));
  expect(await askProvider(PURCHASE)).toBe('pending');

  let late = (_: unknown) => {};
  fetched.mockReturnValueOnce(
    new Promise((resolve) => {
      late = resolve;
    }),
  );
  const asked = askProvider(PURCHASE);
  const endAnother = openSheet('pi_new');
  late(answer('unpaid'));
  expect(await asked).toBeUndefined();
  await endAnother('paid');
  expect(begunPayment(PURCHASE)).toMatchObject({ ...paymentBy('pi_new'), state: 'paid' });
  fetched.mockResolvedValueOnce(answer('unpaid')).mockResolvedValueOnce(answer('pending'));
  expect(await hearOfPayment(PURCHASE)).toBe('pending');
  expect(begunPayment(PURCHASE)).toMatchObject({ ...paymentBy('pi_old'), state: 'pending' });
});
