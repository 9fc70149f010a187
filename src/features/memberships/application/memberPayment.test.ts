/** @jest-environment node */
import { createRunner } from '#/core/requests/runner';
import { createStore, dispatch, setAppStore } from '#/core/store';
import { AuthenticationActions } from '#/features/auth/actions';
import { PaymentActions } from '#/features/payments/actions';
import type { BegunPayment } from '#/features/payments/types';
import { UserActions } from '#/features/profile/actions';
import { t } from '#/i18n';
import type { PaymentOutcome, Payments } from '#/platform/payments/payments.types';
import { settings } from '#/platform/settings';
import { showAlert } from '#/platform/window/alert';
import { rootWorkers } from '#/shell/rootWorkers';
import { rootReducers } from '#/shell/slices';
import { serveTests } from '../../../../service/serveTests';
import { confirmMemberPayments, membershipPurchase, payMembership } from './memberPayment';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));
const alerts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);

const app = serveTests();

/** Nothing is followed up any more. */
afterEach(() => {
  setAppStore(createStore(rootReducers, createRunner([])));
  return confirmMemberPayments();
});

/** A student who has a membership to pay, at a service that believes the app or looks for itself. */
async function signInPayer(isTrusting: boolean) {
  const { memberships, till } = app.world;
  const member = memberships.members.find(({ status }) => status === 'PENDING_PAYMENT')!;
  const option = memberships.offers.find(({ id }) => id === member.offerId)!.paymentOptions[0];
  const shown = { ...option, paymentOptionId: option.id };
  till.isTrusting = isTrusting;
  settings.serviceOrigin = app.origin;
  setAppStore(createStore(rootReducers, createRunner(rootWorkers)));
  jest.mocked(showAlert).mockClear();
  const signIn = async (studentId = member.studentId!) => {
    const student = await app.signIn(studentId);
    const payload = { provider: 'email', token: '' } as const;
    dispatch(AuthenticationActions.onLoginSuccess({ authToken: student.token, studentId }, payload));
    await new Promise((resolve) => dispatch(UserActions.onGetCurrentMembershipsRequest({}, resolve)));
    return student;
  };
  const student = await signIn();

  const pay = (payWithSheet: Payments['payWithSheet'] = takeAndSay('paid'), more: object = {}) =>
    payMembership({
      membershipOfferId: member.offerId,
      option: shown,
      holder: {},
      payWithSheet,
      isWanted: () => true,
      ...more,
    }).catch(() => 'told');
  /** Prepares a payment without this app's knowing. */
  const openPayment = async () => {
    const body = { zelMember: { zelMemberId: member.id }, paymentOption: { paymentOptionId: option.id } };
    const { zelMemberPaymentId } = (await student.post('/api/membership/zelMemberPayment/create', body)).data;
    await student.post('/api/stripe/zelMemberPayment/createPaymentIntent', { zelMemberPaymentId });
    return { zelMemberPaymentId, clientSecret: till.payments[0].key };
  };
  /** The app goes down with the sheet, and has kept its payment. */
  const goDown = async (heard: Partial<BegunPayment> = {}) => {
    const { zelMemberPaymentId, clientSecret } = await openPayment();
    const key = { provider: 'STRIPE', clientSecret } as const;
    const payment = { key, subject: { zelMemberPaymentId }, studentId: member.studentId, ...heard };
    dispatch(PaymentActions.onKeepPaymentSuccess({ purchase: membershipPurchase(member.id), payment }));
    return clientSecret;
  };
  /** What the till took, beside what the student holds. */
  const account = () => [
    till.payments.filter(({ entityId, paidDate }) => entityId === member.id && paidDate).length,
    member.status,
  ];
  return { member, option, till, signIn, openPayment, goDown, pay, account };
}

const keyOf = (payment: Parameters<Payments['payWithSheet']>[0]) =>
  payment.provider === 'STRIPE' ? payment.clientSecret : payment.checkoutId;

/** A sheet that charges the card, whatever it says of that. */
const takeAndSay =
  (outcome: PaymentOutcome): Payments['payWithSheet'] =>
  async (payment) => {
    app.world.till.take(keyOf(payment));
    return outcome;
  };

const NOTHING = [0, 'PENDING_PAYMENT'];
const BOUGHT = [1, 'MEMBER'];

