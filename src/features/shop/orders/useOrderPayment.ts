import { useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { ZelProductActions } from '../actions';
import { payableOrder } from './settle';
import { takePayment } from './takePayment';
import { usePaymentSheet } from './usePaymentSheet';

/** Takes the money for a reserved order: `pay` is true once the buyer has been charged. */
export function useOrderPayment(orderId: number) {
  const dispatch = useAppDispatch();
  const sheet = usePaymentSheet();
  const order = useAppSelector(({ productOrder }) => productOrder.items[orderId]) ?? { orderId };
  const [isPaying, setPaying] = useState(false);
  const isBusy = useRef(false);

  const pay = async () => {
    if (isBusy.current) return false;
    isBusy.current = true;
    setPaying(true);
    return takePayment({ ...payableOrder(order), reportedAs: { orderId }, ...sheet })
      .then((outcome) => {
        if (outcome === 'paid') dispatch(ZelProductActions.onSetOrderChargedSuccess({ orderId }));
        return outcome === 'paid';
      })
      .finally(() => {
        isBusy.current = false;
        setPaying(false);
      });
  };

  return { pay, isPaying };
}
