import type { SavedCardDTO } from '#/features/wallet/types';
import type { OrderDTO } from '../types';

/** Of an order, or of a month of a subscription. */
interface Bill extends Pick<Partial<OrderDTO>, 'orderAmount' | 'orderItems' | 'hasDynamicInfo'> {
  price?: number;
  savedCard?: SavedCardDTO | null;
}

/** By which it shows that another device has changed an order. */
export const contentsOf = ({ orderItems = [] }: Bill) =>
  orderItems
    .map(({ productOffer, quantity }) => `${quantity} ${productOffer?.productOfferId}`)
    .sort()
    .join();

/** About which the buyer has answered what is asked. Lists of orders lack them. */
const ticketsOf = ({ hasDynamicInfo, orderItems = [] }: Bill) =>
  hasDynamicInfo
    ? orderItems.flatMap(({ userProducts = [] }) => userProducts.map(({ userProductId }) => userProductId)).join()
    : '';

const totalOf = ({ orderAmount, price, savedCard }: Bill) => `${orderAmount ?? price} ${savedCard?.savedCardId}`;

/**
 * Nobody pays but what is on the screen, and with the card there: another phone, or the seller, may have changed it
 * since.
 */
export const isSameBill = (seen: Bill, now: Bill) =>
  totalOf(seen) === totalOf(now) &&
  contentsOf(seen) === contentsOf(now) &&
  (!ticketsOf(seen) || ticketsOf(seen) === ticketsOf(now));
