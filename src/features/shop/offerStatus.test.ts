/*
 * Checks what can be done with an offer in a given state of the shop, and what the cart is told of
 * changes. Each row of the table names an offer's fields, what is in the cart or chosen, and a
 * short expected text. `shop` builds the state from these, `checkProductOfferStatus` judges it,
 * and `shown` turns the verdict into text to compare.
 */
import { changedOffers, checkProductOfferStatus, type OfferStatus } from './offerStatus';
import type { OfferSelection, StoredOffer } from './types';

type Offer = Partial<StoredOffer>;

// The clock stands still, so dates a second away from now give the same result on every run.
beforeEach(() => {
  // 12:00 in Stockholm.
  jest.useFakeTimers({ now: new Date('2026-03-10T11:00:00Z') });
});
afterEach(() => jest.useRealTimers());

/**
 * These carry no zone and lie a second before and after the fixed time, so the cases hold only
 * when they are read as Stockholm time.
 */
const PAST = '2026-03-10 11:59:59';
const AHEAD = '2026-03-10 12:00:01';
const seller = { entityType: 'ZEL_EVENT', entityId: 2 };
/**
 * An offer with nothing in the way; each case overrides only the fields it is about.
 */
const open = {
  ...seller,
  productSalesType: 'UNLIMITED' as const,
  loggedInUserHasRequiredProducts: true,
  loggedInUserHasRequiredMembership: true,
};
/**
 * The number left matters only with 'FIXED'; one case below sets it to 0 on an 'UNLIMITED' offer,
 * which can still be added.
 */
const stock = (numberOfProductsLeft: number): Offer => ({ productSalesType: 'FIXED', numberOfProductsLeft });
/**
 * Offer 8 is the one that `ticket` puts in the cart or selects.
 */
const needsTicket: Offer = {
  hasRequiredProductOffers: true,
  loggedInUserHasRequiredProducts: false,
  requiredProductOffers: [{ productOfferId: 8 }],
};
const forMembers: Offer = { hasOnlyForMembershipOffers: true, loggedInUserHasRequiredMembership: false };

interface Chosen {
  inCart?: number;
  /** The cart is reserved. */
  isReserved?: boolean;
  /**
   * A change on top of the cart, negative when something is taken out: 2 in the cart and -2 here
   * make 0.
   */
  selected?: number;
  codes?: Partial<OfferSelection>;
  /** Of offer 8, which others may require. */
  ticket?: { inCart?: number; selected?: number; entityId?: number };
}

/** The cart holds an order of each seller; the offer in question has the number 9. */
function shop(offer: Offer, { inCart = 0, isReserved, selected = 0, codes, ticket = {} }: Chosen = {}) {
  // A quantity of 0 gives no line at all, as an empty array to spread.
  const line = (orderItemId: number, productOfferId: number, quantity: number) =>
    quantity ? [{ orderItemId, quantity, productOffer: { productOfferId } }] : [];
  const tickets = line(2, 8, ticket.inCart ?? 0);
  // Giving `entityId` moves the tickets to order 1, whose seller is fixed as 3. Otherwise they lie
  // in order 2, which has the same seller as offer 9.
  const isElsewhere = ticket.entityId !== undefined;
  return {
    productOffer: {
      items: { 9: { productOfferId: 9, ...open, ...offer } },
      recommendations: [],
      selection: {
        8: { productOfferId: 8, quantitySelected: ticket.selected },
        9: { productOfferId: 9, quantitySelected: selected, ...codes },
      },
    },
    productOrder: {
      items: {
        1: { orderId: 1, ...seller, entityId: 3, orderItems: isElsewhere ? tickets : [] },
        2: {
          orderId: 2,
          ...seller,
          orderStatus: isReserved ? ('ACCEPTED' as const) : undefined,
          orderItems: [...line(1, 9, inCart), ...(isElsewhere ? [] : tickets)],
        },
      },
      cartOrderIds: [1, 2],
      paidOrderIds: [],
      ticketAnswers: [],
    },
  };
}

/** What a person can do with the offer, and what it says. */
function shown({ isLocked, totalProductsSelected, addIsDisabled, subtractIsDisabled, reason }: OfferStatus) {
  // A sign appears only if its button can be pressed: '-3+' allows both, '0+' only adding, '-3'
  // only taking away.
  const stepper = `${subtractIsDisabled ? '' : '-'}${totalProductsSelected}${addIsDisabled ? '' : '+'}`;
  // A locked offer shows 'unlock' in place of the number; an absent reason is filtered out, so no
  // space trails.
  return [isLocked ? 'unlock' : stepper, reason?.replace('zelProduct.', '')].filter(Boolean).join(' ');
}

