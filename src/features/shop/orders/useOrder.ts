import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { ZelProductActions } from '../actions';

/** An order as it is known here, looked up once and again when told to. */
export function useOrder(orderId?: number) {
  const order = useAppSelector(({ productOrder }) => (orderId ? productOrder.items[orderId] : undefined));
  const { state, load } = useLoad(
    orderId ? String(orderId) : null,
    (cb) => ZelProductActions.onGetOrderRequest({ orderId: Number(orderId) }, cb),
    Boolean(order?.orderItems),
  );
  return { order, state, load };
}
