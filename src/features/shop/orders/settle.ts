import { succeeds } from '#/core/requests/ask';
import type { RootState } from '#/core/rootState';
import { getState } from '#/core/store';
import { begunPayment, hearOfPayment } from '#/features/payments/begunPayments';
import type { Standing } from '#/features/payments/types';
import { ZelProductActions } from '../actions';
import type { OrderDTO } from '../types';
import { lookUpOrder } from './lookUpOrder';
import { isPaid } from './productOrderSlice';
import { hasTimeLeft } from './useTimeLeft';

/** By this name the payment of an order is kept. */
export const orderPurchase = (orderId: number) => `ORDER-${orderId}`;

/** A payment of which the app doesn't know for good yet that it has taken nothing, or that the order is bought. */
export const orderPayment = (orderId: number, state?: RootState) => begunPayment(orderPurchase(orderId), state);

/** Its reservation would end while the bank takes its time, so what the sheet has said is enough for an order. */
export const hearOfOrder = async (orderId: number) =>
  orderPayment(orderId)?.state === 'paid' ? 'paid' : hearOfPayment(orderPurchase(orderId));

export const isReserved = ({ orderStatus }: Partial<OrderDTO>) =>
  orderStatus === 'ACCEPTED' || orderStatus === 'VALIDATED';

/**
 * How an order stands by now. Whoever was refused something, or is about to pay or to give a reservation up, asks this
 * first: another device, a lost answer, a bank or the clock may have changed it.
 */
export async function settle(orderId: number): Promise<Standing> {
  const [order, payment] = await Promise.all([lookUpOrder(orderId), hearOfOrder(orderId)]);
  if (order && isPaid(order)) return 'paid';
  if (payment) return payment;
  if (!order) return 'offline';
  return isReserved(order) ? 'payable' : 'gone';
}

/**
 * Gives a reservation up, unless the order is paid, or may be. One that has run out is left alone where another device
 * has reserved the order anew: it is "payable" then.
 */
export async function giveUp(orderId: number, hasRunOut = false): Promise<Standing> {
  const standing = await settle(orderId);
  if (standing !== 'payable' && standing !== 'refused') return standing;
  const { orderStatus, expireDate } = getState().productOrder.items[orderId] ?? {};
  if (hasRunOut && (orderStatus === 'VALIDATED' || hasTimeLeft(expireDate))) return 'payable';
  const isAborted = await succeeds(ZelProductActions.onAbortOrderRequest, { orderId });
  // What could not be given up ends by itself.
  return !isAborted && (await settle(orderId)) === 'paid' ? 'paid' : 'gone';
}
