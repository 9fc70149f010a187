import * as v from 'valibot';
import { pickerDate, pickerText } from '#/core/dateTimeUtils';
import type { ProductBaseDTO, ProductOfferDTO } from '#/features/shop/types';
import type { Translate } from '#/i18n';
import { bannerFields, bannerRules, getBanner } from '../banner';
import { countOf, isCount } from '../count';
import { formatMemberAccess, getMemberAccess, memberAccessFields, memberAccessRule } from '../memberAccess';
import { priceOf, priceRules } from '../price';
import { type FormOf, rule } from '../rule';
import { namedFields } from './productGroupForm';
import { storedTextPicture } from './textPicture';

const date = v.nullable(v.date());

/** Numbers are held as they are typed. What a switch hides is kept, and not sent. */
const offerFields = (t: Translate) => ({
  ...namedFields(t),
  ...bannerFields,
  ...memberAccessFields,
  description: v.string(),
  productIsFree: v.boolean(),
  price: v.string(),
  /** The club can use it for later offers. */
  productPortfolio: v.boolean(),
  limitedNumberOfProducts: v.boolean(),
  numberOfProducts: v.string(),
  limitedMaxProductsPerUser: v.boolean(),
  maxProductsPerUser: v.string(),
  hasSalesPeriod: v.boolean(),
  productSalesFromDate: date,
  productSalesToDate: date,
  shareAble: v.boolean(),
  hasTicketRequirement: v.boolean(),
  requiredProductOffers: v.array(v.number()),
  hasProductCode: v.boolean(),
  productCode: v.string(),
});

export type ProductOfferForm = FormOf<ReturnType<typeof offerFields>>;

type StoredProduct = Partial<ProductOfferDTO>;

/** What is taken over from something that was sold before. */
export const getProductBaseValues = (base: Partial<ProductBaseDTO> = {}) => ({
  logoInput: storedTextPicture(base.image),
  description: base.description ?? '',
  productCategory: base.productCategory ? [base.productCategory] : [],
});

/** Without a record the form is for something new. */
export function getProductOfferDefaultValues({
  productOffer: offer,
}: {
  productOffer?: StoredProduct;
} = {}): ProductOfferForm {
  const { productSalesFromDate: from, productSalesToDate: to } = offer ?? {};
  return {
    ...getProductBaseValues(offer?.productBase),
    ...getBanner(offer),
    ...getMemberAccess(offer),
    label: offer?.label ?? '',
    productIsFree: !offer?.price,
    price: offer ? String(offer.price ?? 0) : '',
    productPortfolio: offer?.productBase?.productPortfolio ?? false,
    limitedNumberOfProducts: offer !== undefined && offer.productSalesType !== 'UNLIMITED',
    numberOfProducts: String(offer?.numberOfProducts || ''),
    limitedMaxProductsPerUser: Boolean(offer?.maxProductsPerUser),
    maxProductsPerUser: String(offer?.maxProductsPerUser || ''),
    hasSalesPeriod: Boolean(from || to),
    productSalesFromDate: from ? pickerDate(from) : null,
    productSalesToDate: to ? pickerDate(to) : null,
    shareAble: offer?.shareAble ?? false,
    hasTicketRequirement: offer?.hasRequiredProductOffers ?? false,
    requiredProductOffers: (offer?.requiredProductOffers ?? []).map(({ productOfferId }) => productOfferId),
    hasProductCode: offer?.hasProductCode ?? false,
    productCode: offer?.productCode ?? '',
  };
}

const CODE_LENGTH = 4;

