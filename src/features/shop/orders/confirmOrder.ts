import { ask, succeeds } from '#/core/requests/ask';
import type { RootState } from '#/core/rootState';
import { getState } from '#/core/store';
import { askProvider, endPayment, hearOfPayment } from '#/features/payments/begunPayments';
import { type Claim, claimBy, followPayments } from '#/features/payments/followPayments';
import { tellOpenPayment } from '#/features/payments/takePayment';
import { isUndecided } from '#/features/payments/types';
import { type TextKey, t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import { contentsOf } from './isSameBill';
import { lookUpOrder } from './lookUpOrder';
import { isPaid } from './productOrderSlice';
import { hearOfOrder, isReserved, orderPayment, orderPurchase, settle } from './settle';

/**
 * Tells the service that all was done for an order: true once it says that the order is bought. Never to find out
 * whether it was paid: a service that believes it would give the tickets away.
 */
export const confirmOrder = (orderId: number) => succeeds(ZelProductActions.onSetOrderPaidRequest, { orderId });

/** What has become of an order's payment. Nothing where it has taken no money, or its buyer has heard of a bad end. */
export function endOf(orderId: number, state = getState()): 'bought' | 'waiting' | undefined {
  if (isPaid(state.productOrder.items[orderId] ?? {})) return 'bought';
  return orderPayment(orderId, state) && 'waiting';
}

/** What a buyer has to know who has paid for an order that is not confirmed. */
export function paymentTextKey(state: RootState, orderId: number): TextKey | undefined {
  const payment = endOf(orderId, state) === 'waiting' && orderPayment(orderId, state)?.state;
  if (!payment) return undefined;
  return payment === 'pending' ? 'stripe.open.pending' : 'zelProduct.confirmationPending';
}

/** Follows the payment of what the buyer has by now: the bank may take back what its sheet has said. */
async function seeOut(orderId: number) {
  const purchase = orderPurchase(orderId);
  const wasGood = orderPayment(orderId)?.state;
  const provider = await askProvider(purchase);
  if (provider !== 'pending') {
    endPayment(purchase, provider === 'unpaid' && wasGood ? 'stripe.open.refusedLate' : undefined);
  }
}

/** Asks the service for what was paid for. */
async function claim(orderId: number): Promise<Claim> {
  const order = await lookUpOrder(orderId);
  const begun = orderPayment(orderId);
  if (!order || !begun) return 'later';
  const { contents = contentsOf(order) } = begun;
  // Another device may have changed it since: nothing but what was paid for is handed out.
  if (!isPaid(order) && contents !== contentsOf(order)) return 'never';
  const isReady = isPaid(order) || isReserved(order);
  if (!isReady && order.orderStatus !== 'OPEN') return 'never';
  // Where the reservation has ended before the money was taken, the next round finds it made anew, or declined.
  const request = isReady ? ZelProductActions.onSetOrderPaidRequest : ZelProductActions.onProcessOrderRequest;
  return claimBy(orderPurchase(orderId), ask(request, { orderId }));
}

/**
 * Whoever has been charged gets what was paid for, even if the service, or this app, has not heard of it, or is told that
 * it can't be had any more.
 */
export const [followOrder, confirmPaidOrders] = followPayments('ORDER', async (orderId) => {
  if (endOf(orderId) === 'bought') return seeOut(orderId);
  if ((await hearOfOrder(orderId)) !== 'paid') return;
  const claimed = await claim(orderId);
  if (claimed === 'done') return;
  // The bank may have taken back what its sheet had said.
  const payment = await hearOfPayment(orderPurchase(orderId));
  if (payment === 'paid' && claimed === 'never') endPayment(orderPurchase(orderId), 'zelProduct.confirmationRefused');
});

/**
 * For an order that is to be changed, or refuses to be: whether it is paid for, though this device may never have heard
 * so, or may be by now. Its buyer is told, and it stays as it is.
 */
export async function tellPayment(orderId: number) {
  const standing = await settle(orderId);
  if (isUndecided(standing)) {
    tellOpenPayment(standing);
    return 'waiting';
  }
  if (standing !== 'paid') return undefined;
  await (orderPayment(orderId) ? followOrder(orderId) : confirmOrder(orderId));
  const end = endOf(orderId);
  if (end) showAlert(t('general.text.info'), t(paymentTextKey(getState(), orderId) ?? 'zelProduct.orderIsPaid'));
  return end;
}
