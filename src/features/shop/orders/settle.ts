import { ask } from '#/core/requests/ask';
import type { RootState } from '#/core/rootState';
import { getState } from '#/core/store';
import { askProvider, begunPayment, dropPayment } from '#/features/payments/begunPayments';
import { ZelProductActions } from '../actions';
import { lookUpOrder } from './lookUpOrder';
import { isPaid } from './productOrderSlice';
import { hasTimeLeft } from './useTimeLeft';

/** By this name the payment of an order is kept. */
export const orderPurchase = (orderId: number) => `ORDER-${orderId}`;

/** A payment of which the app doesn't know for good yet that it has taken nothing, or that the order is bought. */
export const orderPayment = (orderId: number, state?: RootState) => begunPayment(orderPurchase(orderId), state);

/** How an order stands, and so what its buyer can do, or has to know. */
export type Standing =
  /** It is bought, or paid for; */
  | 'paid'
  /** it is kept, and can be paid, */
  | 'reserved'
  /** or no longer. */
  | 'gone'
  /** A payment was begun: the bank has refused what its sheet had taken for paid, */
  | 'refused'
  /** it has not decided, */
  | 'pending'
  /** or nobody can tell. */
  | 'unknown'
  /** The service can't be reached. */
  | 'offline';

/**
 * What has become of an order's payment. One that has taken nothing makes way for the one that was open before it.
 * `isDoubted`: the service doesn't believe what was heard of it.
 */
export async function hearOfPayment(
  orderId: number,
  isDoubted = false,
): Promise<Extract<Standing, 'paid' | 'refused' | 'pending' | 'unknown'> | undefined> {
  const begun = orderPayment(orderId);
  if (!begun || (begun.state === 'paid' && !isDoubted)) return begun?.state;
  const state = await askProvider(orderPurchase(orderId));
  if (!state || state === 'silent') return begun.state ?? 'unknown';
  if (state !== 'unpaid') return state;
  dropPayment(orderPurchase(orderId));
  return (await hearOfPayment(orderId)) ?? (begun.state && 'refused');
}

/**
 * How an order stands by now. Whoever was refused something, or is about to pay or to give a reservation up, asks this
 * first: another device, a lost answer, a bank or the clock may have changed it.
 */
export async function settle(orderId: number): Promise<Standing> {
  const [order, payment] = await Promise.all([lookUpOrder(orderId), hearOfPayment(orderId)]);
  if (order && isPaid(order)) return 'paid';
  if (payment) return payment;
  if (!order) return 'offline';
  return order.orderStatus === 'ACCEPTED' || order.orderStatus === 'VALIDATED' ? 'reserved' : 'gone';
}

/**
 * Gives a reservation up, unless the order is paid, or may be. One that has run out is left alone where another device
 * has reserved the order anew: it is "reserved" then.
 */
export async function giveUp(orderId: number, hasRunOut = false): Promise<Standing> {
  const standing = await settle(orderId);
  if (standing !== 'reserved' && standing !== 'refused') return standing;
  const { orderStatus, expireDate } = getState().productOrder.items[orderId] ?? {};
  if (hasRunOut && (orderStatus === 'VALIDATED' || hasTimeLeft(expireDate))) return 'reserved';
  const isAborted = await ask(ZelProductActions.onAbortOrderRequest, { orderId }).then(
    () => true,
    () => false,
  );
  // What could not be given up ends by itself.
  return !isAborted && (await settle(orderId)) === 'paid' ? 'paid' : 'gone';
}