/** `minNumberOfAllowedProducts` have been sold already; something new has no such limit. */
export function getProductOfferValidationSchema(t: Translate, minNumberOfAllowedProducts = 0) {
  const notANumber = t('general.inputError.mustBeNumber');
  const on = rule<ProductOfferForm>;
  return v.pipe(
    v.object(offerFields(t)),
    ...priceRules<ProductOfferForm>(t, 'price', ({ productIsFree, price }) => (productIsFree ? null : price)),
    ...bannerRules<ProductOfferForm>(t),
    on(
      'numberOfProducts',
      ({ limitedNumberOfProducts, numberOfProducts }) => !limitedNumberOfProducts || isCount(numberOfProducts),
      notANumber,
    ),
    on(
      'numberOfProducts',
      ({ limitedNumberOfProducts, numberOfProducts }) =>
        !limitedNumberOfProducts || countOf(numberOfProducts) >= minNumberOfAllowedProducts,
      t('zelProduct.minSoldProductsError', { count: minNumberOfAllowedProducts }),
    ),
    on(
      'maxProductsPerUser',
      ({ limitedMaxProductsPerUser, maxProductsPerUser }) => !limitedMaxProductsPerUser || isCount(maxProductsPerUser),
      notANumber,
    ),
    on(
      'maxProductsPerUser',
      ({ limitedMaxProductsPerUser, maxProductsPerUser }) =>
        !limitedMaxProductsPerUser || countOf(maxProductsPerUser) >= 1,
      t('general.inputError.minimumNumber', { count: 1 }),
    ),
    on(
      'maxProductsPerUser',
      ({ limitedMaxProductsPerUser, maxProductsPerUser, limitedNumberOfProducts, numberOfProducts: total }) =>
        !limitedMaxProductsPerUser ||
        !limitedNumberOfProducts ||
        !isCount(total) ||
        countOf(maxProductsPerUser) <= countOf(total),
      t('zelProduct.maxProductsBiggerThanTotalError'),
    ),
    // A period without either end is none.
    on('productSalesFromDate', ({ hasSalesPeriod, productSalesFromDate: from, productSalesToDate: to }) =>
      Boolean(!hasSalesPeriod || from || to),
    ),
    on(
      'productSalesToDate',
      ({ hasSalesPeriod, productSalesFromDate: from, productSalesToDate: to }) =>
        !hasSalesPeriod || !from || !to || pickerText(from) <= pickerText(to),
      t('general.inputError.endDateMustBeAfterStart'),
    ),
    memberAccessRule<ProductOfferForm>(t),
    on(
      'requiredProductOffers',
      ({ hasTicketRequirement, requiredProductOffers }) => !hasTicketRequirement || requiredProductOffers.length > 0,
    ),
    // A buyer has exactly so many cells to fill.
    on(
      'productCode',
      ({ hasProductCode, productCode }) => !hasProductCode || productCode.length === CODE_LENGTH,
      t('zelProduct.codeTooShort', { count: CODE_LENGTH }),
    ),
  );
}

interface Filled {
  values: ProductOfferForm;
  /** What is changed: dates that were left alone go back as they came. */
  productOffer?: StoredProduct;
  /** The club that owns something new. */
  parentEntityId?: number;
}

export function formatProductOfferValues({ values, productOffer, parentEntityId }: Filled) {
  const { base64, imageId } = values.logoInput;
  const dateOf = (field: 'productSalesFromDate' | 'productSalesToDate') =>
    (values.hasSalesPeriod && pickerText(values[field], productOffer?.[field])) || null;
  return {
    label: values.label,
    productSalesType: values.limitedNumberOfProducts ? 'FIXED' : 'UNLIMITED',
    productCode: values.hasProductCode ? values.productCode : null,
    numberOfProducts: values.limitedNumberOfProducts ? countOf(values.numberOfProducts) : null,
    maxProductsPerUser: values.limitedMaxProductsPerUser ? countOf(values.maxProductsPerUser) : null,
    price: values.productIsFree ? 0 : priceOf(values.price),
    shareAble: values.shareAble,
    productSalesFromDate: dateOf('productSalesFromDate'),
    productSalesToDate: dateOf('productSalesToDate'),
    hasCustomStripe: values.hasCustomStripe,
    stripeText: values.stripeText,
    stripeColor: values.stripeColor[0] ?? '',
    ...formatMemberAccess(values),
    requiredProductOffers: values.hasTicketRequirement
      ? values.requiredProductOffers.map((productOfferId) => ({ productOfferId }))
      : [],
    productBase: {
      ...(productOffer
        ? { productBaseId: productOffer.productBase?.productBaseId }
        : { entityId: parentEntityId, entityType: 'ZEL_CLUB' }),
      name: values.label,
      description: values.description,
      productType: 'PRODUCT',
      productPortfolio: values.productPortfolio,
      productCategory: values.productCategory[0] ?? '',
      ...(base64 ? { logoInput: base64 } : { image: { imageId } }),
    },
  };
}