describe.each([
  ['looks for itself', false],
  ['believes the app', true],
])('at a service that %s', (_, isTrusting) => {
  test.each<[PaymentOutcome, boolean, string | undefined]>([
    ['paid', true, 'paid'],
    ['cancelled', true, 'paid'],
    ['failed', true, 'paid'],
    ['cancelled', false, 'payable'],
    ['failed', false, 'told'],
  ])('a sheet says "%s", and has taken the money: %s', async (outcome, isTaken, end) => {
    const { pay, account } = await signInPayer(isTrusting);
    expect(await pay(isTaken ? takeAndSay(outcome) : async () => outcome)).toBe(end);
    expect(account()).toEqual(isTaken ? BOUGHT : NOTHING);
    expect(await pay()).toBe('paid');
    expect(account()).toEqual(BOUGHT);
  });

  test.each([true, false])('the app goes down with the sheet, which has taken the money: %s', async (isTaken) => {
    const { till, goDown, pay, account } = await signInPayer(isTrusting);
    const clientSecret = await goDown();
    if (isTaken) till.take(clientSecret);
    await confirmMemberPayments();
    expect(account()).toEqual(isTaken ? BOUGHT : NOTHING);
    expect(await pay()).toBe('paid');
    expect(account()).toEqual(BOUGHT);
  });

  test('the app goes down with it, the request ends, and the provider is silent at first', async () => {
    const { member, till, goDown } = await signInPayer(isTrusting);
    till.take(await goDown());
    app.world.memberships.close(member, 'CANCELLED_REQUEST_BY_USER');
    await new Promise((resolve) => dispatch(UserActions.onGetCurrentMembershipsRequest({}, resolve)));
    await app.next({ path: '/state', status: 500 });
    await confirmMemberPayments();
    await confirmMemberPayments();
    expect(alerts()).toEqual([t('becomeMember.paidInVain')]);
  });

  test('the connection drops with the sheet', async () => {
    const { pay, account } = await signInPayer(isTrusting);
    for (const path of ['/state', '/state', 'loggedInZelMembers']) await app.next({ path, drop: true });
    expect(await pay(takeAndSay('failed'))).toBe('paid');
    expect(account()).toEqual(BOUGHT);
  });

  test('the provider can’t tell how the sheet has ended', async () => {
    const { pay, account } = await signInPayer(isTrusting);
    for (const path of ['/state', '/state']) await app.next({ path, status: 500 });
    expect(await pay(takeAndSay('failed'))).toBe('unknown');
    // Nothing new is paid before it is known.
    expect(await pay()).toBe('unknown');
    expect(await pay()).toBe('paid');
    expect(account()).toEqual(BOUGHT);
  });

  test('another phone has paid, and is gone', async () => {
    const { till, openPayment, pay, account } = await signInPayer(isTrusting);
    await openPayment();
    till.take(till.payments[0].key);
    expect(await pay()).toBe('paid');
    expect(account()).toEqual(BOUGHT);
  });
});

describe.each([
  ['looks for itself', false],
  ['believes the app', true],
])('while a bank takes its time, at a service that %s', (_, isTrusting) => {
  const start = async () => {
    const payer = await signInPayer(isTrusting);
    payer.till.isBankSlow = true;
    expect([await payer.pay(), payer.account()]).toEqual(['awaited', NOTHING]);
    payer.till.isBankSlow = false;
    return payer;
  };

  test('nobody is a member, nor pays again unwarned', async () => {
    const { till, pay, account } = await start();
    expect(await pay()).toBe('pending');
    till.decide(true);
    const sheet = jest.fn();
    expect([await pay(sheet, { isAnyway: true }), account()]).toEqual(['paid', BOUGHT]);
    expect(sheet).not.toHaveBeenCalled();
  });

  test('whom it refuses in the end hears so once, wherever they are, and can pay again', async () => {
    const { till, pay, account } = await start();
    till.decide(false);
    await Promise.all([confirmMemberPayments(), confirmMemberPayments()]);
    expect(alerts()).toEqual([t('stripe.open.refused')]);
    expect([await pay(), account()]).toEqual(['paid', BOUGHT]);
  });

  test('a new sign-in of the same student goes on with the payment, and another student hears nothing of it', async () => {
    const { till, signIn, pay, account } = await start();
    dispatch(AuthenticationActions.onResetRequest());
    till.decide(true);
    await signIn(9);
    await confirmMemberPayments();
    expect([alerts(), account()]).toEqual([[], [1, 'PENDING_PAYMENT']]);
    dispatch(AuthenticationActions.onResetRequest());
    await signIn();
    expect([await pay(), account()]).toEqual(['paid', BOUGHT]);
  });

  test('who is charged for a request that has ended meanwhile is told so, once', async () => {
    const { member, till } = await start();
    app.world.memberships.close(member, 'CANCELLED_REQUEST_BY_USER');
    await confirmMemberPayments();
    expect(alerts()).toEqual([]);
    till.decide(true);
    await confirmMemberPayments();
    await confirmMemberPayments();
    expect(alerts()).toEqual([t('becomeMember.paidInVain')]);
  });

  test('who waits becomes a member without another step', async () => {
    const { till, account } = await start();
    till.decide(true);
    await new Promise((resolve) => setTimeout(resolve, 2500));
    expect([alerts(), account()]).toEqual([[], BOUGHT]);
  });
});

