/*
 * Builds what the app sees of the shop: offers, groups, forms, bought units and orders. offerView
 * is the centre: order lines and owned units embed it, and editedOfferView lays organisers' fields
 * over it. accessView adds the membership rules to offers, groups and event tickets alike. Much
 * depends on the viewer, who may be a buyer, the holder of a unit or someone who runs the seller.
 * Where objects are spread into each other, later fields replace earlier ones, so the order of the
 * spreads matters.
 */
import type { CampusEvent } from '../world/events';
import { type Order, type OrderLine, reasonTexts, type Unit } from '../world/orders';
import type { Access, Offer, ProductGroup, Seller, TicketForm } from '../world/shop';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { cardView } from './cards';
import { offerView as membershipOfferView } from './memberships';
import { clubSummary, eventSummary, studentSummary } from './summaries';

const NO_LIMIT: Access = { onlyForClubIds: [], onlyForMembershipOfferIds: [] };

/** Who may buy, in the words of clubs and memberships. */
function accessView(world: World, viewer: Student, access: Access) {
  const { onlyForClubIds, onlyForMembershipOfferIds } = access;
  const offersOf = (clubId: number) =>
    world.memberships.offers
      .filter((offer) => offer.clubId === clubId)
      .map((offer) => membershipOfferView(world, offer));
  // Either list is enough to make hasOnlyForMembershipOffers true. onlyForMembershipOffers asks
  // isOpenWith about each offer together with its club, so it can hold offers that are not in the
  // id list themselves.
  return {
    hasOnlyForMembershipOffers: onlyForClubIds.length + onlyForMembershipOfferIds.length > 0,
    onlyForZelClubs: world.clubs.all
      .filter(({ id }) => onlyForClubIds.includes(id))
      .map((club) => ({ ...clubSummary(club), membershipOffers: offersOf(club.id) })),
    onlyForMembershipOffers: world.memberships.offers
      .filter(({ id: offerId, clubId }) => world.shop.isOpenWith(access, { clubId, offerId }))
      .map((offer) => membershipOfferView(world, offer)),
    loggedInUserHasRequiredMembership: world.shop.mayBuy(viewer.id, access),
  };
}

/** An event all of whose tickets are for members shows them to nobody else. */
export function ticketAccessView(world: World, viewer: Student, event: CampusEvent) {
  const offers = world.shop.ticketsOf(event);
  const onlyForClubIds = offers.flatMap((offer) => offer.onlyForClubIds);
  const onlyForMembershipOfferIds = offers.flatMap((offer) => offer.onlyForMembershipOfferIds);
  // One unrestricted ticket lifts the limit for the whole event: a ticket for club 3 beside one
  // for all gives NO_LIMIT, while tickets for clubs 3 and 5 give both ids. Without tickets this is
  // false, but the collected lists are then empty, which also means no limit.
  const isForAll = offers.some((offer) => offer.onlyForClubIds.length + offer.onlyForMembershipOfferIds.length === 0);
  return accessView(world, viewer, isForAll ? NO_LIMIT : { onlyForClubIds, onlyForMembershipOfferIds });
}

/** Whether organisers may delete something, or why not. */
const deletion = (obstacle: false | { textSe: string; textEn: string }) => ({ deleteAble: !obstacle, ...obstacle });

export function baseView(world: World, baseId: number) {
  const base = world.shop.bases.find(({ id }) => id === baseId);
  return base && { ...base, productBaseId: base.id };
}

