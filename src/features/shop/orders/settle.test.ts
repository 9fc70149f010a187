import { setAppStore } from '#/core/store';
import { PaymentActions } from '#/features/payments/actions';
import { endPayment } from '#/features/payments/begunPayments';
import { getPaymentState } from '#/platform/payments/paymentState';
import type { PaymentState } from '#/platform/payments/payments.types';
import { Refusal } from '#/platform/payments/till';
import { showAlert } from '#/platform/window/alert';
import { slowService } from '#/shell/testing/slowService';
import type { OrderStatus } from '../types';
import { confirmPaidOrders } from './confirmOrder';
import { giveUp, orderPayment } from './settle';

jest.mock('#/platform/payments/paymentState', () => ({ getPaymentState: jest.fn() }));
jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

const order = (orderStatus: OrderStatus, expireDate = '2020-01-01 12:00:00') => ({
  orderId: 7,
  orderStatus,
  expireDate,
  hasPayment: true,
});
const key = { provider: 'STRIPE', clientSecret: 'pi_7' } as const;

type Provider = PaymentState | 'silent';

/** Without a word of the provider no payment was begun. */
function start(provider?: Provider, state?: 'paid' | 'pending', since?: number) {
  const service = slowService();
  setAppStore(service.store);
  jest.mocked(showAlert).mockClear();
  jest
    .mocked(getPaymentState)
    .mockReset()
    .mockImplementation(async () => {
      if (provider === 'silent') throw new Refusal('No answer');
      return provider as PaymentState;
    });
  const payment = { key, subject: { orderId: 7 }, state, since };
  if (provider) service.store.dispatch(PaymentActions.onKeepPaymentSuccess({ purchase: 'ORDER-7', payment }));
  return service;
}

/** Nothing is followed up any more. */
afterEach(() => {
  endPayment('ORDER-7');
  return confirmPaidOrders();
});

const NEW_DATE = '2099-01-01 12:00:00';

/** Whether time has run out, what the provider says, what the service answers one after the other, and what comes of it. */
test.each<[string, boolean, Provider | undefined, (object | string)[], string]>([
  ['is given up', false, undefined, [order('ACCEPTED'), {}], 'gone'],
  ['is given up after its sheet has taken nothing', false, 'unpaid', [order('ACCEPTED'), {}], 'gone'],
  ['was given up before', false, undefined, [order('OPEN')], 'gone'],
  ['was paid, though no sheet has said so', false, 'paid', [order('ACCEPTED')], 'paid'],
  ['was paid, though it has run out', true, 'paid', [order('OPEN')], 'paid'],
  ['a bank may still be paying', false, 'pending', [order('ACCEPTED')], 'pending'],
  ['may be paid for all that anybody knows', false, 'silent', [order('ACCEPTED')], 'unknown'],
  ['is paid at this very moment', false, undefined, [order('ACCEPTED'), 'PAID', order('PAID')], 'paid'],
  ['has run out', true, undefined, [order('ACCEPTED'), {}], 'gone'],
  ['was made anew elsewhere', true, undefined, [order('ACCEPTED', NEW_DATE)], 'payable'],
  ['is being made anew elsewhere', true, undefined, [order('VALIDATED')], 'payable'],
])('a reservation that %s', async (_, hasRunOut, provider, answers, expected) => {
  const { calls } = start(provider);
  const outcome = giveUp(7, hasRunOut);
  for (const [index, answer] of answers.entries()) {
    if (typeof answer === 'string') await calls[index].refuse(409, answer);
    else await calls[index].answer(answer);
  }
  expect(await outcome).toBe(expected);
  expect(calls).toHaveLength(answers.length);
});

test.each<[string, Provider, 'paid' | undefined, boolean, number, number?]>([
  ['waits for the bank', 'pending', undefined, false, 0],
  ['can not be asked about', 'silent', undefined, false, 0],
  ['had ended well, until the bank refuses', 'unpaid', 'paid', true, 1],
  ['had ended well, which the service does not believe yet', 'paid', 'paid', false, 0],
  ['had ended well, which the service still does not believe', 'paid', 'paid', true, 1, 0],
])('a sheet that %s', async (_, provider, state, isOver, alerts, since = Date.now()) => {
  const { calls } = start(provider, state, since);
  const confirmed = confirmPaidOrders(60_000);
  await new Promise((resolve) => setTimeout(resolve));
  if (state) {
    await calls[0].answer(order('ACCEPTED'));
    await calls[1].refuse(409, 'REFUSED');
    await calls[2].answer(order('ACCEPTED'));
  }
  await confirmed;
  // The service hears of what was paid, and of nothing else.
  expect(calls.map(({ path }) => path)).toEqual(state ? ['/api/order/7', '/api/order/orderPayed', '/api/order/7'] : []);
  expect([!orderPayment(7), jest.mocked(showAlert).mock.calls.length]).toEqual([isOver, alerts]);
});
