import { weakMapMemoize } from '@reduxjs/toolkit';
import type { RootState } from '#/core/rootState';
import { isPaid } from '../orders/productOrderSlice';
import type { StoredOrder, UserProductDTO } from '../types';

const heldIn = weakMapMemoize((orders: Record<string, StoredOrder>, ownId: number | undefined): UserProductDTO[] =>
  Object.values(orders)
    .filter(isPaid)
    .flatMap(({ orderId, entityObject, orderItems = [] }) =>
      orderItems.flatMap(({ orderItemId, productOffer, userProducts = [] }) =>
        userProducts
          .filter(({ student }) => student?.studentId === ownId)
          .map((product) => ({
            ...product,
            productOffer,
            order: { orderId, entityObject },
            orderItem: { orderItemId },
          })),
      ),
    ),
);

/**
 * The student's tickets and products in the orders that are known, whoever has bought them, as the service would list
 * them. At the door the connection may be lost or hang, and the code has to be found all the same.
 */
export const selectHeldProducts = ({ productOrder, user }: RootState) =>
  heldIn(productOrder.items, user.current.studentId);

export const isForEvent =
  (zelEventId: number) =>
  ({ order }: UserProductDTO) =>
    order?.entityObject?.zelEventId === zelEventId;

const withThose = weakMapMemoize((held: UserProductDTO[], items: RootState['productItem']['items']) => ({
  ...Object.fromEntries(held.map((product) => [product.userProductId, product])),
  ...items,
}));

/** Everything bought that is known, by its number. */
export const selectUserProducts = (state: RootState) => withThose(selectHeldProducts(state), state.productItem.items);

export const typeOf = (product: UserProductDTO | undefined) => product?.productOffer?.productBase?.productType;