test('what comes of a payment is told though it shows only after its page has closed', async () => {
  const { member, pay } = await signInPayer(false);
  const sheet: Payments['payWithSheet'] = async (payment) => {
    const outcome = await takeAndSay('paid')(payment);
    app.world.memberships.close(member, 'CANCELLED_REQUEST_BY_USER');
    await app.next({ path: '/state', delay: 5500 });
    return outcome;
  };
  expect([await pay(sheet), alerts()]).toEqual(['awaited', []]);
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(alerts()).toEqual([t('becomeMember.paidInVain')]);
});

test.each(['getFull', 'zelMemberPayment/create', 'createPaymentIntent', 'createCheckout'])(
  'a connection that drops at %s is worth no word',
  async (path) => {
    const { pay, account } = await signInPayer(false);
    await app.next({ path, drop: true });
    expect([await pay(), account()]).toEqual(['paid', BOUGHT]);
  },
);

test('a sheet that never came up leaves no question open', async () => {
  const { pay } = await signInPayer(false);
  await app.next({ path: '/state', status: 500 });
  expect(await pay(async () => 'unopened')).toBe('told');
});

test('who pays anyway has paid once where only the earlier payment goes through', async () => {
  const { till, pay, account } = await signInPayer(false);
  till.isBankSlow = true;
  expect(await pay()).toBe('awaited');
  expect(await pay(async () => 'cancelled', { isAnyway: true })).toBe('pending');
  till.decide(true);
  expect([await pay(), account()]).toEqual(['paid', BOUGHT]);
});

test.each<[string, object, string]>([
  ['reaches the service, but its answer is lost', { drop: true, after: true }, 'paid'],
  ['is lost on the way', { drop: true }, 'paid'],
  ['is refused', { status: 409 }, 'awaited'],
])('nobody pays again where the word of a good sheet %s', async (_, trouble, end) => {
  const { pay, account } = await signInPayer(false);
  await app.next({ path: 'zelMemberPayment/paid', ...trouble });
  expect(await pay()).toBe(end);
  expect([await pay(), account()]).toEqual(['paid', BOUGHT]);
});

test('who has paid, and is refused the membership for good, hears once whom to ask', async () => {
  const { till, goDown, pay } = await signInPayer(false);
  till.take(await goDown({ state: 'paid', since: Date.now() - 10 * 60_000 }));
  await app.next({ path: 'zelMemberPayment/paid', status: 409 });
  expect([await pay(), alerts()]).toEqual(['lost', [t('becomeMember.paidInVain')]]);
  await confirmMemberPayments();
  expect(alerts()).toHaveLength(1);
});

test('a page that is left while its payment is prepared, and opened again, has one sheet', async () => {
  const { pay, account } = await signInPayer(false);
  const sheet = jest.fn(takeAndSay('paid'));
  let isLeft = false;
  await app.next({ path: 'createPaymentIntent', delay: 300 });
  await app.next({ path: 'createCheckout', delay: 300 });
  const first = pay(sheet, { isWanted: () => !isLeft });
  await new Promise((resolve) => setTimeout(resolve, 150));
  isLeft = true;
  expect(await Promise.all([pay(sheet), first])).toEqual(['paid', undefined]);
  expect(sheet).toHaveBeenCalledTimes(1);
  expect(account()).toEqual(BOUGHT);
});

test.each([
  ['costs more by now', { price: 950 }],
  ['buys less by now', { numberOfSemesters: 0.5 }],
  ['was replaced', { id: 99 }],
])('a way to pay that %s is not charged', async (_, change) => {
  const { option, pay, account } = await signInPayer(true);
  Object.assign(option, change);
  expect(await pay()).toBe('changed');
  expect(account()).toEqual(NOTHING);
});

test('what another phone takes back while the sheet is open is not paid', async () => {
  const { member, pay, account } = await signInPayer(false);
  const sheet = async () => {
    app.world.memberships.close(member, 'CANCELLED_REQUEST_BY_USER');
    return 'failed' as const;
  };
  expect([await pay(sheet), await pay()]).toEqual(['gone', 'gone']);
  expect(account()).toEqual([0, 'CANCELLED_REQUEST_BY_USER']);
});
