import type { OrderDTO, OrderItemDTO, OrderStatus } from '../types';
import { NO_RESERVATION, nextCheckoutStep, type ReservationEvent, reserve } from './reservation';

const order = (orderStatus: OrderStatus, orderId = 7) => ({ orderId, orderStatus });
const start: ReservationEvent = { type: 'START', orderId: 7 };
const startDeal: ReservationEvent = { type: 'START', orderId: 7, isDeal: true };
const answer = (status?: OrderStatus): ReservationEvent => ({ type: 'ANSWER', order: status && order(status) });
const frame = (status: OrderStatus, orderId = 7): ReservationEvent => ({
  type: 'FRAME',
  order: order(status, orderId),
});
const polled = (status?: OrderStatus, isLast = false): ReservationEvent => ({
  type: 'POLLED',
  order: status && order(status),
  isLast,
});
const [connected, closed, leave, gone, modal, waited] = (
  ['CONNECTED', 'CLOSED', 'LEAVE', 'GONE', 'MODAL_TIME', 'SOCKET_TIME'] as const
).map((type): ReservationEvent => ({ type }));

const ticket: OrderItemDTO = { orderItemId: 1, quantity: 1, productOffer: { productOfferId: 3 } };
const wanting: ReservationEvent = { type: 'START', orderId: 7, wanted: [ticket] };
const standing = (fields: Partial<OrderDTO>): ReservationEvent => ({
  type: 'ANSWER',
  order: { orderId: 7, orderStatus: 'OPEN', ...fields },
});

/** The phase at the end, and all that was done on the way. */
function run(...events: ReservationEvent[]) {
  let state = NO_RESERVATION;
  const done: string[] = [];
  for (const event of events) {
    const [next, effects] = reserve(state, event);
    state = next;
    done.push(...effects.map((effect) => (effect.type === 'refused' ? effect.reason : effect.type)));
  }
  return [
    state.phase,
    ...done.filter((type) => !['openSocket', 'announceModal', 'awaitSocket', 'stop'].includes(type)),
  ].join(' ');
}

test.each<[string, ReservationEvent[], string]>([
  [
    'the socket tells of the reservation',
    [start, connected, answer('VALIDATED'), frame('ACCEPTED')],
    'idle submit store done',
  ],
  [
    'a quick result comes before the answer',
    [start, connected, frame('ACCEPTED'), answer('VALIDATED'), modal],
    'idle submit store done',
  ],
  ['an order still reserved goes on at once', [start, connected, answer('ACCEPTED')], 'idle submit done'],
  [
    'the result of another order is only stored',
    [start, connected, answer('VALIDATED'), frame('ACCEPTED', 8)],
    'awaiting submit store',
  ],
  ['an order paid elsewhere', [start, connected, answer('VALIDATED'), frame('PAID')], 'idle submit store done'],
  ['refused', [start, connected, answer('VALIDATED'), frame('DECLINED')], 'idle submit store declined'],
  ['no answer, and no order to look at', [start, connected, answer()], 'idle submit failed'],
  ['an open order as it was', [wanting, connected, standing({ orderItems: [ticket] })], 'idle submit failed'],
  [
    'filled by somebody else',
    [wanting, connected, standing({ orderItems: [{ ...ticket, quantity: 2 }] })],
    'idle submit changed',
  ],
  ['emptied, which an older service tells without lines', [wanting, connected, standing({})], 'idle submit emptied'],
  [
    'without a socket it looks for itself',
    [start, closed, answer('VALIDATED'), polled(), polled('ACCEPTED')],
    'idle submit closeSocket startPolling done',
  ],
  [
    'the connection breaks while it waits',
    [start, connected, answer('VALIDATED'), closed, polled('VALIDATED')],
    'polling submit closeSocket startPolling',
  ],
  [
    'the socket stays silent',
    [start, connected, answer('VALIDATED'), waited, closed],
    'polling submit closeSocket startPolling',
  ],
  [
    'nothing at the last look',
    [start, closed, answer('VALIDATED'), polled('VALIDATED', true)],
    'idle submit closeSocket startPolling giveUp',
  ],
  [
    'open again while it was being reserved',
    [start, closed, answer('VALIDATED'), polled('OPEN'), polled('VALIDATED'), polled('OPEN'), polled('OPEN')],
    'idle submit closeSocket startPolling failed',
  ],
  ['a second press changes nothing', [start, start, connected], 'submitting submit'],
  [
    'a deal goes on until it is paid',
    [startDeal, connected, answer('VALIDATED'), frame('ACCEPTED'), polled('PAID')],
    'idle submit store closeSocket startPolling done',
  ],
  [
    'a deal of which nobody can tell whether its card was charged',
    [startDeal, connected, answer(), polled('PAID')],
    'idle submit closeSocket startPolling done',
  ],
  [
    'an order given up',
    [start, connected, answer('VALIDATED'), leave, polled('ACCEPTED')],
    'idle submit abort startPolling',
  ],
  [
    'a deal given up',
    [startDeal, connected, answer('VALIDATED'), leave, polled('OPEN')],
    'idle submit abort startPolling',
  ],
  [
    'a deal given up too late',
    [startDeal, connected, answer('VALIDATED'), leave, polled('PAID')],
    'idle submit abort startPolling done',
  ],
  [
    'the screen has closed',
    [start, closed, answer('VALIDATED'), gone, polled('ACCEPTED')],
    'idle submit closeSocket startPolling',
  ],
])('%s', (_, events, expected) => {
  expect(run(...events)).toBe(expected);
});

test.each<[Partial<OrderDTO>, object, string]>([
  [{ hasDynamicInfo: true, hasPayment: true }, {}, 'EnterDynamicInfo'],
  [{ hasDynamicInfo: true, hasPayment: true }, { formsSent: true }, 'PayOrder'],
  [{ hasDynamicInfo: true, hasPayment: true }, { isCharged: true }, 'markPaid'],
  [{ hasPayment: true, orderStatus: 'PAID' }, {}, 'paid'],
  [{}, {}, 'markPaid'],
])('%j, %j: %s', (fields, known, step) => {
  expect(nextCheckoutStep({ orderId: 7, ...fields }, known)).toBe(step);
});
