import type { OrderDTO, OrderItemDTO } from '../types';
import { contentsOf } from './isSameBill';
import { isPaid } from './productOrderSlice';

/**
 * How one order gets reserved: the service is asked, and tells by the socket how it went; where the socket fails, the
 * order is looked at again and again. Cart orders are done once they are reserved, deals once their card was charged.
 */
export interface Reservation {
  phase: 'idle' | 'connecting' | 'submitting' | 'awaiting' | 'polling';
  orderId?: number;
  isDeal: boolean;
  /** What the buyer saw in the order: sellers, and the buyer's other devices, may have changed it since. */
  wanted: OrderItemDTO[];
  socketOpen: boolean;
  /** The view that asks for patience shows. */
  modalVisible: boolean;
  modalAnnounced: boolean;
  /** The last look found it open, as it was before. */
  wasOpen: boolean;
  /** The buyer has given it up: it still counts if it turns out to be paid, but nothing else is said of it. */
  left: boolean;
}

export type ReservationEvent =
  | { type: 'START'; orderId: number; isDeal?: boolean; wanted?: OrderItemDTO[] }
  | { type: 'CONNECTED' | 'CLOSED' | 'MODAL_TIME' | 'SOCKET_TIME' | 'LEAVE' | 'GONE' }
  /** What the request to reserve returned or, when it failed, how the order then stood. */
  | { type: 'ANSWER'; order?: OrderDTO }
  | { type: 'FRAME'; order?: OrderDTO }
  | { type: 'POLLED'; order?: OrderDTO; isLast: boolean };

/** Why nothing was reserved: the service could not, the order is empty or another one by now, or nobody can tell. */
type Reason = 'declined' | 'emptied' | 'changed' | 'failed';

export type ReservationEffect =
  | { type: 'openSocket' | 'closeSocket' | 'submit' | 'awaitSocket' | 'announceModal' | 'startPolling' | 'stop' }
  | { type: 'store'; order: OrderDTO }
  | { type: 'done'; order: OrderDTO }
  | { type: 'refused'; reason: Reason; order?: Partial<OrderDTO> }
  /** Gives the reservation up, and looks once more whether it had gone through after all. */
  | { type: 'giveUp' }
  | { type: 'abort' };

export const NO_RESERVATION: Reservation = {
  phase: 'idle',
  isDeal: false,
  wanted: [],
  socketOpen: false,
  modalVisible: false,
  modalAnnounced: false,
  wasOpen: false,
  left: false,
};

type Step = [Reservation, ReservationEffect[]];

type Meaning = 'done' | 'refused' | 'poll' | 'wait' | 'nothing' | 'again' | 'over';

export const REFUSED = ['DECLINED', 'ERROR', 'CANCELLED'];

function meaningOf({ isDeal, left, wasOpen }: Reservation, event: ReservationEvent & { order?: OrderDTO }): Meaning {
  const { type, order } = event;
  const status = order?.orderStatus;
  if (order && isPaid(order)) return 'done';
  if (REFUSED.includes(status ?? '')) return 'refused';
  if (status === 'ACCEPTED') {
    if (left && !isDeal) return 'refused';
    return isDeal && type !== 'POLLED' ? 'poll' : 'done';
  }
  if (type === 'POLLED') {
    if (left && status !== 'VALIDATED') return 'refused';
    // Somebody has changed it, or the request has never arrived: nobody reserves it any more.
    if (wasOpen && status === 'OPEN') return 'refused';
    if (!event.isLast) return 'again';
    return status ? 'over' : 'refused';
  }
  if (status === 'VALIDATED') return type === 'ANSWER' ? 'wait' : 'nothing';
  // The card may be charged by now, and nobody could be asked.
  if (!order && isDeal) return 'poll';
  return status === 'OPEN' || type === 'ANSWER' ? 'refused' : 'poll';
}

function reasonOf({ phase, wanted }: Reservation, order: OrderDTO | undefined): Reason {
  if (!order) return 'failed';
  if (wanted.length > 0 && !contentsOf(order)) return 'emptied';
  // Only an order that was looked through says on its card what could not be had.
  if (REFUSED.includes(order.orderStatus ?? '')) return phase === 'polling' ? 'failed' : 'declined';
  return contentsOf(order) === contentsOf({ orderItems: wanted }) ? 'failed' : 'changed';
}

