/** @jest-environment node */
import { createRunner } from '#/core/requests/runner';
import { createStore, dispatch, setAppStore } from '#/core/store';
import { AuthenticationActions } from '#/features/auth/actions';
import { PaymentActions } from '#/features/payments/actions';
import { t } from '#/i18n';
import type { PaymentOutcome, Payments } from '#/platform/payments/payments.types';
import { settings } from '#/platform/settings';
import { showAlert } from '#/platform/window/alert';
import { rootWorkers } from '#/shell/rootWorkers';
import { rootReducers } from '#/shell/slices';
import { serveTests } from '../../../../service/serveTests';
import { confirmPaidOrders, tellPayment } from './confirmOrder';
import { lookUpOrder } from './lookUpOrder';
import { payOrder } from './payOrder';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));
const alerts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);

const app = serveTests();
const BUYER = 2;

/** A student with a reserved order, at a service that believes the app or looks for itself. */
async function signInBuyer(isTrusting = false) {
  const { orders, till } = app.world;
  const offer = orders.offer(11)!;
  const order = orders.cartFor(BUYER, offer);
  orders.setQuantity(order, offer, 1);
  orders.reserve(order);
  till.isTrusting = isTrusting;
  settings.serviceOrigin = app.origin;
  jest.mocked(showAlert).mockClear();
  setAppStore(createStore(rootReducers, createRunner(rootWorkers)));
  const student = await app.signIn(BUYER);
  const payload = { provider: 'email', token: '' } as const;
  dispatch(AuthenticationActions.onLoginSuccess({ authToken: student.token, studentId: BUYER }, payload));
  const seen = (await lookUpOrder(order.id))!;

  /** As the checkout does: whoever is known to have paid gets the tickets. */
  const pay = async (payWithSheet: Payments['payWithSheet'] = takeAndSay('paid'), isAnyway = false) => {
    const end = await payOrder(seen, { payWithSheet, holder: {}, isWanted: () => true }, isAnyway);
    if (end.standing === 'paid') await confirmPaidOrders();
    return end.standing ?? 'quiet';
  };
  /** The bank has decided, and all is asked and told that follows from that. */
  const decide = async (isTaken: boolean) => {
    till.isBankSlow = false;
    till.decide(isTaken);
    await confirmPaidOrders();
    await new Promise((resolve) => setTimeout(resolve, 1500));
  };
  /** What the till took, beside what the student holds. */
  const account = () => [
    till.payments.filter(
      ({ studentId, entityType, paidDate }) => studentId === BUYER && entityType === 'ORDER' && paidDate,
    ).length,
    orders.boughtBy(BUYER, offer.id),
  ];
  return { student, order, offer, pay, decide, account };
}

/** A sheet that charges the card, whatever it says of that. */
const takeAndSay =
  (outcome: PaymentOutcome): Payments['payWithSheet'] =>
  async (payment) => {
    app.world.till.take(payment.provider === 'STRIPE' ? payment.clientSecret : payment.checkoutId);
    return outcome;
  };

const NOTHING = [0, 0];
const BOUGHT = [1, 1];

