import { useState } from 'react';
import { ask } from '#/core/ask';
import { type AppNavigation, useAppNavigation } from '#/core/navigation/routes';
import { dispatch, getState } from '#/core/store';
import { tellFailure } from '#/core/tellFailure';
import { ZelProductActions } from '../actions';
import type { OrderDTO } from '../types';
import { lookUpOrder } from './lookUpOrder';
import { isPaid } from './productOrderSlice';
import { nextCheckoutStep } from './reservation';

const RETRIES = [1000, 2000, 4000];

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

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

/**
 * Tells the service that all was done. Whoever has been charged gets the tickets in any case; a free order that the
 * service does not confirm is not bought.
 */
async function markPaid(orderId: number): Promise<'paid' | 'pending' | 'refused'> {
  const isCharged = getState().productOrder.items[orderId]?.charged === true;
  for (const time of isCharged ? [0, ...RETRIES] : [0]) {
    await pause(time);
    const isMarked = await ask(ZelProductActions.onSetOrderPaidRequest, { orderId }).then(
      () => true,
      () => false,
    );
    if (isMarked) return 'paid';
    const order = await lookUpOrder(orderId);
    if (order && isPaid(order)) {
      dispatch(ZelProductActions.onSetOrderPaidSuccess(order, { orderId }));
      return 'paid';
    }
  }
  return isCharged ? 'pending' : 'refused';
}

/** Leads on from a reserved order to whatever it still needs, until it is bought. */
export function useCheckoutStep(popCount = 1) {
  const navigation = useAppNavigation();
  const [isMarking, setMarking] = useState(false);

  const goOn = async (orderId: number, { order, formsSent }: { order?: OrderDTO; formsSent?: boolean } = {}) => {
    const stored = getState().productOrder.items[orderId];
    // What a sheet has charged is known here alone.
    const current = order ? { ...stored, ...order } : (stored ?? (await lookUpOrder(orderId)));
    if (!current) {
      tellFailure(new Error('The order is unknown'));
      return;
    }
    const params = { orderId, popCount: popCount + 1 };
    const thank = (isPending = false) =>
      whenFocused(navigation, () => navigation.push('OrderSuccessMinimal', { ...params, isPending }));
    const step = nextCheckoutStep(current, formsSent);
    if (step === 'paid') {
      dispatch(ZelProductActions.onSetOrderPaidSuccess(current, { orderId }));
      thank();
    } else if (step !== 'markPaid') {
      whenFocused(navigation, () => navigation.push(step, params));
    } else {
      setMarking(true);
      const outcome = await markPaid(orderId);
      setMarking(false);
      if (outcome === 'refused') tellFailure(new Error('The order is not paid'));
      else thank(outcome === 'pending');
    }
  };

  return { goOn, isMarking };
}
