import type { ProductOfferDTO } from '#/features/shop/types';

/** Without a limit a student may have as many as there are. */
export const isLimitReached = ({ maxProductsPerUser, loggedInUserProductsLeft = 0 }: ProductOfferDTO) =>
  Boolean(maxProductsPerUser) && loggedInUserProductsLeft <= 0;

/** Whether anybody could buy the deal now; whether this student may is another question. */
export function canBuyDeal(deal: ProductOfferDTO) {
  const { maxProductsPerUser, productSalesType, numberOfProductsLeft = 0 } = deal;
  const isInStock = productSalesType === 'UNLIMITED' || (productSalesType === 'FIXED' && numberOfProductsLeft > 0);
  return isInStock && maxProductsPerUser !== 0 && !isLimitReached(deal);
}
