/*
 * Checks that a membership is paid for once, even when the confirmation gets lost. The tests run
 * the real reducers and workers on a fresh store against a faked fetch, whose list of
 * confirmations decides the fate of each "paid" call. They then compare the recorded calls and the
 * state of the store with what one payment should leave behind.
 */
import { createRunner } from '#/core/runner';
import { createStore, dispatch, getState, type Reducers, setAppStore } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import type { ZelMemberDTO } from '#/features/profile/types';
import { userReducer } from '#/features/profile/userSlice';
import { userWorkers } from '#/features/profile/workers';
import { payMembership } from './memberPayment';
import { membershipReducer } from './membershipSlice';
import { membershipWorkers } from './workers';

const OFFER = 7;
const record = (zelMemberId: number, zelMemberStatus: string) =>
  ({ id: zelMemberId, zelMemberId, zelMemberStatus, membershipOffer: { membershipOfferId: OFFER } }) as ZelMemberDTO;

/** The service, which loses or refuses some of its answers; `calls` are those that matter to money. */
function serve(confirmations: (boolean | 'lost')[]) {
  const calls: string[] = [];
  // Both records belong to the same offer, so the payment has to pick number 2 by its status and
  // not simply the first match.
  const memberships = [record(1, 'CANCELLED_EXPIRED'), record(2, 'PENDING_PAYMENT')];
  const answers: Record<string, () => unknown> = {
    create: () => ({ zelMemberPaymentId: 50, stripeAccountId: 'acct' }),
    createPaymentIntent: () => ({ paymentIntent: '{"client_secret":"pi"}' }),
    paid: () => {
      // Each call uses up one entry. With false nothing is recorded and the call fails; with
      // 'lost' the member is recorded and the call fails all the same; with true it is recorded
      // and answered.
      const isTaken = confirmations.shift();
      if (isTaken) memberships[1] = record(2, 'MEMBER');
      if (isTaken !== true) throw new TypeError('Lost');
      return '';
    },
    loggedInZelMembers: () => memberships,
  };
  globalThis.fetch = jest.fn(async (url: string, { body }: RequestInit) => {
    const name = url.split('/').at(-1) ?? '';
    // Only requests with a body are noted, which leaves the loading of memberships out of the
    // list.
    if (body) calls.push(name === 'create' ? `create for ${JSON.parse(String(body)).zelMember.zelMemberId}` : name);
    return { ok: true, status: 200, text: async () => JSON.stringify(answers[name]()) };
  }) as never;
  const reducers = {
    authentication: (state = {}) => state,
    user: userReducer,
    membership: membershipReducer,
    zelClub: (state = { items: {} }) => state,
  };
  // Each call of serve replaces the app's store, so no unconfirmed payment carries over from one
  // test to the next.
  setAppStore(createStore(reducers as unknown as Reducers, createRunner([...membershipWorkers, ...userWorkers])));
  dispatch(UserActions.onGetCurrentMembershipsSuccess({ zelMembers: memberships }));
  return calls;
}

const payWithSheet = jest.fn();
const pay = () => payMembership({ membershipOfferId: OFFER, paymentOptionId: 3, payWithSheet, holder: {} } as never);
const status = () => getState().user.memberships.at(-1)?.zelMemberStatus;

const originalFetch = globalThis.fetch;
// Resetting also clears the call count and any one-time result; after that the sheet reports
// 'paid' by default.
beforeEach(() => payWithSheet.mockReset().mockResolvedValue('paid'));
afterEach(() => {
  globalThis.fetch = originalFetch;
});

test.each([
  ['never came', false],
  ['came, but not its answer', 'lost'],
] as const)('one payment makes a member, also when the first confirmation %s', async (_, first) => {
  const calls = serve([first, true]);
  await expect(pay()).rejects.toThrow();
  // What the service says meanwhile does not make the app forget that money was taken.
  dispatch(UserActions.onGetCurrentMembershipsSuccess({ zelMembers: [record(2, 'PENDING_PAYMENT')] }));
  // The second try finds the payment id kept on the membership and goes straight to the
  // confirmation. That is why the sheet opened once and the list has one "create" but two "paid".
  expect(await pay()).toBe(true);
  expect(status()).toBe('MEMBER');
  expect(payWithSheet).toHaveBeenCalledTimes(1);
  expect(calls).toEqual(['create for 2', 'createPaymentIntent', 'paid', 'paid']);
});

test('a cancelled sheet is no error, and another try is a payment of its own', async () => {
  const calls = serve([true]);
  // Holds for the first call only; the second try gets 'paid' again.
  payWithSheet.mockResolvedValueOnce('cancelled');
  expect(await pay()).toBe(false);
  expect(status()).toBe('PENDING_PAYMENT');
  expect(await pay()).toBe(true);
  expect(calls.filter((name) => name.startsWith('create for'))).toHaveLength(2);
});

test('without a membership that waits for it no payment is made', async () => {
  // No record waits for offer 99, even after the memberships are loaded anew, so it throws before
  // a payment is created.
  const calls = serve([]);
  await expect(payMembership({ membershipOfferId: 99, payWithSheet, holder: {} } as never)).rejects.toThrow();
  expect(calls).toEqual([]);
});
