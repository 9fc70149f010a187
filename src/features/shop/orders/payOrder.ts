import { getState } from '#/core/store';
import { type Sale, takePayment } from '#/features/payments/takePayment';
import { isUndecided, type Standing } from '#/features/payments/types';
import type { StoredOrder } from '../types';
import { confirmPaidOrders } from './confirmOrder';
import { contentsOf, isSameBill } from './isSameBill';
import { orderPurchase, settle } from './settle';

export type Sheet = Pick<Sale, 'payWithSheet' | 'holder' | 'isWanted'>;

interface End {
  /** How the order stands then, where the buyer has to know. */
  standing?: Standing;
  /** Why it was not paid, where it was not. */
  failure?: unknown;
}

/**
 * Takes the money for an order as its buyer has seen it, unless an earlier payment has done so or may still do it.
 * `isAnyway`: the buyer was told of that one.
 */
export async function payOrder(seen: StoredOrder, sheet: Sheet, isAnyway = false): Promise<End> {
  const { orderId } = seen;
  const before = await settle(orderId);
  if (before !== 'payable' && !(isAnyway && isUndecided(before))) return { standing: before };
  const order = getState().productOrder.items[orderId];
  if (order?.orderStatus !== 'ACCEPTED' || !isSameBill(seen, order)) return { standing: 'gone' };

  const sale: Sale = {
    purchase: orderPurchase(orderId),
    subject: { orderId },
    contents: contentsOf(order),
    reportedAs: { orderId },
    paths: { sumUp: '/api/order/createOrderCheckout', stripe: '/api/order/createOrderPaymentIntent' },
    seller: order,
    ...sheet,
  };
  let failure: unknown;
  const outcome = await takePayment(sale).catch((error) => {
    failure = error;
  });
  if (outcome === 'paid') return { standing: outcome };
  if (outcome === 'left') return {};
  // Whatever the sheet has said, it may have taken the money, or still do so.
  const standing = await settle(orderId);
  if (isUndecided(standing)) void confirmPaidOrders();
  const isQuiet = !failure && standing !== 'paid' && standing !== 'gone';
  return isQuiet ? {} : { standing, failure };
}
