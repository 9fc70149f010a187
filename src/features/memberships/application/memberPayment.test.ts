import { createRunner } from '#/core/requests/runner';
import { createStore, dispatch, getState, type Reducers, setAppStore } from '#/core/store';
import { paymentReducer } from '#/features/payments/paymentSlice';
import { UserActions } from '#/features/profile/actions';
import { userReducer } from '#/features/profile/userSlice';
import { userWorkers } from '#/features/profile/workers';
import type { PaymentOutcome } from '#/platform/payments/payments.types';
import { MembershipActions } from '../actions';
import { membershipReducer } from '../membershipSlice';
import type { PaymentOptionDTO, ZelMemberDTO } from '../types';
import { membershipWorkers } from '../workers';
import { confirmMemberPayments, payMembership } from './memberPayment';

const OFFER = 7;
const record = (zelMemberId: number, zelMemberStatus: string) =>
  ({ id: zelMemberId, zelMemberId, zelMemberStatus, membershipOffer: { membershipOfferId: OFFER } }) as ZelMemberDTO;

/** How a confirmation ends; `lost`: the service has heard it, but its answer never came; `last`: nothing came later. */
type Confirmation = 'paid' | 'last' | 'unpaid' | 'lost' | 'offline';

/** `calls` are those that matter to money. `status` is what the service thinks of the membership. */
function serve(confirmations: Confirmation[], status = 'PENDING_PAYMENT') {
  const calls: string[] = [];
  const memberships = [record(1, 'CANCELLED_EXPIRED'), record(2, status)];
  const answers: Record<string, () => unknown> = {
    getFull: () => ({ id: OFFER, membershipOfferId: OFFER, paymentOptions: options }),
    create: () => ({ zelMemberPaymentId: 50, stripeAccountId: 'acct' }),
    createPaymentIntent: () => ({ paymentIntent: '{"client_secret":"pi"}' }),
    paid: () => {
      const end = confirmations.shift();
      if (end === 'unpaid') return { refusal: 'NOT_PAID' };
      if (end !== 'offline') memberships[1] = record(2, 'MEMBER');
      if (end === 'last') delete answers.loggedInZelMembers;
      else if (end !== 'paid') throw new TypeError('Lost');
      return '';
    },
    loggedInZelMembers: () => memberships,
  };
  globalThis.fetch = jest.fn(async (url: string, { body }: RequestInit) => {
    const name = url.split('/').at(-1) ?? '';
    if (body) calls.push(name === 'create' ? `create for ${JSON.parse(String(body)).zelMember.zelMemberId}` : name);
    const answer = answers[name]() as { refusal?: string };
    const { refusal } = answer;
    return { ok: !refusal, status: refusal ? 409 : 200, text: async () => refusal ?? JSON.stringify(answer) };
  }) as never;
  const reducers = {
    authentication: (state = {}) => state,
    user: userReducer,
    membership: membershipReducer,
    payment: paymentReducer,
    zelClub: (state = { items: {} }) => state,
  };
  setAppStore(createStore(reducers as unknown as Reducers, createRunner([...membershipWorkers, ...userWorkers])));
  dispatch(UserActions.onGetCurrentMembershipsSuccess({ zelMembers: [record(2, 'PENDING_PAYMENT')] }));
  return calls;
}

const payWithSheet = jest.fn();
let options: PaymentOptionDTO[];
const pay = (paymentOptionId: number) =>
  payMembership({
    membershipOfferId: OFFER,
    option: { paymentOptionId, price: 450 },
    payWithSheet,
    isWanted: () => true,
    holder: {},
  } as never);
/** Pays with a sheet that never says how it has ended. */
const openSheet = () =>
  new Promise<void>((resolve) => {
    payWithSheet.mockImplementationOnce(() => {
      resolve();
      return new Promise(() => {});
    });
    pay(3);
  });
const NEW_PAYMENT = ['create for 2', 'createPaymentIntent'];

const originalFetch = globalThis.fetch;
beforeEach(() => {
  options = [{ paymentOptionId: 3, price: 450 }];
  payWithSheet.mockReset().mockResolvedValue('paid');
});
afterEach(() => {
  globalThis.fetch = originalFetch;
});

