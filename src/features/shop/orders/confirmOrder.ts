import { ask, succeeds } from '#/core/requests/ask';
import type { RootState } from '#/core/rootState';
import { getState } from '#/core/store';
import { askProvider, awaitBank, begunIds, forgetPayments, hearOfPayment } from '#/features/payments/begunPayments';
import { tellOpenPayment } from '#/features/payments/takePayment';
import { isUndecided } from '#/features/payments/types';
import { type TextKey, t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import { contentsOf } from './isSameBill';
import { lookUpOrder } from './lookUpOrder';
import { isPaid } from './productOrderSlice';
import { hearOfOrder, isReserved, orderPayment, orderPurchase, settle } from './settle';

const FIRST_WAIT = 1000;
const LONGEST_WAIT = 60_000;
/** The provider may tell the service of a payment later than the app does. */
const EARLY_REFUSALS = 4;

/**
 * Tells the service that all was done for an order: true once it says that the order is bought. Never to find out
 * whether it was paid: a service that believes it would give the tickets away.
 */
export const confirmOrder = (orderId: number) => succeeds(ZelProductActions.onSetOrderPaidRequest, { orderId });

/**
 * For an order that is to be changed, or refuses to be: whether it is paid for, though this device may never have heard
 * so, or may be by now. Its buyer is told, and it stays as it is.
 */
export async function tellPayment(orderId: number): Promise<'paid' | 'open' | undefined> {
  const standing = await settle(orderId);
  if (isUndecided(standing) || standing === 'refused') tellOpenPayment(standing);
  if (standing !== 'paid') return isUndecided(standing) ? 'open' : undefined;
  if (orderPayment(orderId)) await confirmPaidOrders();
  else await confirmOrder(orderId);
  // Or it was told what has become of it instead.
  if (isHeld(orderId)) showAlert(t('general.text.info'), t('zelProduct.orderIsPaid'));
  return standing;
}

const recordOf = (orderId: number) => getState().productOrder.items[orderId] ?? {};

/** Whether an order that was paid is bought, or will be once all that is under way has ended well. */
export const isHeld = (orderId: number) => Boolean(orderPayment(orderId)) || isPaid(recordOf(orderId));

/** Follows the payment of what the buyer has by now: the bank may take back what its sheet has said. */
async function seeOut(orderId: number) {
  const purchase = orderPurchase(orderId);
  const wasGood = orderPayment(orderId)?.state;
  if (wasGood) awaitBank(purchase);
  const provider = await askProvider(purchase);
  if (provider === 'pending') return false;
  if (provider === 'unpaid' && wasGood) tellOpenPayment('refusedLate');
  forgetPayments(purchase);
  return true;
}

/** Follows an order's payment: true once nothing more can come of it. */
async function conclude(orderId: number): Promise<boolean> {
  if (isPaid(recordOf(orderId))) return seeOut(orderId);
  let payment = await hearOfOrder(orderId);
  if (payment === 'paid') {
    const order = await lookUpOrder(orderId);
    const begun = orderPayment(orderId);
    if (!order || !begun) return !begun;
    if (!isPaid(order)) {
      if (begun.contents !== undefined && begun.contents !== contentsOf(order)) {
        // Another device has changed it since: nothing but what was paid for is handed out.
        forgetPayments(orderPurchase(orderId));
        showAlert(t('general.text.error'), t('zelProduct.confirmationRefused'));
        return true;
      }
      if (!isReserved(order)) {
        // The reservation has ended before the money was taken. The next round finds it made anew.
        await ask(ZelProductActions.onProcessOrderRequest, { orderId }).catch(() => {});
        return false;
      }
    }
    if (await confirmOrder(orderId)) {
      // Who has paid is thanked before the bank is asked once more.
      awaitBank(orderPurchase(orderId));
      return false;
    }
    payment = await hearOfPayment(orderPurchase(orderId));
  }
  if (payment === 'refused') tellOpenPayment(payment);
  return payment === 'refused' || !payment;
}

let next: ReturnType<typeof setTimeout> | undefined;

/**
 * Whoever has been charged gets what was paid for, even if the service, or this app, has not heard of it: provider and
 * service are asked and told again, after ever longer waits, until it is known how each payment has ended.
 */
export async function confirmPaidOrders(wait = FIRST_WAIT) {
  const outcomes = await Promise.all(begunIds('ORDER').map(conclude));
  clearTimeout(next);
  if (outcomes.every(Boolean)) return;
  next = setTimeout(() => void confirmPaidOrders(Math.min(2 * wait, LONGEST_WAIT)), wait);
}

/** What a buyer has to know who has paid for an order that is not confirmed. */
export function paymentTextKey(state: RootState, orderId: number): TextKey | undefined {
  const order = state.productOrder.items[orderId] ?? {};
  const payment = orderPayment(orderId, state)?.state;
  if (!payment || isPaid(order)) return undefined;
  if (payment === 'pending') return 'stripe.open.pending';
  return (order.refusals ?? 0) > EARLY_REFUSALS ? 'zelProduct.confirmationRefused' : 'zelProduct.confirmationPending';
}
