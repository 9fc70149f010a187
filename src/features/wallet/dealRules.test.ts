import type { ProductOfferDTO } from '#/features/shop/types';
import { canBuyDeal } from './dealRules';

test.each<[string, Partial<ProductOfferDTO>, boolean]>([
  ['no limit at all', { productSalesType: 'UNLIMITED' }, true],
  [
    'one left for the student',
    { productSalesType: 'UNLIMITED', maxProductsPerUser: 2, loggedInUserProductsLeft: 1 },
    true,
  ],
  [
    'none left for the student',
    { productSalesType: 'UNLIMITED', maxProductsPerUser: 2, loggedInUserProductsLeft: 0 },
    false,
  ],
  ['a limit of none', { productSalesType: 'UNLIMITED', maxProductsPerUser: 0 }, false],
  ['stock', { productSalesType: 'FIXED', numberOfProductsLeft: 1 }, true],
  ['no stock', { productSalesType: 'FIXED', numberOfProductsLeft: 0 }, false],
  ['a kind of sale that this app does not know', {}, false],
])('a deal with %s', (_, deal, expected) => {
  expect(canBuyDeal({ productOfferId: 1, ...deal })).toBe(expected);
});