export function offerView(world: World, viewer: Student, offer: Offer): Record<string, unknown> {
  // The fields named here are kept out of told; the ids among them come back below as views or
  // flags.
  const { id, baseId, groupId, onlyForClubIds, onlyForMembershipOfferIds, requiredOfferIds, suppliers, ...told } =
    offer;
  // An undefined number is sent as null and leaves productsLeft true, since only an exact 0 counts
  // as sold out.
  const numberOfProductsLeft = world.shop.numberLeft(offer);
  // With a limit of 4 and 1 bought, the viewer has 3 left; with 5 bought the result stops at 0.
  // Without a limit it stays undefined.
  const bought = world.orders.boughtBy(viewer.id, id);
  const form = world.shop.formOf(offer);
  // Reserved units do not count as sold here, and the count is told only to those who run the
  // seller.
  const sold = world.orders.units.filter((unit) => unit.offerId === id && unit.status !== 'RESERVED');
  // One supplier becomes zelMerchant on the offer itself, several become productOffers, and none
  // adds neither. Each of several gets a computed id: offer 12 with merchant 3 gives 1203. This
  // needs merchant ids below 100, as offer 12 with merchant 103 would give 1303, the same as offer
  // 13 with merchant 3.
  const merchants = (suppliers ?? []).map(({ id: zelMerchantId, ...merchant }) => ({
    zelMerchantId,
    ...merchant,
    image: { default: `/media/company/${zelMerchantId}.svg` },
  }));
  const termsAndConditionsUrl = `/anvandarvillkor?deal=${id}`;
  // productCode follows told and overwrites it with undefined, so that only hasProductCode tells
  // of a code. Required offers are expanded by calling this function again, so they must not
  // require each other in a circle; ids without an offer are skipped. Having bought one of the
  // required offers is enough.
  return {
    ...told,
    id,
    productOfferId: id,
    productCode: undefined,
    // The app keeps what an answer leaves out: a limit that is gone has to be told.
    numberOfProducts: offer.numberOfProducts ?? null,
    maxProductsPerUser: offer.maxProductsPerUser ?? null,
    productSalesFromDate: offer.productSalesFromDate ?? null,
    productSalesToDate: offer.productSalesToDate ?? null,
    hasProductCode: Boolean(offer.productCode),
    shareAble: offer.shareAble ?? false,
    productBase: baseView(world, baseId),
    productGroup: groupId ? { productGroupId: groupId } : undefined,
    numberOfProductsLeft: numberOfProductsLeft ?? null,
    productsLeft: numberOfProductsLeft !== 0,
    numberOfSoldProducts: world.shop.isRunBy(viewer.id, offer) ? sold.length : undefined,
    loggedInUserProductsLeft: offer.maxProductsPerUser && Math.max(0, offer.maxProductsPerUser - bought),
    hasRequiredProductOffers: requiredOfferIds.length > 0,
    requiredProductOffers: requiredOfferIds
      .flatMap((required) => world.orders.offer(required) ?? [])
      .map((required) => offerView(world, viewer, required)),
    loggedInUserHasRequiredProducts:
      requiredOfferIds.length === 0 || requiredOfferIds.some((required) => world.orders.boughtBy(viewer.id, required)),
    dynamicInfo: form ? { dynamicInfoId: form.id } : null,
    dynamicInfoId: form?.id ?? null,
    ...accessView(world, viewer, offer),
    ...(merchants.length === 1 && { zelMerchant: merchants[0], termsAndConditionsUrl }),
    ...(merchants.length > 1 && {
      productOffers: merchants.map((zelMerchant) => ({
        productOfferId: id * 100 + zelMerchant.zelMerchantId,
        label: zelMerchant.name,
        productBase: { image: { small: zelMerchant.image.default, default: zelMerchant.image.default } },
        zelMerchant,
        termsAndConditionsUrl: `${termsAndConditionsUrl}-${zelMerchant.zelMerchantId}`,
      })),
    }),
  };
}

/** The memberships that its organisers have chosen, and not those that come with a club. */
const chosenAccess = (world: World, { onlyForMembershipOfferIds }: Access) => ({
  onlyForMembershipOffers: world.memberships.offers
    .filter(({ id }) => onlyForMembershipOfferIds.includes(id))
    .map((offer) => membershipOfferView(world, offer)),
});

