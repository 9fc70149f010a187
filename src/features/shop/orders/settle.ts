import { ask } from '#/core/requests/ask';
import { RequestError } from '#/core/requests/RequestError';
import { dispatch, getState } from '#/core/store';
import { type Payable, preparePayment } from '#/features/payments/takePayment';
import { ZelProductActions } from '../actions';
import type { OrderDTO } from '../types';
import { lookUpOrder } from './lookUpOrder';
import { isPaid } from './productOrderSlice';
import { hasTimeLeft } from './useTimeLeft';

/** Whether the buyer has paid for an order, can still do so, or has to reserve it anew. */
export type Standing = 'paid' | 'reserved' | 'gone';

export const payableOrder = (order: OrderDTO): Payable => ({
  subject: { orderId: order.orderId },
  paths: { sumUp: '/api/order/createOrderCheckout', stripe: '/api/order/createOrderPaymentIntent' },
  seller: order,
});

async function standingOf(order: OrderDTO | undefined): Promise<Standing | undefined> {
  if (!order) return undefined;
  const { orderId, orderStatus, hasPayment, useSavedCard } = order;
  if (isPaid(order) || getState().productOrder.items[orderId]?.charged) return 'paid';
  if (orderStatus === 'VALIDATED') return 'reserved';
  if (orderStatus !== 'ACCEPTED') return 'gone';
  if (!hasPayment || useSavedCard) return 'reserved';
  // A sheet that failed, or was closed with the app, may have taken the money: only the till knows.
  const payment = await preparePayment(payableOrder(order)).catch((error: RequestError) => error);
  if (payment instanceof RequestError && payment.responseCode === 'ALREADY_PAID') {
    dispatch(ZelProductActions.onSetOrderChargedSuccess({ orderId }));
    return 'paid';
  }
  return payment instanceof RequestError && !payment.isFinal ? undefined : 'reserved';
}

/**
 * How an order stands by now. Whoever was refused something, or is about to give a reservation up, asks this first:
 * another device, a lost answer or the clock may have changed it. Nothing comes where the service can't be reached.
 */
export const settle = async (orderId: number) => standingOf(await lookUpOrder(orderId));

/**
 * Gives a reservation up, unless the order turns out to be paid. One that has run out is left alone where another
 * device has reserved the order anew: it is "reserved" then.
 */
export async function giveUp(orderId: number, hasRunOut = false): Promise<Standing | undefined> {
  // Unasked, it would keep its tickets from others until the time is up.
  const order = (await lookUpOrder(orderId)) ?? (await lookUpOrder(orderId));
  const isRenewed = hasRunOut && (order?.orderStatus === 'VALIDATED' || hasTimeLeft(order?.expireDate));
  const standing = await standingOf(order);
  if (standing !== 'reserved' || isRenewed) return standing;
  const isAborted = await ask(ZelProductActions.onAbortOrderRequest, { orderId }).then(
    () => true,
    () => false,
  );
  // What could not be given up ends by itself.
  return !isAborted && (await settle(orderId)) === 'paid' ? 'paid' : 'gone';
}
