import { ZelProductActions } from '../actions';
import type { OrderStatus, StoredOrder } from '../types';
import { CART_ORDERS, PAID_ORDERS, type ProductOrderState, productOrderReducer } from './productOrderSlice';

type Action = Parameters<typeof productOrderReducer>[1];
const ID = { orderId: 7 };
const order = (orderStatus: OrderStatus) => ({ orderId: 7, orderStatus });
const cart = (...orders: StoredOrder[]) =>
  ZelProductActions.onGetOrdersSuccess({ content: orders, number: 0, last: true }, { orderStatuses: CART_ORDERS });
const run = (actions: Action[], items: ProductOrderState['items'] = {}) =>
  actions.reduce(productOrderReducer, { items, cartOrderIds: [], paidOrderIds: [], ticketAnswers: [] });

test.each<[OrderStatus, OrderStatus]>([
  ['VALIDATED', 'ACCEPTED'],
  ['DECLINED', 'DECLINED'],
])('an order known as reserved whose reservation is answered with %s is %s', (answer, outcome) => {
  const { items } = run([
    ZelProductActions.onGetOrderSuccess(order('ACCEPTED'), ID),
    ZelProductActions.onProcessOrderSuccess(order(answer), ID),
  ]);
  expect(items[7].orderStatus).toBe(outcome);
});

test('the paid orders of one seller leave those of the others in their places', () => {
  const paid = (orderId: number, entityId: number) =>
    ({ orderId, entityType: 'ZEL_CLUB', entityId, orderStatus: 'PAID', orderPaidDate: `2026-01-0${orderId}` }) as const;
  const found = (content: StoredOrder[], seller = {}, number = 0) =>
    ZelProductActions.onGetOrdersSuccess({ content, number, last: true }, { orderStatuses: PAID_ORDERS, ...seller });
  const all = found([paid(4, 1), paid(3, 2), paid(2, 1)]);
  const ofOne = found([paid(5, 1), paid(2, 1)], { entityType: 'ZEL_CLUB', entityId: 1 });
  expect(run([all, ofOne]).paidOrderIds).toEqual([5, 3, 2]);
  expect(run([all, ofOne, found([paid(3, 2)])]).paidOrderIds).toEqual([3]);
  for (const more of [found([paid(1, 1)], {}, 1), found([paid(1, 1)], { again: true })]) {
    expect(run([all, more]).paidOrderIds).toEqual([4, 3, 2, 1]);
  }
});

test('a ticket that was bought is at hand at once, and stays so when a list comes without it', () => {
  const line = { orderItemId: 1, quantity: 1 };
  const kept = (userProductId: number) => ({ ...line, userProducts: [{ userProductId, identifier: 'code' }] });
  const listed = ZelProductActions.onGetOrdersSuccess(
    { content: [{ ...order('PAID'), orderItems: [line] }], number: 0, last: true },
    { orderStatuses: PAID_ORDERS },
  );
  const bought = ZelProductActions.onSetOrderPaidSuccess({ ...order('PAID'), orderItems: [kept(5)] }, ID);
  expect(run([bought]).paidOrderIds).toEqual([7]);
  expect(run([bought, listed]).items[7].orderItems).toEqual([kept(5)]);
  // Another phone may have reserved it anew before it was paid, with other tickets.
  const reserved = { 7: { ...order('ACCEPTED'), orderItems: [kept(4)] } };
  expect(run([listed], reserved).items[7].orderItems).toEqual([line]);
});

test('a shared ticket has one holder, in its order too', () => {
  const item = { orderItemId: 1, userProducts: [{ userProductId: 5, student: { studentId: 1 } }] };
  const holder = { userProductId: 5, studentId: 2, firstName: 'Bo', orderId: 7, orderItemId: 1 };
  const { items } = run([
    cart({ orderId: 7, orderItems: [item] }),
    ZelProductActions.onShareProductSuccess(holder, holder),
  ]);
  expect(items[7].orderItems?.[0].userProducts?.[0].student).toMatchObject({ studentId: 2, firstName: 'Bo' });
});

test('a cart from which all was taken is empty', () => {
  const held = { 7: { ...ID, orderItems: [{ orderItemId: 1, quantity: 2 }] } };
  const { items } = run([ZelProductActions.onAddMultipleProductOffersToOrderSuccess(ID, [])], held);
  expect(items[7].orderItems).toEqual([]);
});
