import { useEffect, useRef, useState } from 'react';
import { getLanguage, t } from '#/i18n';
import { pollOrder } from '../orders/pollOrder';
import { REFUSED } from '../orders/reservation';
import { statusTextOf } from '../orders/statusTextOf';
import type { OrderDTO } from '../types';

interface Options {
  numOfAttempts?: number;
  /** In milliseconds, like the two between which the first wait's limit lies. */
  maxDelay?: number;
  minStartingDelay?: number;
  maxStartingDelay?: number;
  onSuccess?: (outcome: { orderId: number; orderObject: OrderDTO }) => void;
  onFailure?: (outcome: { orderId: number; message: string }) => void;
  /** The service has not decided yet. */
  onTimeout?: (outcome: { orderId: number }) => void;
}

const UNDECIDED = ['OPEN', 'VALIDATED'];

/** Follows an order's reservation to its end by looking alone, where `useReservation` listens to the service too. */
export function useProcessOrderWithBackoff({
  numOfAttempts = 10,
  maxDelay = 90_000,
  minStartingDelay = 100,
  maxStartingDelay = 400,
  onSuccess,
  onFailure,
  onTimeout,
}: Options = {}) {
  const [loadingOrderId, setLoadingOrderId] = useState<number | null>(null);
  const [pollStep, setPollStep] = useState(0);
  const stop = useRef(() => {});
  useEffect(() => () => stop.current(), []);

  const onCancel = () => {
    stop.current();
    setLoadingOrderId(null);
  };

  const onProcessOrder = (orderId?: number) => {
    if (!orderId) return;
    stop.current();
    setLoadingOrderId(orderId);
    stop.current = pollOrder({
      orderId,
      attempts: numOfAttempts,
      firstDelay: minStartingDelay + Math.random() * (maxStartingDelay - minStartingDelay),
      longestDelay: maxDelay,
      onCheck: (order, { count, isLast }) => {
        const status = order?.orderStatus ?? '';
        const isRefused = REFUSED.includes(status);
        const isDecided = isRefused || status === 'ACCEPTED';
        if (!isDecided) setPollStep(count);
        if (!isDecided && !isLast) return;
        onCancel();
        if (order && status === 'ACCEPTED') onSuccess?.({ orderId, orderObject: order });
        else if (UNDECIDED.includes(status)) onTimeout?.({ orderId });
        else {
          const message =
            order && isRefused ? statusTextOf(order, getLanguage()) : t('general.error.generalBackendError');
          onFailure?.({ orderId, message: message ?? '' });
        }
      },
    });
  };

  return { loadingOrderId, pollStep, onProcessOrder, onCancel };
}
