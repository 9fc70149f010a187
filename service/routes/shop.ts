/*
 * Lists offers and product groups, and finds the offers that go with one offer or with an earlier
 * order. Handlers pick from world.shop, ask it whether the seller or shelf is open to the student
 * where that is checked, and turn the result into views for that student. Where page gets a third
 * argument, it is the function that makes the view of an entry.
 */
import { forbidden } from '../errors';
import { type Asking, findById, page } from '../http';
import type { Router } from '../router';
import { groupView, offerView } from '../views/shop';

/** What is for sale. */
export function shopRoutes({ get }: Router) {
  get('/api/product/offer/recommendations', ({ world, student, query }) =>
    page(
      world.shop.offers.filter((offer) => world.shop.isDeal(offer)),
      query,
      (offer) => offerView(world, student, offer),
    ),
  );
  get('/api/product/offer/search', ({ world, student, query }) => {
    const seller = { entityType: query.entityType ?? '', entityId: Number(query.entityId) };
    // A seller closed to the student gives an empty page here, while asking for one of its offers
    // by id is forbidden.
    const offers = world.shop.isOpenTo(student.id, seller) ? world.shop.offersOf(seller, query.productType) : [];
    return page(offers, query, (offer) => offerView(world, student, offer));
  });
  get('/api/product/offer/productGroup/:id', ({ world, student, params, query }) => {
    const shelf = Number(params.id);
    if (!world.shop.isShelfOpen(student.id, shelf)) throw forbidden();
    const offers = world.shop.offers.filter(({ groupId }) => groupId === shelf);
    return page(offers, query, (offer) => offerView(world, student, offer));
  });
  // The digits in the pattern keep words such as 'search' from being read as an id. The offer
  // itself is passed to isOpenTo, in the place where the search passes its seller.
  get('/api/product/offer/:id(^\\d+$)', ({ world, student, params }) => {
    const offer = findById(world.shop.offers, params.id);
    if (!world.shop.isOpenTo(student.id, offer)) throw forbidden();
    return offerView(world, student, offer);
  });
  /** What can be had only with these goes well with them. */
  const relatedTo = ({ world, student }: Asking, offerIds: number[]) =>
    world.shop.offers
      .filter(({ requiredOfferIds }) => requiredOfferIds.some((required) => offerIds.includes(required)))
      .map((offer) => offerView(world, student, offer));
  // One required offer is enough for a match: if offer 9 requires 2 or 5, asking about 5 brings up
  // 9.
  get('/api/order/offer/:id/getRelatedProducts', (call) => relatedTo(call, [Number(call.params.id)]));
  get('/api/order/:id(^\\d+$)/getRelatedProducts', (call) => {
    // Narrowed to the student's own orders before the lookup, so the id of somebody else's order
    // is treated like one that does not exist.
    const orders = call.world.orders.all.filter(({ studentId }) => studentId === call.student.id);
    const { lines } = findById(orders, call.params.id);
    // The search runs over the shop's offers, not the lines, so an offer that goes with two lines
    // of the order still comes up once.
    return relatedTo(
      call,
      lines.map(({ offerId }) => offerId),
    );
  });
  // Both halves of the seller must match. A missing entityId becomes NaN and finds no group.
  get('/api/product/group', ({ world, student, query }) =>
    page(
      world.shop.groups.filter(
        ({ entityType, entityId }) => entityType === query.entityType && entityId === Number(query.entityId),
      ),
      query,
      (group) => groupView(world, student, group),
    ),
  );
}
