import { useEffect, useRef, useState } from 'react';
import { type AppNavigation, useAppNavigation } from '#/core/navigation/routes';
import { useIsOnTop } from '#/core/navigation/useIsOnTop';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch, getState } from '#/core/store';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import type { OrderDTO } from '../types';
import { confirmChargedOrders, confirmOrder } from './confirmOrder';
import { contentsOf } from './isSameBill';
import { lookUpOrder } from './lookUpOrder';
import { nextCheckoutStep } from './reservation';
import { giveUp, type Standing, settle } from './settle';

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

const LOOK_AGAIN_MS = 3000;

const knownContents = (orderId: number) => contentsOf(getState().productOrder.items[orderId] ?? {});

/** Its time may be up, or another device has changed the order. */
function tellEnd(orderId: number, contents: string) {
  const now = knownContents(orderId);
  const key = now === contents ? 'reservationEnded' : now === '' ? 'orderRemoved' : 'orderChanged';
  showAlert(t('general.text.info'), t(`zelProduct.${key}`));
}

interface Known {
  order?: OrderDTO;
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
export function useCheckoutStep({ popCount = 1, close }: Options = {}) {
  const navigation = useAppNavigation();
  const isOnTop = useIsOnTop();
  const [busyId, setBusyId] = useState<number | null>(null);
  const isBusy = useRef(false);
  const nextLook = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(nextLook.current), []);

  const inTurn = async (orderId: number, act: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setBusyId(orderId);
    await act();
    isBusy.current = false;
    setBusyId(null);
  };

  const lead = async (orderId: number, { order, formsSent }: Known = {}) => {
    const stored = getState().productOrder.items[orderId];
    // What a sheet has charged is known here alone.
    const current = order ? { ...stored, ...order } : (stored ?? (await lookUpOrder(orderId)));
    if (!current) {
      tellFailure(new Error('The order is unknown'));
      return;
    }
    const params = { orderId, popCount: popCount + 1 };
    const thank = () =>
      whenFocused(navigation, () => {
        navigation.push('OrderSuccessMinimal', params);
        // A key or a swipe can be quicker than the thanks, which close all steps by themselves.
        if (close) navigation.addListener('focus', close);
      });
    const step = nextCheckoutStep(current, formsSent);
    if (step === 'paid') {
      dispatch(ZelProductActions.onSetOrderPaidSuccess(current, { orderId }));
      thank();
    } else if (step !== 'markPaid') {
      whenFocused(navigation, () => navigation.push(step, params));
    } else if (await confirmOrder(orderId)) {
      thank();
    } else if (current.charged) {
      void confirmChargedOrders();
      thank();
    } else {
      // A free order that the service does not confirm is not bought.
      await judge(orderId, () => tellFailure(new Error('The order is not paid')));
    }
  };

  const finish = () => {
    // Who has gone on to something else stays there.
    if (isOnTop()) close?.();
  };

  const judge = async (orderId: number, tell: (standing?: Standing) => void) => {
    const contents = knownContents(orderId);
    const standing = await settle(orderId);
    if (standing === 'paid') await lead(orderId);
    else if (standing === 'gone') {
      finish();
      tellEnd(orderId, contents);
    } else tell(standing);
  };

  const end = async (orderId: number, hasRunOut: boolean) => {
    const contents = knownContents(orderId);
    const standing = await giveUp(orderId, hasRunOut);
    if (standing === 'paid') await lead(orderId);
    else if (standing !== 'reserved') {
      finish();
      if (hasRunOut) tellEnd(orderId, contents);
    } else if (getState().productOrder.items[orderId]?.orderStatus === 'VALIDATED') {
      // Another device is reserving it anew, and only then it shows for how long.
      clearTimeout(nextLook.current);
      nextLook.current = setTimeout(() => void inTurn(orderId, () => end(orderId, true)), LOOK_AGAIN_MS);
    }
  };

  return {
    /** The order that a step is being taken for. */
    busyId,
    isBusy: busyId !== null,
    goOn: (orderId: number, known?: Known) => inTurn(orderId, () => lead(orderId, known)),
    /** After the service, or a payment sheet, has refused something; `tell` says so where trying again can help. */
    refused: (orderId: number, tell: (standing?: Standing) => void) => inTurn(orderId, () => judge(orderId, tell)),
    /** The buyer leaves, */
    leave: (orderId: number) => inTurn(orderId, () => end(orderId, false)),
    /** or the time is up. */
    runOut: (orderId: number) => inTurn(orderId, () => end(orderId, true)),
  };
}
