import { ask } from '#/core/requests/ask';
import { dispatch, getState } from '#/core/store';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import type { StoredOrder } from '../types';
import { settle } from './settle';

const FIRST_WAIT = 1000;
const LONGEST_WAIT = 60_000;
/** The provider may tell the service of a payment later than the app does. */
const EARLY_REFUSALS = 4;

/** Tells the service that all was done for an order: true once it says that the order is bought. */
export const confirmOrder = (orderId: number) =>
  ask(ZelProductActions.onSetOrderPaidRequest, { orderId }).then(
    () => true,
    () => false,
  );

/**
 * For an order that refuses to be changed: true where that is because it was paid for, though this device has never
 * heard so. It leaves the cart then.
 */
export async function confirmIfPaid(orderId: number) {
  if ((await settle(orderId)) !== 'paid') return false;
  if (!(await confirmOrder(orderId))) void confirmChargedOrders();
  showAlert(t('general.text.info'), t('zelProduct.orderIsPaid'));
  return true;
}

/** The order whose payment sheet is open: its buyer may only be back from the bank. */
let payingId: number | undefined;

/** The sheet may charge the buyer and not live to tell, so the order is marked before it opens. */
export async function watchSheet<Outcome>(orderId: number, open: () => Promise<Outcome>) {
  dispatch(ZelProductActions.onSetOrderChargedSuccess({ orderId, charged: false }));
  payingId = orderId;
  return open().finally(() => {
    payingId = undefined;
  });
}

const mayBeCharged = ({ orderId, orderStatus, charged }: StoredOrder) =>
  charged || (charged === false && orderStatus === 'ACCEPTED' && orderId !== payingId);

/** False as long as nobody can tell how it stands. */
async function conclude({ orderId, charged }: StoredOrder) {
  const standing = charged ? 'paid' : await settle(orderId);
  return standing === 'paid' ? confirmOrder(orderId) : standing !== undefined;
}

let next: ReturnType<typeof setTimeout> | undefined;

/**
 * Whoever has been charged gets what was paid for, even if the service, or this app, has not heard of it: the service
 * is asked and told again, after ever longer waits, until it answers.
 */
export async function confirmChargedOrders(wait = FIRST_WAIT) {
  const orders = Object.values(getState().productOrder.items).filter(mayBeCharged);
  const outcomes = await Promise.all(orders.map(conclude));
  if (outcomes.every(Boolean)) return;
  clearTimeout(next);
  next = setTimeout(() => void confirmChargedOrders(Math.min(2 * wait, LONGEST_WAIT)), wait);
}

/** What a buyer has to know whose money was taken for an order that is not confirmed. */
export const chargeTextKey = ({ charged, refusals = 0 }: Partial<StoredOrder>) =>
  charged && (refusals > EARLY_REFUSALS ? 'zelProduct.confirmationRefused' : 'zelProduct.confirmationPending');
