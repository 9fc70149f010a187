import { useRef } from 'react';
import { useIsLeft } from '#/core/navigation/useIsOnTop';
import { ask } from '#/core/requests/ask';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch, getState } from '#/core/store';
import { useSteps } from '#/core/useSteps';
import { type AddedOffer, ZelProductActions } from './actions';
import { cartOrderOf, changedOffers, checkProductOfferStatus } from './offerStatus';
import { tellPayment } from './orders/confirmOrder';
import { CART_ORDERS } from './orders/productOrderSlice';
import { orderPayment } from './orders/settle';
import type { OrderDTO, ProductOfferDTO } from './types';

interface Options {
  /** Called with what the cart holds now of that seller; without an order nothing had changed. */
  onDone: (order?: OrderDTO) => void;
  /** Another device has paid for what the cart held: what was chosen here is given up. */
  onBought: () => void;
}

const clear = () => dispatch(ZelProductActions.onClearProductOfferSelectionRequest());
const inOrder = ({ productOffer }: AddedOffer) =>
  checkProductOfferStatus({ state: getState(), ...productOffer }).quantityInOrder;

/**
 * Changes the cart by what was chosen: `[fill, busy]`. It is looked up first, since another device may have changed it,
 * and so may a try whose answer was lost.
 */
export function useFillCart(offer: Partial<ProductOfferDTO>, { onDone, onBought }: Options) {
  const isLeft = useIsLeft();
  const sent = useRef<(AddedOffer & { added: number })[]>([]);

  const lookUp = async () => {
    await ask(ZelProductActions.onGetOrdersRequest, { orderStatuses: CART_ORDERS });
    // What has arrived after all is chosen no more.
    for (const entry of sent.current.filter((offered) => inOrder(offered) === offered.quantity)) {
      const { productOfferId } = entry.productOffer;
      const { quantitySelected = 0 } = getState().productOffer.selection[productOfferId] ?? {};
      dispatch(
        ZelProductActions.onUpdateProductOfferSelectionRequest({
          productOfferId,
          quantityInOrder: entry.quantity,
          quantitySelected: quantitySelected - entry.added,
        }),
      );
    }
    const hasArrived = sent.current.length > 0 && changedOffers(getState()).length === 0;
    sent.current = [];
    return hasArrived;
  };

  const change = async (): Promise<OrderDTO | undefined> => {
    if (await lookUp()) return cartOrderOf(getState(), offer);
    const offers = changedOffers(getState());
    if (offers.length === 0) return undefined;
    sent.current = offers.map((entry) => ({ ...entry, added: entry.quantity - inOrder(entry) }));
    const order = await ask(ZelProductActions.onAddMultipleProductOffersToOrderRequest, offers);
    sent.current = [];
    return order;
  };

  const finish = (order?: OrderDTO) => {
    if (isLeft()) return;
    clear();
    onDone(order);
  };

  /** What is paid for, or may be by now, stays as it is. */
  const isLocked = async ({ orderId }: OrderDTO) => {
    const payment = await tellPayment(orderId);
    if (payment === 'bought') {
      clear();
      onBought();
    }
    return payment !== undefined;
  };

  return useSteps(async () => {
    const held = cartOrderOf(getState(), offer);
    if (held && orderPayment(held.orderId) && (await isLocked(held))) return;
    const onFailed = async (error: RequestError) => {
      if (error.isFinal) sent.current = [];
      if (held && (await isLocked(held))) return;
      if (sent.current.length > 0 && (await lookUp().catch(() => false))) finish(cartOrderOf(getState(), offer));
      else tellFailure(error);
    };
    await change().then(finish, onFailed);
  });
}