/** What is sold only together with this ticket is sold without one when it is gone. */
function afterDeletion(world: World, { id }: Offer) {
  // Names only offers that depend on this one alone: for offer 7, the requirements [7] count but
  // [7, 8] do not. The length check is needed because every is true for an empty list, which would
  // name all offers without requirements.
  const names = world.shop.offers
    .filter(({ requiredOfferIds }) => requiredOfferIds.length > 0 && requiredOfferIds.every((other) => other === id))
    .map(({ label }) => label)
    .join(', ');
  // Without names this returns the empty string, which adds nothing when the caller spreads it.
  return (
    names && { textSe: `Säljs sedan utan krav på biljett: ${names}.`, textEn: `Then sold without a ticket: ${names}.` }
  );
}

/** With what only organisers may know. */
export function editedOfferView(world: World, viewer: Student, offer: Offer) {
  // Units of any status count, reserved ones included, unlike in offerView. The same number is
  // sent as the lowest that the organiser may set.
  const sold = world.orders.units.filter(({ offerId }) => offerId === offer.id).length;
  const event = offer.entityType === 'ZEL_EVENT' ? world.events.find(offer.entityId) : undefined;
  // chosenAccess and productCode must follow offerView, because they replace its wider list of
  // memberships and its hidden code. In deleteInformation, deletion comes last: once something is
  // sold its texts replace the note from afterDeletion, and with nothing sold that note stays
  // beside a true deleteAble.
  return {
    ...offerView(world, viewer, offer),
    ...chosenAccess(world, offer),
    productCode: offer.productCode ?? null,
    numberOfSoldProducts: sold,
    minNumberOfAllowedProducts: sold,
    maxNumberOfAllowedProducts: event && seatsLeft(world, event.id, offer.id),
    deleteInformation: {
      ...afterDeletion(world, offer),
      ...deletion(
        sold > 0 && { textSe: 'Det finns redan någon som har köpt.', textEn: 'Somebody has bought it already.' },
      ),
    },
  };
}

/** How many tickets an event has room for beside those of other kinds. */
export function seatsLeft(world: World, eventId: number, offerId?: number) {
  const event = world.events.find(eventId);
  // With 100 tickets in total and 70 taken by other kinds, 30 are left; 120 taken gives 0 instead
  // of a negative number, and so does an unknown event.
  return event ? Math.max(0, event.totalNumberOfTickets - world.shop.seatsTaken(event, offerId)) : 0;
}

export function groupView(world: World, viewer: Student, group: ProductGroup) {
  const { onlyForClubIds, onlyForMembershipOfferIds, ...told } = group;
  // One offer that points to the group is enough to refuse its deletion.
  const offers = world.shop.offers.filter(({ groupId }) => groupId === group.id);
  return {
    ...told,
    productGroupId: group.id,
    ...accessView(world, viewer, group),
    deleteInformation: deletion(
      offers.length > 0 && { textSe: 'Ta bort produkterna först.', textEn: 'Delete its products first.' },
    ),
  };
}

/** Whoever may not see the group learns from it which memberships open it. */
export const editedGroupView = (world: World, viewer: Student, group: ProductGroup) => ({
  ...groupView(world, viewer, group),
  ...(world.shop.isRunBy(viewer.id, group) && chosenAccess(world, group)),
});

export const formView = ({ id, description, questions }: TicketForm) => ({
  id,
  dynamicInfoId: id,
  description,
  questions,
});

function sellerView(world: World, { entityType, entityId }: Seller) {
  // A seller of another type, or one that is not found, gives undefined.
  const club = entityType === 'ZEL_CLUB' ? world.clubs.find(entityId) : undefined;
  const event = entityType === 'ZEL_EVENT' ? world.events.find(entityId) : undefined;
  return (club && clubSummary(club)) ?? (event && eventSummary(world, event));
}