// Reasons ending in Now go with a total above 0, those ending in Prev with 0. Stock of 3 with 1 in
// the cart and 2 chosen is used up. A reserved cart has already taken its 2 from the stock, so
// giving one back leaves 1 that can be added again, even at stock 0. Two different obstacles give
// the general `productNotAvailable`. A lock gives way to the sold-out reason, and does not apply
// to what the cart already holds.
test.each<[string, Offer, Chosen, string]>([
  ['nothing in the way', {}, {}, '0+'],
  ['some in the cart and more chosen', {}, { inCart: 1, selected: 2 }, '-3+'],
  ['all taken out of the cart', {}, { inCart: 2, selected: -2 }, '0+'],
  ['a sale that begins in a second', { productSalesFromDate: AHEAD }, {}, '0 productSalesNotStarted'],
  ['a sale that ended a second ago', { productSalesToDate: PAST }, { inCart: 1 }, '-1 productSalesEnded'],
  ['a sale that runs', { productSalesFromDate: PAST, productSalesToDate: AHEAD }, {}, '0+'],
  [
    'a sale that ends before it begins',
    { productSalesFromDate: AHEAD, productSalesToDate: PAST },
    {},
    '0 productSalesEnded',
  ],
  ['the last of the stock chosen', stock(3), { inCart: 1, selected: 2 }, '-3 soldOutNow'],
  ['less left than the cart holds', stock(1), { inCart: 2 }, '-2 soldOutNow'],
  ['no stock', stock(0), {}, '0 soldOutPrev'],
  ['the last of the stock reserved', stock(0), { inCart: 2, isReserved: true }, '-2 soldOutNow'],
  ['one of them given back', stock(0), { inCart: 2, isReserved: true, selected: -1 }, '-1+'],
  ['stock that nobody counts', { ...stock(0), productSalesType: 'UNLIMITED' }, {}, '0+'],
  [
    'all that a student may have',
    { maxProductsPerUser: 4, loggedInUserProductsLeft: 2 },
    { inCart: 2 },
    '-2 maxProductsReachedNow',
  ],
  ['all of them bought before', { maxProductsPerUser: 4, loggedInUserProductsLeft: 0 }, {}, '0 maxProductsReachedPrev'],
  ['no limit for a student', { loggedInUserProductsLeft: 0 }, {}, '0+'],
  ['a ticket required', needsTicket, {}, '0 missingRequiredProductOffers'],
  ['the required ticket chosen', needsTicket, { ticket: { selected: 1 } }, '0+'],
  [
    'the required ticket taken out',
    needsTicket,
    { ticket: { inCart: 1, selected: -1 } },
    '0 missingRequiredProductOffers',
  ],
  [
    'the required ticket bought of somebody else',
    needsTicket,
    { ticket: { inCart: 1, entityId: 3 } },
    '0 missingRequiredProductOffers',
  ],
  ['a membership required', forMembers, {}, '0 missingRequiredMemberships'],
  ['two things in the way', { ...forMembers, productSalesToDate: PAST }, {}, '0 productNotAvailable'],
  ['a code to type', { hasProductCode: true }, {}, 'unlock isLocked'],
  ['the code typed', { hasProductCode: true }, { codes: { productCode: 'BAL1' } }, '0+'],
  ['either of two codes given', { hasProductCode: true, hasQrCode: true }, { codes: { qrCode: 'x' } }, '0+'],
  ['a lock on what the cart holds', { hasQrCode: true }, { inCart: 1 }, '-1+'],
  ['a lock on what is sold out', { hasQrCode: true, ...stock(0) }, {}, '0 soldOutPrev'],
])('%s', (_, offer, chosen, expected) => {
  expect(shown(checkProductOfferStatus({ state: shop(offer, chosen), productOfferId: 9 }))).toBe(expected);
});

test('the cart is told the new number of what was changed', () => {
  // The quantity is the new total, 1 + 2 = 3, and not the change; the code goes with it.
  expect(changedOffers(shop({}, { inCart: 1, selected: 2, codes: { productCode: 'BAL1' } }))).toEqual([
    { productOffer: { productOfferId: 9 }, quantity: 3, productCode: 'BAL1' },
  ]);
  // Something taken out entirely is still listed, with 0, or the cart would not learn of its
  // removal.
  expect(changedOffers(shop({}, { inCart: 2, selected: -2 }))).toMatchObject([{ quantity: 0 }]);
  // What lies in the cart unchanged is left out.
  expect(changedOffers(shop({}, { inCart: 2 }))).toEqual([]);
});
