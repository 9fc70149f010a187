/*
 * Lets those who run a club or an event sell things: it creates, changes and deletes offers, puts
 * them on shelves called groups, and searches the product bases behind them. A valibot schema
 * describes the body of each post, and the handler resolves the seller through checkSeller,
 * directly or by way of ownOffer and ownGroup, before it changes the world. Creating and updating
 * an offer share termsIn for the terms, checkSeats for ticket numbers and saveBase for the base.
 * These helpers can throw, so the checks come before anything is pushed or assigned.
 */
import * as v from 'valibot';
import { badRequest, conflict, forbidden } from '../errors';
import { type Asking, findById, page } from '../http';
import type { Router } from '../router';
import { filledText, id, text } from '../schemas';
import { baseView, editedGroupView, editedOfferView, offerView, seatsLeft } from '../views/shop';
import { isFound } from '../world/isFound';
import type { Offer, ProductBase, Seller } from '../world/shop';

const seller = { entityType: v.picklist(['ZEL_CLUB', 'ZEL_EVENT']), entityId: id };
/**
 * The empty string is let through because the handlers treat it as no choice: saveBase then keeps
 * the known category, while a group ends up without one.
 */
const category = v.nullish(v.picklist(['FOOD', 'DRINKS', 'CLOTHES', 'MERCH', 'OTHER', '']));
const picture = v.nullish(v.pipe(v.string(), v.base64()));
/** The forms send some numbers as they were typed. */
const count = v.nullish(
  v.pipe(v.union([v.string(), v.number()]), v.transform(Number), v.number(), v.integer(), v.minValue(0)),
);
/**
 * Takes text in the form 2025-01-31 18:00:00, with a space and with seconds. Null is accepted too,
 * and termsIn turns it into no limit.
 */
const time = v.nullish(v.pipe(v.string(), v.regex(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/)));
/** What a form doesn't speak of stays as it is. */
const yes = v.optional(v.boolean());

/**
 * A list that is left out becomes an empty one, so an update that doesn't mention its limits lifts
 * them.
 */
const access = {
  onlyForZelClubs: v.optional(v.array(v.object({ zelClubId: id })), []),
  onlyForMembershipOffers: v.optional(v.array(v.object({ membershipOfferId: id })), []),
};

const group = { label: filledText, productCategory: category, logoInput: picture, ...access };

const base = v.object({
  productBaseId: v.optional(id),
  name: filledText,
  description: v.nullish(text),
  productType: v.optional(v.picklist(['TICKET', 'PRODUCT'])),
  productPortfolio: v.optional(v.boolean()),
  productCategory: category,
  logoInput: picture,
  image: v.optional(v.object({ imageId: v.optional(id) })),
  entityType: v.optional(seller.entityType),
  entityId: v.optional(id),
});

/**
 * Kept as plain fields rather than a finished schema, so that creating can add the seller and the
 * group, and updating the offer's id.
 */
const offer = {
  label: filledText,
  price: v.pipe(v.number(), v.integer(), v.minValue(0)),
  productSalesType: v.picklist(['FIXED', 'FLOATING', 'UNLIMITED']),
  numberOfProducts: count,
  maxProductsPerUser: count,
  productSalesFromDate: time,
  productSalesToDate: time,
  productCode: v.nullish(v.pipe(v.string(), v.trim())),
  hasQrCode: yes,
  shareAble: yes,
  webSales: yes,
  hasCustomStripe: yes,
  stripeText: v.nullish(text),
  stripeColor: v.nullish(text),
  requiredProductOffers: v.optional(v.array(v.object({ productOfferId: id })), []),
  productBase: base,
  ...access,
};

type Sent<Fields extends v.ObjectEntries> = v.InferOutput<v.ObjectSchema<Fields, undefined>>;

/**
 * Flattens the form's objects to bare ids: [{ zelClubId: 1 }, { zelClubId: 4 }] becomes [1, 4].
 */
const accessIn = ({ onlyForZelClubs, onlyForMembershipOffers }: Sent<typeof access>) => ({
  onlyForClubIds: onlyForZelClubs.map(({ zelClubId }) => zelClubId),
  onlyForMembershipOfferIds: onlyForMembershipOffers.map(({ membershipOfferId }) => membershipOfferId),
});