describe.each([
  ['looks for itself', false],
  ['believes the app', true],
])('at a service that %s', (_, isTrusting) => {
  test.each<[PaymentOutcome, boolean, string]>([
    ['paid', true, 'paid'],
    ['cancelled', true, 'paid'],
    ['failed', true, 'paid'],
    ['cancelled', false, 'quiet'],
    ['failed', false, 'payable'],
  ])('a sheet says "%s", and has taken the money: %s', async (outcome, isTaken, end) => {
    const { pay, account } = await signInBuyer(isTrusting);
    expect(await pay(isTaken ? takeAndSay(outcome) : async () => outcome)).toBe(end);
    expect(account()).toEqual(isTaken ? BOUGHT : NOTHING);
    expect(await pay()).toBe('paid');
    expect(account()).toEqual(BOUGHT);
  });

  test.each([true, false])('the app goes down with the sheet, which has taken the money: %s', async (isTaken) => {
    const { student, order, pay, account } = await signInBuyer(isTrusting);
    const { orderId } = (await lookUpOrder(order.id))!;
    await student.post('/api/order/createOrderPaymentIntent', { orderId });
    const { till } = app.world;
    const clientSecret = till.payments[0].key;
    const key = { provider: 'STRIPE', clientSecret } as const;
    const payment = { key, subject: { orderId }, studentId: BUYER };
    dispatch(PaymentActions.onKeepPaymentSuccess({ purchase: `ORDER-${orderId}`, payment }));

    if (isTaken) till.take(clientSecret);
    await confirmPaidOrders();
    expect(account()).toEqual(isTaken ? BOUGHT : NOTHING);
    expect(await pay()).toBe('paid');
    expect(account()).toEqual(BOUGHT);
  });

  test('another phone has paid, and is gone', async () => {
    const { student, order, pay, account } = await signInBuyer(isTrusting);
    await student.post('/api/order/createOrderPaymentIntent', { orderId: order.id });
    app.world.till.take(app.world.till.payments[0].key);
    expect(await pay()).toBe('paid');
    expect(account()).toEqual(BOUGHT);
  });
});

test('nobody pays but what is on the screen, nor a second time unwarned while the bank takes its time', async () => {
  const { order, offer, pay, account } = await signInBuyer();
  const { orders, till } = app.world;
  till.isBankSlow = true;
  expect([await pay(takeAndSay('cancelled')), await pay()]).toEqual(['quiet', 'pending']);
  till.decide(false);
  till.isBankSlow = false;
  expect(await pay()).toBe('refused');
  expect(account()).toEqual(NOTHING);

  orders.setQuantity(order, offer, 3);
  orders.reserve(order);
  expect([await pay(), account()]).toEqual(['gone', NOTHING]);
  // Nothing is followed up any more.
  await confirmPaidOrders();
});

describe('a bank takes the money after its sheet has ended well', () => {
  test('though the reservation has run out: it is made anew', async () => {
    const { order, pay, decide, account } = await signInBuyer();
    app.world.till.isBankSlow = true;
    expect([await pay(), account()]).toEqual(['paid', NOTHING]);
    app.world.orders.release(order);
    await decide(true);
    expect([account(), alerts()]).toEqual([BOUGHT, []]);
  });

  test('though the tickets are gone by then: who has paid is told so, and the cart is free again', async () => {
    const { order, offer, pay, decide, account } = await signInBuyer();
    app.world.till.isBankSlow = true;
    await pay();
    app.world.orders.release(order);
    Object.assign(offer, { productSalesToDate: '2020-01-01 12:00:00' });
    await decide(true);
    await new Promise((resolve) => setTimeout(resolve, 2500));
    expect([account(), alerts()]).toEqual([[1, 0], [t('zelProduct.confirmationRefused')]]);
    expect(await tellPayment(order.id)).toBeUndefined();
  });

  test.each([false, true])(
    'though another phone has filled the cart, at a service that believes the app: %s',
    async (isTrusting) => {
      const { order, offer, pay, decide, account } = await signInBuyer();
      const { orders, till } = app.world;
      till.isBankSlow = true;
      await pay();
      till.isTrusting = isTrusting;
      orders.setQuantity(order, offer, 3);
      orders.reserve(order);
      await decide(true);
      // Nobody gets three for the price of one, and the seller is asked for what was paid.
      expect([account(), alerts()]).toEqual([[1, 0], [t('zelProduct.confirmationRefused')]]);
    },
  );

  test.each([
    ['takes', true, BOUGHT, []],
    ['refuses', false, [0, 1], [t('stripe.open.refusedLate')]],
  ])('and a service that believes the app has handed the ticket out: it %s it', async (_, isTaken, end, told) => {
    const { pay, decide, account } = await signInBuyer(true);
    app.world.till.isBankSlow = true;
    expect([await pay(), account()]).toEqual(['paid', [0, 1]]);
    await decide(isTaken);
    expect([account(), alerts()]).toEqual([end, told]);
  });
});
