import { useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { ZelProductActions } from '../actions';
import { lookUpOrder } from './lookUpOrder';
import { isPaid } from './productOrderSlice';
import { takePayment, tellPaymentFailure } from './takePayment';
import { usePaymentSheet } from './usePaymentSheet';

const PATHS = { sumUp: '/api/order/createOrderCheckout', stripe: '/api/order/createOrderPaymentIntent' };

/** Takes the money for a reserved order: `pay` is true once the buyer has been charged. */
export function useOrderPayment(orderId: number) {
  const dispatch = useAppDispatch();
  const sheet = usePaymentSheet();
  const seller = useAppSelector(({ productOrder }) => productOrder.items[orderId]) ?? {};
  const [isPaying, setPaying] = useState(false);
  const isBusy = useRef(false);

  const pay = async () => {
    if (isBusy.current) return false;
    isBusy.current = true;
    setPaying(true);
    const outcome = await takePayment({
      subject: { orderId },
      reportedAs: { orderId },
      paths: PATHS,
      seller,
      ...sheet,
    }).catch(async (error) => {
      // It may have been paid on another device meanwhile.
      const order = await lookUpOrder(orderId);
      return order && isPaid(order) ? 'paid' : tellPaymentFailure(error);
    });
    if (outcome === 'paid') dispatch(ZelProductActions.onSetOrderChargedSuccess({ orderId }));
    isBusy.current = false;
    setPaying(false);
    return outcome === 'paid';
  };

  return { pay, isPaying };
}