/** What organisers put on sale, and on which shelf. */
export function offerRoutes({ get, post }: Router) {
  // Hands back what it was given, with its type intact, so that callers can look something up,
  // check it and use it in one expression.
  function checkSeller<Sold extends Seller>({ world, student }: Asking, sold: Sold) {
    if (!world.shop.isRunBy(student.id, sold)) throw forbidden();
    return sold;
  }
  // The lookup comes first because the check has to use the seller stored with the offer, not one
  // the caller names.
  const ownOffer = (call: Asking, offerId: unknown) => checkSeller(call, findById(call.world.shop.offers, offerId));
  const ownGroup = (call: Asking, groupId: unknown) => checkSeller(call, findById(call.world.shop.groups, groupId));

  get('/api/product/createProductOfferData', (call) => {
    // Query values arrive as text, so the id is made a number before it is compared with stored
    // ones.
    const { entityId } = checkSeller(call, {
      entityType: call.query.entityType ?? '',
      entityId: Number(call.query.entityId),
    });
    return { maxNumberOfAllowedProducts: seatsLeft(call.world, entityId) };
  });
  get('/api/product/offer/:id(^\\d+$)/edit', (call) =>
    editedOfferView(call.world, call.student, ownOffer(call, call.params.id)),
  );

  /** A picture that is neither new nor named stays. */
  function pictureIn({ world }: Asking, { logoInput, image }: Sent<typeof base.entries>) {
    // A new picture wins over a named one. If neither gives a result this returns undefined, and
    // saveBase falls back to the picture already there.
    if (logoInput) return world.uploads.keepText(logoInput);
    return world.shop.bases.find((known) => known.image.imageId === image?.imageId)?.image;
  }
  // Writes into the given base itself. A category left empty keeps the old one, and a
  // productPortfolio left out does too, though an explicit false counts. A description left out is
  // emptied.
  function saveBase(call: Asking, sent: Sent<typeof base.entries>, known: ProductBase) {
    Object.assign(known, {
      name: sent.name,
      description: sent.description ?? '',
      productCategory: sent.productCategory || known.productCategory,
      productPortfolio: sent.productPortfolio ?? known.productPortfolio,
      image: pictureIn(call, sent) ?? known.image,
    });
  }
  /** What is on sale, as the form has it; what it leaves empty has no limit any more. */
  function termsIn({ world }: Asking, sent: Sent<typeof offer>, of: Seller & { price?: number }): Partial<Offer> {
    const { productBase, onlyForZelClubs, onlyForMembershipOffers, requiredProductOffers, ...terms } = sent;
    // Only a positive price that differs from the old one needs a seller who can take payments. An
    // offer at 80 can be saved again at 80, but moving it to 90 runs the check. On creation there
    // is no old price, so anything above 0 is checked.
    if (sent.price > 0 && sent.price !== of.price && !world.shop.takesPayments(of)) throw conflict('NO_PAYMENTS');
    // The count schema lets null and undefined through, so this is where a FIXED sale is made to
    // have a number. Zero passes.
    if (sent.productSalesType === 'FIXED' && !Number.isInteger(sent.numberOfProducts)) throw badRequest('NUMBER');
    // The key stays with the value undefined, which is what lets Object.assign in the update clear
    // a stored limit. If null keys were dropped instead, the old limit would survive.
    const filled = Object.entries(terms).map(([name, value]) => [name, value === null ? undefined : value]);
    return {
      ...Object.fromEntries(filled),
      ...accessIn(sent),
      requiredOfferIds: requiredProductOffers.map(({ productOfferId }) => productOfferId),
    };
  }

  /** Tickets with a number of their own take their seats from the event's. */
  function checkSeats(
    { world }: Asking,
    { productSalesType, numberOfProducts }: Sent<typeof offer>,
    of: Seller,
    offerId?: number,
  ) {
    // FLOATING and UNLIMITED offers claim no seats of their own and so count as 0 here. A FIXED
    // offer of 50 tickets needs 50 seats left.
    const wanted = productSalesType === 'FIXED' ? (numberOfProducts ?? 0) : 0;
    // offerId is passed when an existing offer changes and is absent for a new one, which has no
    // seats to its name yet.
    if (wanted > seatsLeft(world, of.entityId, offerId)) throw conflict('SEATS');
  }

  post(
    '/api/product/createProductOffer',
    v.object({ ...offer, ...seller, productGroup: v.optional(v.object({ productGroupId: id })) }),
    (call) => {
      const { world, student, body } = call;
      const { productGroup, entityType, entityId, ...sent } = body;
      const of = checkSeller(call, { entityType, entityId });
      // The shelf is checked separately from the seller, so an offer can't be put on a group whose
      // seller the student doesn't run.
      const groupId = productGroup && ownGroup(call, productGroup.productGroupId).id;
      const terms = termsIn(call, sent, of);
      // There is no stored base to ask yet, so the form's own product type decides. Updating goes
      // by the stored offer instead.
      if (sent.productBase.productType === 'TICKET') checkSeats(call, sent, of);
      const made = world.shop.newBase({
        ...of,
        ...(sent.productBase.entityId && { entityType: 'ZEL_CLUB', entityId: sent.productBase.entityId }),
        productType: sent.productBase.productType,
      });
      saveBase(call, sent.productBase, made);
      const created = world.shop.newOffer({ ...terms, ...of, id: world.nextId(), baseId: made.id, groupId });
      // Both are pushed last, so a request refused further up leaves neither a base nor an offer
      // in the shop's lists.
      world.shop.bases.push(made);
      world.shop.offers.push(created);
      return offerView(world, student, created);
    },
  );
  post('/api/product/updateProductOffer', v.object({ ...offer, productOfferId: id }), (call) => {
    const { world, student, body } = call;
    const { productOfferId, ...sent } = body;
    const known = ownOffer(call, productOfferId);
    // The new number may not fall below the units that exist already: with 3 of them, FIXED at 2
    // is refused as SOLD and FIXED at 3 passes.
    const sold = world.orders.units.filter(({ offerId }) => offerId === known.id).length;
    if (sent.productSalesType === 'FIXED' && (sent.numberOfProducts ?? 0) < sold) throw conflict('SOLD');
    if (world.shop.isTicket(known)) checkSeats(call, sent, known, known.id);
    // termsIn is worked out before anything is assigned, so it compares with the old price, and a
    // refusal leaves the offer's terms as they were.
    Object.assign(known, termsIn(call, sent, known));
    const own = world.shop.baseOf(known);
    if (own) saveBase(call, sent.productBase, own);
    return editedOfferView(world, student, known);
  });
  post('/api/product/offer/delete', v.object({ productOfferId: id }), (call) => {
    const { shop } = call.world;
    const known = ownOffer(call, call.body.productOfferId);
    if (shop.isTaken(known)) throw conflict('SOLD');
    // Does more than drop the offer: the tests show it leaving open orders and the requirements of
    // other offers as well.
    shop.withdraw(known);
  });

  get('/api/product/group/:id/edit', ({ world, student, params }) =>
    editedGroupView(world, student, findById(world.shop.groups, params.id)),
  );
  post('/api/product/createProductGroup', v.object({ ...group, ...seller }), (call) => {
    const { world, student, body } = call;
    const { entityType, entityId, label, productCategory, logoInput } = body;
    const of = checkSeller(call, { entityType, entityId });
    const created = world.shop.newGroup({
      ...of,
      ...accessIn(body),
      label,
      productCategory: productCategory || undefined,
      ...(logoInput && { image: world.uploads.keepText(logoInput) }),
    });
    world.shop.groups.push(created);
    return editedGroupView(world, student, created);
  });
  post('/api/product/updateProductGroup', v.object({ ...group, productGroupId: id }), (call) => {
    const { world, student, body } = call;
    const { productGroupId, label, productCategory, logoInput } = body;
    const known = ownGroup(call, productGroupId);
    // Unlike saveBase, an empty or missing category clears the old one here. The picture is
    // replaced only if a new one was sent.
    Object.assign(known, accessIn(body), { label, productCategory: productCategory || undefined });
    if (logoInput) known.image = world.uploads.keepText(logoInput);
    return editedGroupView(world, student, known);
  });
  post('/api/product/group/delete', v.object({ productGroupId: id }), (call) => {
    const { shop } = call.world;
    const known = ownGroup(call, call.body.productGroupId);
    // Refused while an offer still points to this group, since its groupId would otherwise lead
    // nowhere.
    if (shop.offers.some(({ groupId }) => groupId === known.id)) throw conflict('HAS_OFFERS');
    shop.groups = shop.groups.filter((other) => other !== known);
  });

  get('/api/product/base/search', (call) => {
    const { world, query } = call;
    const of = checkSeller(call, { entityType: query.entityType ?? '', entityId: Number(query.entityId) });
    // Limits the search to the seller that was checked above. Only the text 'true' narrows it to
    // the portfolio; 'false' filters nothing, the same as leaving it out.
    const bases = world.shop.bases.filter(
      (known) =>
        known.entityType === of.entityType &&
        known.entityId === of.entityId &&
        (!query.productType || known.productType === query.productType) &&
        (query.productPortfolio !== 'true' || known.productPortfolio) &&
        isFound(query.q, known.name),
    );
    return page(bases, query, ({ id: baseId }) => baseView(world, baseId));
  });
}
