import { useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { apiClient } from '#/core/requests/apiClient';
import { url } from '#/core/requests/url';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import type { OrderDTO } from '../types';
import { payableOrder } from './settle';
import { takePayment } from './takePayment';
import { usePaymentSheet } from './usePaymentSheet';

const contentsOf = ({ orderAmount, orderItems = [] }: Partial<OrderDTO>) =>
  [
    orderAmount,
    ...orderItems.map(({ productOffer, quantity }) => `${quantity} ${productOffer?.productOfferId}`),
  ].join();

/** Takes the money for a reserved order: `pay` is true once the buyer has been charged. */
export function useOrderPayment(orderId: number) {
  const dispatch = useAppDispatch();
  const sheet = usePaymentSheet();
  const order = useAppSelector(({ productOrder }) => productOrder.items[orderId]) ?? { orderId };
  const [isPaying, setPaying] = useState(false);
  const isBusy = useRef(false);

  /** Another device may have reserved it anew, with more in it: nobody pays another sum than the one on the screen. */
  const hasChanged = async () => {
    // Not by way of the store: what is told of an order that is gone goes by what the buyer has seen of it.
    const found = await apiClient.get<OrderDTO>(url`/api/order/${orderId}`).catch(() => undefined);
    if (found?.data.orderStatus !== 'ACCEPTED' || contentsOf(found.data) === contentsOf(order)) return false;
    dispatch(ZelProductActions.onGetOrderSuccess(found.data));
    showAlert(t('general.text.info'), t('zelProduct.orderChanged'));
    return true;
  };

  const charge = async () => {
    if (await hasChanged()) return false;
    const outcome = await takePayment({ ...payableOrder(order), reportedAs: { orderId }, ...sheet });
    if (outcome === 'paid') dispatch(ZelProductActions.onSetOrderChargedSuccess({ orderId }));
    return outcome === 'paid';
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