const end = (...effects: ReservationEffect[]): Step => [NO_RESERVATION, [{ type: 'stop' }, ...effects]];

function toPolling(state: Reservation): Step {
  return [
    { ...state, phase: 'polling', socketOpen: false, modalAnnounced: true },
    [
      { type: 'closeSocket' },
      { type: 'startPolling' },
      ...(state.modalAnnounced ? [] : [{ type: 'announceModal' } as const]),
    ],
  ];
}

function heard(state: Reservation, event: ReservationEvent & { order?: OrderDTO }): Step {
  const { order } = event;
  switch (meaningOf(state, event)) {
    case 'done':
      return end({ type: 'done', order: order as OrderDTO });
    case 'refused':
      return state.left ? end() : end({ type: 'refused', reason: reasonOf(state, order), order });
    case 'over':
      return state.left ? end() : end({ type: 'giveUp' });
    case 'poll':
      return toPolling(state);
    case 'wait':
      if (!state.socketOpen) return toPolling(state);
      return [
        { ...state, phase: 'awaiting', modalAnnounced: true },
        [{ type: 'announceModal' }, { type: 'awaitSocket' }],
      ];
    case 'again':
      return [{ ...state, wasOpen: order?.orderStatus === 'OPEN' }, []];
    default:
      return [state, []];
  }
}

/** What comes next, and what is to be done for it. Events of an attempt that has ended change nothing. */
export function reserve(state: Reservation, event: ReservationEvent): Step {
  const { phase } = state;
  const stay: Step = [state, []];
  if (event.type === 'START') {
    if (phase !== 'idle') return stay;
    const { orderId, isDeal = false, wanted = [] } = event;
    return [{ ...NO_RESERVATION, phase: 'connecting', orderId, isDeal, wanted }, [{ type: 'openSocket' }]];
  }
  if (phase === 'idle') return stay;
  switch (event.type) {
    case 'GONE':
      return end();
    case 'CONNECTED':
      return phase === 'connecting'
        ? [{ ...state, phase: 'submitting', socketOpen: true }, [{ type: 'submit' }]]
        : stay;
    case 'CLOSED':
      if (phase === 'connecting') return [{ ...state, phase: 'submitting' }, [{ type: 'submit' }]];
      if (phase === 'submitting') return [{ ...state, socketOpen: false }, []];
      return phase === 'awaiting' ? toPolling(state) : stay;
    case 'SOCKET_TIME':
      return phase === 'awaiting' ? toPolling(state) : stay;
    case 'MODAL_TIME':
      return state.left ? stay : [{ ...state, modalVisible: true }, []];
    case 'LEAVE':
      if (state.left || (phase !== 'awaiting' && phase !== 'polling')) return stay;
      return [
        { ...state, phase: 'polling', socketOpen: false, modalVisible: false, left: true },
        [{ type: 'stop' }, { type: 'abort' }, { type: 'startPolling' }],
      ];
    case 'ANSWER':
      return phase === 'submitting' ? heard(state, event) : stay;
    case 'POLLED':
      return phase === 'polling' ? heard(state, event) : stay;
    case 'FRAME': {
      const { order } = event;
      const stored: ReservationEffect[] = order?.orderId ? [{ type: 'store', order }] : [];
      const isOwn = !order?.orderId || order.orderId === state.orderId;
      if (!isOwn || (phase !== 'submitting' && phase !== 'awaiting')) return [state, stored];
      const [next, effects] = heard(state, event);
      return [next, [...stored, ...effects]];
    }
  }
}

export type CheckoutStep = 'paid' | 'EnterDynamicInfo' | 'PayOrder' | 'markPaid';

/** What a reserved order still needs before its tickets are the buyer's. */
export function nextCheckoutStep(order: OrderDTO, { formsSent = false, isCharged = false } = {}): CheckoutStep {
  if (isPaid(order)) return 'paid';
  if (isCharged) return 'markPaid';
  if (order.hasDynamicInfo && !formsSent) return 'EnterDynamicInfo';
  return order.hasPayment ? 'PayOrder' : 'markPaid';
}