/** Where the money of an order goes. */
function accountOf(world: World, { entityType, entityId }: Seller) {
  // An event is paid through its club. If no club is found, for instance because the event has
  // none, the fallback account below is used.
  const clubId = entityType === 'ZEL_CLUB' ? entityId : world.events.find(entityId)?.clubId;
  return world.clubs.find(clubId)?.seller ?? { stripeAccountId: 'acct_company' };
}

function unitView(world: World, viewer: Student, unit: Unit) {
  const isHolder = unit.studentId === viewer.id;
  // When the offer is not found, nobody but the holder gets the identifier.
  const offer = world.orders.offer(unit.offerId);
  return {
    id: unit.id,
    userProductId: unit.id,
    userProductStatus: unit.status,
    // Whoever sees the code can use the ticket.
    identifier: isHolder || (offer && world.shop.isRunBy(viewer.id, offer)) ? unit.identifier : undefined,
    usedDate: unit.usedDate,
    price: unit.price,
    student: studentSummary(world, viewer, unit.studentId),
    studentDynamicInfo: unit.answersId ? { studentDynamicInfoId: unit.answersId } : undefined,
  };
}

/** On its own, with what it is and where it was bought. */
export function ownedView(world: World, viewer: Student, unit: Unit) {
  // The order is cut down to its id and seller; going through orderView would embed this unit once
  // more by way of its line.
  const offer = world.orders.offer(unit.offerId);
  return {
    ...unitView(world, viewer, unit),
    productOffer: offer && offerView(world, viewer, offer),
    order: { orderId: unit.orderId, entityObject: offer && sellerView(world, offer) },
    orderItem: { orderItemId: unit.lineId },
  };
}

function lineView(world: World, viewer: Student, line: OrderLine) {
  const offer = world.orders.offer(line.offerId);
  // A line is shown as declined only when there are texts for its reason; otherwise status and
  // texts stay undefined.
  const reason = reasonTexts(line.declined);
  // The price of one piece: a line of 3 at 50 has a unitPrice of 50 and an orderItemPrice of 150.
  const price = world.orders.priceOf(line);
  return {
    id: line.id,
    orderItemId: line.id,
    productOffer: offer && offerView(world, viewer, offer),
    quantity: line.quantity,
    unitPrice: price,
    orderItemPrice: price * line.quantity,
    orderItemStatus: reason ? 'DECLINED' : undefined,
    orderItemDeclinedCodeTextSv: reason?.sv,
    orderItemDeclinedCodeTextEn: reason?.en,
    userProducts: world.orders.units
      .filter(({ lineId }) => lineId === line.id)
      .map((unit) => unitView(world, viewer, unit)),
  };
}

export function orderView(world: World, viewer: Student, order: Order) {
  const reason = reasonTexts(order.reason);
  // A deal is marked as using the saved card and carries no seller account; other orders get the
  // account of their seller.
  const isDeal = world.orders.isDeal(order);
  const card = world.cards.all.find(({ id }) => id === order.cardId);
  const orderAmount = world.orders.amountOf(order);
  return {
    id: order.id,
    orderId: order.id,
    entityType: order.entityType,
    entityId: order.entityId,
    entityObject: sellerView(world, order),
    orderStatus: order.status,
    orderStatusTextSv: reason?.sv,
    orderStatusTextEn: reason?.en,
    orderItems: order.lines.map((line) => lineView(world, viewer, line)),
    orderAmount,
    expireDate: order.expireDate,
    orderPaidDate: order.paidDate,
    hasDynamicInfo: world.orders.offersIn(order).some((offer) => world.shop.formOf(offer)),
    hasPayment: orderAmount > 0,
    ...(isDeal ? {} : accountOf(world, order)),
    useSavedCard: isDeal,
    savedCard: card && cardView(card),
    recipientEmail: order.recipientEmail,
    subscription: order.subscriptionId ? { subscriptionId: order.subscriptionId } : undefined,
  };
}
