import { ask } from '#/core/requests/ask';
import type { RequestError } from '#/core/requests/RequestError';
import { ZelProductActions } from '../actions';
import type { OrderDTO } from '../types';

/**
 * An order as the service knows it by now, without a status where it does not. Nothing comes where that can't be asked
 * for ten seconds.
 */
export const lookUpOrder = (orderId: number): Promise<OrderDTO | undefined> =>
  ask(ZelProductActions.onGetOrderRequest, { orderId }).catch((error: RequestError) =>
    error.isGone ? { orderId } : undefined,
  );
