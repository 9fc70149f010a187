import { useEffect, useRef, useState } from 'react';
import { ask } from '#/core/requests/ask';
import type { RequestError } from '#/core/requests/RequestError';
import { listenToService } from '#/core/requests/serviceSocket';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch, getState } from '#/core/store';
import { getLanguage, t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelProductActions } from '../actions';
import type { OrderDTO, OrderItemDTO } from '../types';
import { contentsOf } from './isSameBill';
import { lookUpOrder } from './lookUpOrder';
import { pollOrder } from './pollOrder';
import { isPaid } from './productOrderSlice';
import {
  NO_RESERVATION,
  type Reservation,
  type ReservationEffect,
  type ReservationEvent,
  reserve,
} from './reservation';
import { giveUp } from './settle';
import { statusTextOf } from './statusTextOf';

const PATIENCE = 7_000;
/** A word that got lost must not cost the buyer much of the time for which the order is reserved. */
const SOCKET_TIME = 15_000;
const LONGEST_DELAY = 60_000;
const NO_ANSWER = new Error('The order was not reserved');

interface Options {
  /** Charged to a saved card by the service, so done only once it is paid. */
  isDeal?: boolean;
  onDone: (order: OrderDTO) => void;
  /** Takes the waiting over after a few looks at the order, which is given up otherwise when it has taken too long. */
  onTimeout?: (orderId: number) => void;
}

const tellChange = (key: 'orderChanged' | 'orderRemoved') => showAlert(t('general.text.info'), t(`zelProduct.${key}`));

/** An order is emptied by its buyer, on another device, or by sellers who take off sale what was in it. */
async function tellEmptied(wanted: OrderItemDTO[]) {
  const names: (string | undefined)[] = [];
  for (const { label, productOfferId } of wanted.flatMap(({ productOffer }) => productOffer ?? [])) {
    await ask(ZelProductActions.onGetProductOfferRequest, { productOfferId }).catch(({ isGone }: RequestError) => {
      if (isGone) names.push(label);
    });
  }
  if (names.length === 0) tellChange('orderRemoved');
  else showAlert(t('general.text.error'), t('zelProduct.noLongerSold', { names: names.join(', ') }));
}

type Refused = Extract<ReservationEffect, { type: 'refused' }>;

function tellRefusal({ reason, order = {} }: Refused, wanted: OrderItemDTO[], error: Error) {
  if (reason === 'emptied') return void tellEmptied(wanted);
  if (reason === 'changed') return tellChange('orderChanged');
  const words = statusTextOf(order, getLanguage()) || (reason === 'declined' && t('general.error.reserveOrderError'));
  if (words) showAlert(t('general.text.error'), words);
  else tellFailure(error);
}

/** Gets an order reserved, one at a time, and says how far it has come. All ends with the screen. */
export function useReservation({ isDeal = false, onDone, onTimeout }: Options) {
  const [state, setState] = useState(NO_RESERVATION);
  const run = useRef({
    state: NO_RESERVATION,
    attempt: 0,
    error: NO_ANSWER as Error,
    closeSocket: () => {},
    stops: [] as (() => void)[],
  }).current;

  const stop = () => {
    run.closeSocket();
    for (const end of run.stops) end();
    run.stops = [];
  };

  const handle = (event: ReservationEvent) => {
    const before = run.state;
    const [next, effects] = reserve(before, event);
    run.state = next;
    setState(next);
    for (const effect of effects) perform(effect, next.phase === 'idle' ? before : next);
  };

  const perform = (effect: ReservationEffect, { orderId = 0, wanted }: Reservation) => {
    const { attempt } = run;
    /** For what comes later: an attempt that has ended hears of nothing. */
    const hear = (event: ReservationEvent) => {
      if (run.attempt === attempt) handle(event);
    };
    const after = (time: number, event: ReservationEvent) => {
      const timer = setTimeout(() => hear(event), time);
      run.stops.push(() => clearTimeout(timer));
    };
    switch (effect.type) {
      case 'openSocket':
        run.error = NO_ANSWER;
        run.closeSocket = listenToService({
          destination: '/user/notify/orderReservation',
          reconnects: false,
          onMessage: (body) => hear({ type: 'FRAME', order: body as OrderDTO | undefined }),
          onState: (connection) => hear({ type: connection === 'connected' ? 'CONNECTED' : 'CLOSED' }),
        });
        break;
      case 'closeSocket':
        run.closeSocket();
        break;
      case 'submit':
        void ask(ZelProductActions.onProcessOrderRequest, { orderId })
          // What is refused was looked at by the service, which may say on the order why.
          .catch((error: RequestError) => {
            run.error = error;
            return error.isFinal ? lookUpOrder(orderId) : undefined;
          })
          .then((order) => hear({ type: 'ANSWER', order }));
        break;
      case 'announceModal':
        after(PATIENCE, { type: 'MODAL_TIME' });
        break;
      case 'awaitSocket':
        after(SOCKET_TIME, { type: 'SOCKET_TIME' });
        break;
      case 'startPolling':
        run.stops.push(
          pollOrder({
            orderId,
            attempts: onTimeout ? 4 : 12,
            longestDelay: LONGEST_DELAY,
            onCheck: (order, { isLast }) => hear({ type: 'POLLED', order, isLast }),
          }),
        );
        break;
      case 'stop':
        run.attempt++;
        stop();
        break;
      case 'abort':
        void giveUp(orderId);
        break;
      case 'store':
        // As a change: a list that was asked for before knows of no reservation.
        dispatch(ZelProductActions.onProcessOrderSuccess(effect.order));
        break;
      case 'done': {
        const order = getState().productOrder.items[orderId];
        // Nothing else shows what is in a free order before it is bought.
        const isSeen = order.hasPayment || contentsOf(order) === contentsOf({ orderItems: wanted });
        if (isSeen || isPaid(order)) onDone(effect.order);
        else tellChange('orderChanged');
        break;
      }
      case 'refused':
        tellRefusal(effect, wanted, run.error);
        break;
      case 'giveUp':
        if (onTimeout) {
          onTimeout(orderId);
          break;
        }
        void giveUp(orderId).then((standing) => {
          if (standing === 'paid') onDone(getState().productOrder.items[orderId]);
          else showAlert(t('general.text.error'), t('general.error.generalBackendError'));
        });
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen goes
  useEffect(() => () => handle({ type: 'GONE' }), []);

  return {
    /** The order that is being reserved. */
    orderId: state.orderId,
    isBusy: state.phase !== 'idle',
    modalVisible: state.modalVisible,
    start: (orderId: number) => {
      const wanted = getState().productOrder.items[orderId]?.orderItems;
      handle({ type: 'START', orderId, isDeal, wanted });
    },
    leave: () => handle({ type: 'LEAVE' }),
  };
}
