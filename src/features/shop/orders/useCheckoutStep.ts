import { useState } from 'react';
import { type AppNavigation, useAppNavigation } from '#/core/navigation/routes';
import { dispatch, getState } from '#/core/store';
import { tellFailure } from '#/core/tellFailure';
import { ZelProductActions } from '../actions';
import type { OrderDTO } from '../types';
import { confirmChargedOrders, confirmOrder } from './confirmOrder';
import { lookUpOrder } from './lookUpOrder';
import { nextCheckoutStep } from './reservation';

/** A step opens over the one it follows, and waits while the buyer looks at something else. */
function whenFocused(navigation: AppNavigation, open: () => void) {
  if (navigation.isFocused()) {
    open();
    return;
  }
  const stop = navigation.addListener('focus', () => {
    stop();
    open();
  });
}

/** Leads on from a reserved order to whatever it still needs, until it is bought. */
export function useCheckoutStep(popCount = 1) {
  const navigation = useAppNavigation();
  const [markedId, setMarkedId] = useState<number | null>(null);

  const goOn = async (orderId: number, { order, formsSent }: { order?: OrderDTO; formsSent?: boolean } = {}) => {
    const stored = getState().productOrder.items[orderId];
    // What a sheet has charged is known here alone.
    const current = order ? { ...stored, ...order } : (stored ?? (await lookUpOrder(orderId)));
    if (!current) {
      tellFailure(new Error('The order is unknown'));
      return;
    }
    const params = { orderId, popCount: popCount + 1 };
    const thank = () => whenFocused(navigation, () => navigation.push('OrderSuccessMinimal', params));
    const step = nextCheckoutStep(current, formsSent);
    if (step === 'paid') {
      dispatch(ZelProductActions.onSetOrderPaidSuccess(current, { orderId }));
      thank();
    } else if (step !== 'markPaid') {
      whenFocused(navigation, () => navigation.push(step, params));
    } else {
      setMarkedId(orderId);
      const isConfirmed = await confirmOrder(orderId);
      setMarkedId(null);
      // A free order that the service does not confirm is not bought.
      if (!isConfirmed && !current.charged) {
        tellFailure(new Error('The order is not paid'));
        return;
      }
      if (!isConfirmed) void confirmChargedOrders();
      thank();
    }
  };

  return { goOn, markedId, isMarking: markedId !== null };
}
