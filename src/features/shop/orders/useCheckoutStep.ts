import { useRef, useState } from 'react';
import { useAppNavigation } from '#/core/navigation/routes';
import { useIsLeft, useIsOnTop } from '#/core/navigation/useIsOnTop';
import { letGo, useLeadOn, whenFocused } from '#/core/navigation/useLeave';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch, getState } from '#/core/store';
import { useSteps } from '#/core/useSteps';
import { within } from '#/core/within';
import { tellOpenPayment, tellPaymentFailure } from '#/features/payments/takePayment';
import { isUndecided, type Standing } from '#/features/payments/types';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import type { StoredOrder } from '../types';
import { confirmOrder, endOf, followOrder } from './confirmOrder';
import { contentsOf, isSameBill } from './isSameBill';
import { lookUpOrder } from './lookUpOrder';
import { payOrder, type Sheet } from './payOrder';
import { nextCheckoutStep } from './reservation';
import { giveUp, isReserved, orderPayment, settle } from './settle';

/** Whoever has paid is thanked by then, whether or not the service has confirmed it. */
const THANKED_WITHIN_MS = 5000;
/** Whoever leaves has left by then, and the reservation is given up unseen. */
const LEFT_WITHIN_MS = 10_000;

const recordOf = (orderId: number): StoredOrder => getState().productOrder.items[orderId] ?? { orderId };

interface Known {
  order?: StoredOrder;
  formsSent?: boolean;
}

interface Options {
  popCount?: number;
  /** Closes the steps of the purchase, where there are any. */
  close?: () => void;
}

/**
 * Leads on from a reserved order to whatever it still needs, until it is bought or its reservation is gone. One thing
 * at a time: who leaves while the last step is taken has bought it.
 */
export function useCheckoutStep({ popCount = 1, close = () => {} }: Options = {}) {
  const navigation = useAppNavigation();
  const isOnTop = useIsOnTop();
  const isLeft = useIsLeft();
  const leadOn = useLeadOn();
  const [currentId, setCurrentId] = useState<number | null>(null);
  const thankedId = useRef<number>(undefined);

  const [inTurn, isBusy] = useSteps(async (orderId: number, act: () => Promise<void>) => {
    if (isLeft()) return;
    setCurrentId(orderId);
    await act();
  });

  /** Who has gone on to something else stays there. */
  const finish = (go = close) => {
    if (isOnTop()) letGo(go);
  };

  const thank = (orderId: number) => {
    if (thankedId.current === orderId) return;
    thankedId.current = orderId;
    whenFocused(navigation, () => {
      navigation.push('OrderSuccessMinimal', { orderId, popCount: popCount + 1 });
      // A key or a swipe can be quicker than the thanks, which close all steps by themselves.
      navigation.addListener('focus', () => letGo(close));
    });
  };

  const lead = async (orderId: number, { order, formsSent }: Known = {}) => {
    const stored = getState().productOrder.items[orderId];
    const current = order ? { ...stored, ...order } : (stored ?? (await lookUpOrder(orderId)));
    if (!current) {
      tellFailure(new Error('The order is unknown'));
      return;
    }
    const isCharged = orderPayment(orderId)?.state === 'paid';
    const step = nextCheckoutStep(current, { formsSent, isCharged });
    if (step === 'paid') {
      dispatch(ZelProductActions.onSetOrderPaidSuccess(current, { orderId }));
      void followOrder(orderId);
      thank(orderId);
    } else if (step !== 'markPaid') {
      leadOn(() => navigation.push(step, { orderId, popCount: popCount + 1 }));
    } else if (isCharged) {
      await within(THANKED_WITHIN_MS, followOrder(orderId));
      if (endOf(orderId)) thank(orderId);
      else if (!isReserved(recordOf(orderId))) finish();
    } else if (await confirmOrder(orderId)) {
      thank(orderId);
    } else {
      // A free order that the service does not confirm is not bought.
      await follow(await settle(orderId), current, () => tellFailure(new Error('The order is not paid')));
    }
  };

  /** Its time is up, or another device has changed it: then the buyer looks through it in the cart. */
  const end = (seen: StoredOrder) => {
    const now = recordOf(seen.orderId);
    const isSame = contentsOf(now) === contentsOf(seen) && (now.orderStatus !== 'ACCEPTED' || isSameBill(seen, now));
    finish(isSame ? close : () => navigation.popTo('ShoppingCart', undefined, { merge: true }));
    const key = isSame ? 'reservationEnded' : contentsOf(now) ? 'orderChanged' : 'orderRemoved';
    showAlert(t('general.text.info'), t(`zelProduct.${key}`));
  };

  /** Goes on by how an order stands that looked like `seen`. `tell` says what went wrong where trying again can help. */
  const follow = async (standing: Standing, seen: StoredOrder, tell: () => void, payAnyway?: () => void) => {
    const isSame = isSameBill(seen, recordOf(seen.orderId));
    const ways: Record<Standing, () => void | Promise<void>> = {
      paid: () => lead(seen.orderId),
      payable: isSame ? tell : () => end(seen),
      gone: () => end(seen),
      // The buyer has heard so.
      refused: () => {},
      pending: () => tellOpenPayment('pending', payAnyway),
      unknown: () => tellOpenPayment('unknown', payAnyway),
      offline: tell,
    };
    if (standing === 'paid' || !isLeft()) await ways[standing]();
  };

  const pay = async (seen: StoredOrder, sheet: Sheet, isAnyway = false) => {
    const { standing, failure } = await payOrder(seen, sheet, isAnyway);
    const payAnyway = () => void inTurn(seen.orderId, () => pay(seen, sheet, true));
    if (standing) await follow(standing, seen, () => tellPaymentFailure(failure), payAnyway);
  };

  const leave = async (orderId: number, hasRunOut: boolean) => {
    const seen = recordOf(orderId);
    const standing = await within(LEFT_WITHIN_MS, giveUp(orderId, hasRunOut));
    if (standing === 'paid') await lead(orderId);
    // Another device has reserved it anew.
    else if (standing === 'payable') return;
    else if (!hasRunOut) finish();
    else if (isUndecided(standing)) {
      finish();
      tellOpenPayment(standing);
    } else end(seen);
  };

  return {
    /** The order that a step is being taken for. */
    busyId: isBusy ? currentId : null,
    isBusy,
    goOn: (orderId: number, known?: Known) => inTurn(orderId, () => lead(orderId, known)),
    /** Takes the money for an order as the buyer has seen it. */
    pay: (seen: StoredOrder, sheet: Sheet) => inTurn(seen.orderId, () => pay(seen, sheet)),
    /** After the service has refused something; `tell` says so where trying again can help. */
    refused: (orderId: number, tell: () => void) =>
      inTurn(orderId, async () => {
        const seen = recordOf(orderId);
        await follow(await settle(orderId), seen, tell);
      }),
    /** The buyer gives the reservation up, */
    leave: (orderId: number) => inTurn(orderId, () => leave(orderId, false)),
    /** or the time is up. */
    runOut: (orderId: number) => inTurn(orderId, () => leave(orderId, true)),
    /** Leaves the reservation as it is. */
    close,
  };
}
