import { ask } from '#/core/ask';
import { ZelProductActions } from '../actions';

/** How an order stands by now, whatever became of an answer; nothing where that can't be asked either. */
export const lookUpOrder = (orderId: number) =>
  ask(ZelProductActions.onGetOrderRequest, { orderId }).catch(() => undefined);
