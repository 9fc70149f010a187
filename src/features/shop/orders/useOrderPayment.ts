import { useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { apiClient } from '#/core/requests/apiClient';
import { url } from '#/core/requests/url';
import { getState } from '#/core/store';
import { takePayment } from '#/features/payments/takePayment';
import { usePaymentSheet } from '#/features/payments/usePaymentSheet';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import type { OrderDTO } from '../types';
import { confirmChargedOrders, watchSheet } from './confirmOrder';
import { contentsOf } from './isSameBill';
import { isPaid } from './productOrderSlice';
import { payableOrder } from './settle';

/** Lists of orders lack the single tickets. */
const ticketsOf = ({ orderItems = [] }: Partial<OrderDTO>) =>
  orderItems.flatMap(({ userProducts = [] }) => userProducts.map(({ userProductId }) => userProductId)).join();

/** Whether a buyer who has seen the one, and answered what is asked about its tickets, may pay for the other. */
const isSame = (seen: Partial<OrderDTO>, now: OrderDTO) =>
  seen.orderAmount === now.orderAmount &&
  contentsOf(seen) === contentsOf(now) &&
  (!now.hasDynamicInfo || !ticketsOf(seen) || ticketsOf(seen) === ticketsOf(now));

/** Nobody is held at the payment longer than this while the service can't say how a closed sheet has ended. */
const PATIENCE_MS = 5000;

/**
 * Takes the money for a reserved order: `pay` is true once the buyer has been charged. `askAgain` is called where the
 * tickets are others by now, about which nothing has been answered.
 */
export function useOrderPayment(orderId: number, askAgain: () => void) {
  const dispatch = useAppDispatch();
  const sheet = usePaymentSheet();
  const order = useAppSelector(({ productOrder }) => productOrder.items[orderId]) ?? { orderId };
  const [seen, setSeen] = useState<Partial<OrderDTO>>(order);
  const [isPaying, setPaying] = useState(false);
  const isBusy = useRef(false);

  /** Another device may have reserved it anew, with more in it: nobody pays another sum than the one on the screen. */
  const hasChanged = async () => {
    // Not by way of the store: what is told of an order that is gone goes by what the buyer has seen of it.
    const found = await apiClient.get<OrderDTO>(url`/api/order/${orderId}`).catch(() => undefined);
    if (found?.data.orderStatus !== 'ACCEPTED' || isSame(seen, found.data)) return false;
    setSeen(found.data);
    dispatch(ZelProductActions.onGetOrderSuccess(found.data));
    showAlert(t('general.text.info'), t('zelProduct.orderChanged'));
    if (found.data.hasDynamicInfo) askAgain();
    return true;
  };

  const charge = async () => {
    if (await hasChanged()) return false;
    const outcome = await takePayment({
      ...payableOrder(order),
      ...sheet,
      purchase: `ORDER-${orderId}`,
      reportedAs: { orderId },
      payWithSheet: (payment) => watchSheet(orderId, () => sheet.payWithSheet(payment)),
    });
    if (outcome === 'paid') dispatch(ZelProductActions.onSetOrderChargedSuccess({ orderId }));
    // It may have been closed after the bank had taken the money. Whoever can't be told soon may go on meanwhile.
    else await Promise.race([confirmChargedOrders(), new Promise((resolve) => setTimeout(resolve, PATIENCE_MS))]);
    const now = getState().productOrder.items[orderId];
    return isPaid(now) || Boolean(now.charged);
  };

  const pay = async () => {
    if (isBusy.current) return false;
    isBusy.current = true;
    setPaying(true);
    return charge().finally(() => {
      isBusy.current = false;
      setPaying(false);
    });
  };

  return { pay, isPaying };
}