test.each<[string, PaymentOutcome, Confirmation[], (string | undefined)[], string[]]>([
  ['the answer to its confirmation is lost', 'paid', ['lost'], ['paid'], ['paid']],
  ['nothing comes after its confirmation', 'paid', ['last'], ['paid'], ['paid']],
  ['its confirmation never arrives', 'paid', ['offline', 'paid'], [undefined, 'paid'], ['paid', 'paid']],
  ['the sheet reports a failure, but has taken it', 'failed', ['paid'], ['paid'], ['paid']],
  ['nobody can tell at first', 'failed', ['offline', 'paid'], [undefined, 'paid'], ['paid', 'paid']],
  ['the sheet was closed after the bank had taken it', 'cancelled', ['paid'], ['paid'], ['paid']],
  ['nobody can tell after it was closed', 'cancelled', ['offline', 'paid'], [undefined, 'paid'], ['paid', 'paid']],
  [
    'the bank takes it after the sheet was closed',
    'cancelled',
    ['unpaid', 'paid'],
    ['unpaid', 'paid'],
    ['paid', 'paid'],
  ],
  [
    'the sheet was closed for good',
    'cancelled',
    ['unpaid', 'unpaid', 'paid'],
    ['unpaid', 'paid'],
    ['paid', 'paid', ...NEW_PAYMENT, 'paid'],
  ],
  ['the sheet has failed', 'failed', ['unpaid', 'paid'], [undefined, 'paid'], ['paid', ...NEW_PAYMENT, 'paid']],
])('a membership is paid once when %s', async (_, sheet, confirmations, outcomes, expected) => {
  const calls = serve(confirmations);
  payWithSheet.mockResolvedValueOnce(sheet);
  for (const outcome of outcomes) {
    expect(await pay(3).catch(() => undefined)).toBe(outcome);
    // What the service says meanwhile does not make the app forget the payment.
    if (!outcome) dispatch(UserActions.onGetCurrentMembershipsSuccess({ zelMembers: [record(2, 'PENDING_PAYMENT')] }));
  }
  expect(calls.filter((name) => name !== 'error')).toEqual([...NEW_PAYMENT, ...expected]);
  expect(getState().user.memberships.at(-1)?.zelMemberStatus).toBe('MEMBER');
});

test('an app that was closed over an open sheet asks first how that has ended', async () => {
  const calls = serve(['paid']);
  await openSheet();
  expect(await pay(4)).toBe('paid');
  expect(calls).toEqual([...NEW_PAYMENT, 'paid']);
});

test.each([
  ['was taken without a connection', { unconfirmedPaymentId: 50 }],
  ['was taken by a sheet over which the app was closed', { openPaymentId: 40 }],
])('who comes back to the app becomes a member where the money %s', async (_, payment) => {
  const calls = serve(['offline', 'paid']);
  dispatch(MembershipActions.onSetPaymentSuccess({ zelMemberId: 2, ...payment }));
  for (const status of ['PENDING_PAYMENT', 'MEMBER', 'MEMBER']) {
    await confirmMemberPayments();
    expect(getState().user.memberships.at(-1)?.zelMemberStatus).toBe(status);
  }
  expect(calls).toEqual(['paid', 'paid']);
});

test('who comes back from the bank to an open sheet is no member yet', async () => {
  const calls = serve(['paid']);
  await openSheet();
  await confirmMemberPayments();
  expect(calls).toEqual(NEW_PAYMENT);
});

test.each([
  ['costs more by now', { paymentOptionId: 3, price: 950 }],
  ['was replaced', { paymentOptionId: 9, price: 450 }],
])('a way to pay that %s is not charged', async (_, option) => {
  const calls = serve([]);
  options = [option];
  expect(await pay(3)).toBe('changed');
  expect(calls).toEqual([]);
});

test('what another phone has withdrawn is not paid', async () => {
  serve(['unpaid'], 'CANCELLED_REQUEST_BY_USER');
  payWithSheet.mockResolvedValueOnce('failed');
  expect([await pay(3), await pay(3)]).toEqual(['closed', 'closed']);
  expect(payWithSheet).toHaveBeenCalledTimes(1);
});
