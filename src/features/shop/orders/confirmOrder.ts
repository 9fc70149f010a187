import { ask } from '#/core/requests/ask';
import type { RootState } from '#/core/rootState';
import { getState } from '#/core/store';
import { forgetPayments } from '#/features/payments/begunPayments';
import { tellOpenPayment } from '#/features/payments/takePayment';
import { type TextKey, t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import { isPaid } from './productOrderSlice';
import { hearOfPayment, orderPayment, orderPurchase, settle } from './settle';

const FIRST_WAIT = 1000;
const LONGEST_WAIT = 60_000;
/** The provider may tell the service of a payment later than the app does. */
const EARLY_REFUSALS = 4;

/**
 * Tells the service that all was done for an order: true once it says that the order is bought. Never to find out
 * whether it was paid: a service that believes it would give the tickets away.
 */
export async function confirmOrder(orderId: number) {
  const isBought = await ask(ZelProductActions.onSetOrderPaidRequest, { orderId }).then(
    () => true,
    () => false,
  );
  if (isBought) forgetPayments(orderPurchase(orderId));
  return isBought;
}

/**
 * For an order that refuses to be changed: true where that is because it was paid for, though this device has never
 * heard so. It leaves the cart then.
 */
export async function confirmIfPaid(orderId: number) {
  if ((await settle(orderId)) !== 'paid') return false;
  if (!(await confirmOrder(orderId))) void confirmPaidOrders();
  showAlert(t('general.text.info'), t('zelProduct.orderIsPaid'));
  return true;
}

/** Follows an order's payment: true once nothing more can come of it. */
async function conclude(orderId: number) {
  let payment = await hearOfPayment(orderId);
  if (payment === 'paid') {
    if (await confirmOrder(orderId)) return true;
    payment = await hearOfPayment(orderId, true);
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
  const orderIds = Object.values(getState().payment.begun).flatMap(({ subject }) => subject.orderId ?? []);
  const outcomes = await Promise.all(orderIds.map(conclude));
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
