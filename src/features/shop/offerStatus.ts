import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import type { RootState } from '#/core/rootState';
import type { TextKey } from '#/i18n';
import type { AddedOffer } from './actions';
import type { ProductOfferDTO } from './types';

type ShopState = Pick<RootState, 'productOffer' | 'productOrder'>;
type Sale = 'ahead' | 'open' | 'ended';

/** A missing date leaves its side of the sale open. */
export function saleOf({ productSalesFromDate, productSalesToDate }: Partial<ProductOfferDTO>): Sale {
  if (getDateDiffFromNow(productSalesToDate) < 0) return 'ended';
  return getDateDiffFromNow(productSalesFromDate) > 0 ? 'ahead' : 'open';
}

/**
 * Whether the student may choose more of an offer, or less, and why not. What is chosen is a change to what the
 * seller's cart order holds; "prev" is what held before anything was chosen, "now" what the choice has brought about.
 */
export interface OfferStatus {
  sale: Sale;
  productSalesOpen: boolean;
  hasRequiredProducts: boolean;
  hasRequiredMemberships: boolean;
  maxProductsReachedPrev: boolean;
  maxProductsReachedNow: boolean;
  productsEmptyPrev: boolean;
  productsEmptyNow: boolean;
  quantityInOrder: number;
  quantitySelected: number;
  totalProductsSelected: number;
  totalProductsLeft: number;
  addIsDisabled: boolean;
  subtractIsDisabled: boolean;
  isUnlocked: boolean;
  /** Nothing can be chosen before a code was given. */
  isLocked: boolean;
  /** It can't be had at all, whatever is chosen. */
  isUnavailable: boolean;
  /** The one thing to say about it; nothing while more can be chosen. */
  reason?: TextKey;
}

interface Question {
  state: ShopState;
  productOfferId: number;
  /** For components, which are drawn anew when the sale opens or closes. */
  sale?: Sale;
}

const UNKNOWN: Partial<ProductOfferDTO> = {};

/** What the student is about to buy from an offer's seller. */
export const cartOrderOf = ({ productOrder }: ShopState, offer: Partial<ProductOfferDTO>) =>
  productOrder.cartOrderIds
    .flatMap((id) => productOrder.items[id] ?? [])
    .find(({ entityType, entityId }) => entityType === offer.entityType && entityId === offer.entityId);

export function checkProductOfferStatus({ state, productOfferId, sale: knownSale }: Question): OfferStatus {
  const { productOffer } = state;
  const offer = productOffer.items[productOfferId] ?? UNKNOWN;
  const selection = productOffer.selection[productOfferId];
  const order = cartOrderOf(state, offer);
  const inOrder = (id: number) =>
    order?.orderItems?.find((item) => item.productOffer?.productOfferId === id)?.quantity ?? 0;
  // Another device may have taken out what was to be taken out here.
  const chosen = (id: number) => Math.max(0, inOrder(id) + (productOffer.selection[id]?.quantitySelected ?? 0));
  const total = chosen(productOfferId);

  const sale = knownSale ?? saleOf(offer);
  const productSalesOpen = sale === 'open';
  const hasRequiredProducts =
    offer.loggedInUserHasRequiredProducts === true ||
    // All that it required has been taken off sale.
    offer.requiredProductOffers?.length === 0 ||
    (offer.requiredProductOffers ?? []).some((required) => chosen(required.productOfferId) > 0);
  const hasRequiredMemberships = offer.loggedInUserHasRequiredMembership === true;

  const isCounted = offer.productSalesType === 'FIXED' || offer.productSalesType === 'FLOATING';
  // What is reserved for the student is no longer among those left, but they may still have it.
  const reserved = order?.orderStatus === 'ACCEPTED' ? inOrder(productOfferId) : 0;
  const stock = ((isCounted ? offer.numberOfProductsLeft : undefined) ?? Number.POSITIVE_INFINITY) + reserved;
  const productsEmptyPrev = stock <= 0;
  const productsEmptyNow = stock <= total;
  const isLimited = (offer.maxProductsPerUser ?? null) !== null;
  const allowance = (isLimited ? offer.loggedInUserProductsLeft : undefined) ?? Number.POSITIVE_INFINITY;
  const maxProductsReachedPrev = allowance <= 0;
  const maxProductsReachedNow = allowance <= total;

  const isUnlocked =
    (!offer.hasProductCode && !offer.hasQrCode) ||
    (offer.hasProductCode === true && Boolean(selection?.productCode)) ||
    (offer.hasQrCode === true && Boolean(selection?.qrCode)) ||
    inOrder(productOfferId) > 0;
  const isLocked = !isUnlocked && !productsEmptyPrev;

  const lacksProducts = offer.hasRequiredProductOffers === true && !hasRequiredProducts;
  const lacksMemberships = offer.hasOnlyForMembershipOffers === true && !hasRequiredMemberships;
  const blocks = [!productSalesOpen, lacksProducts, lacksMemberships, maxProductsReachedPrev, productsEmptyPrev];
  const numberOfBlocks = blocks.filter(Boolean).length;
  const reasons: [boolean, TextKey][] = [
    [isLocked, 'zelProduct.isLocked'],
    [numberOfBlocks > 1, 'zelProduct.productNotAvailable'],
    [sale === 'ended', 'zelProduct.productSalesEnded'],
    [sale === 'ahead', 'zelProduct.productSalesNotStarted'],
    [lacksProducts, 'zelProduct.missingRequiredProductOffers'],
    [lacksMemberships, 'zelProduct.missingRequiredMemberships'],
    [maxProductsReachedPrev, 'zelProduct.maxProductsReachedPrev'],
    [productsEmptyPrev, 'zelProduct.soldOutPrev'],
    [maxProductsReachedNow, 'zelProduct.maxProductsReachedNow'],
    [productsEmptyNow, 'zelProduct.soldOutNow'],
  ];

  return {
    sale,
    productSalesOpen,
    hasRequiredProducts,
    hasRequiredMemberships,
    maxProductsReachedPrev,
    maxProductsReachedNow,
    productsEmptyPrev,
    productsEmptyNow,
    quantityInOrder: inOrder(productOfferId),
    quantitySelected: selection?.quantitySelected ?? 0,
    totalProductsSelected: total,
    totalProductsLeft: Math.max(0, stock - total),
    addIsDisabled:
      !productSalesOpen || !hasRequiredProducts || !hasRequiredMemberships || maxProductsReachedNow || productsEmptyNow,
    subtractIsDisabled: total <= 0,
    isUnlocked,
    isLocked,
    isUnavailable: numberOfBlocks > 0,
    reason: reasons.find(([holds]) => holds)?.[1],
  };
}

/** What the cart is to hold of every offer whose number was changed. */
export const changedOffers = (state: ShopState): AddedOffer[] =>
  Object.values(state.productOffer.selection).flatMap(({ productOfferId, qrCode, productCode }) => {
    const { quantityInOrder, totalProductsSelected: quantity } = checkProductOfferStatus({ state, productOfferId });
    return quantity === quantityInOrder ? [] : [{ productOffer: { productOfferId }, quantity, qrCode, productCode }];
  });
