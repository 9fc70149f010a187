/** @jest-environment node */
import { serveTests } from '../serveTests';

const app = serveTests();
const club = { entityType: 'ZEL_CLUB', entityId: 1 };
/**
 * maxProductsPerUser goes out as the text '2', which the route's count schema turns into a number.
 * The 5 in numberOfProducts is what numberOfProductsLeft is compared with later.
 */
const scarf = {
  label: 'Halsduk',
  price: 80,
  productSalesType: 'FIXED',
  numberOfProducts: 5,
  maxProductsPerUser: '2',
  productCode: 'sång',
  productBase: {
    name: 'Halsduk',
    description: 'Blå och varm',
    productType: 'PRODUCT',
    productPortfolio: true,
    productCategory: 'CLOTHES',
    logoInput: 'AAEC',
    entityId: 1,
    entityType: 'ZEL_CLUB',
  },
};

// The steps build on each other: the offer needs the group's id, the update needs the image id of
// the created base, and the group can go only after its offer.
test('a club puts something on a new shelf, changes it, and takes it away again unless it is sold', async () => {
  const [owner, buyer] = [await app.signIn(1), await app.signIn(2)];
  const group = { ...club, label: 'Kläder', productCategory: 'CLOTHES', logoInput: 'AAEC' };
  expect((await buyer.post('/api/product/createProductGroup', group)).status).toBe(403);
  const { productGroupId, image } = (await owner.post('/api/product/createProductGroup', group)).data;
  // The picture sent as base64 has to be reachable at the address in the answer, not merely
  // stored.
  expect((await fetch(image.default)).headers.get('content-type')).toBe('image/jpeg');

  const created = await owner.post('/api/product/createProductOffer', {
    ...scarf,
    ...club,
    productGroup: { productGroupId },
  });
  const { productOfferId, productBase } = created.data;
  expect(created.data).toMatchObject({ productGroup: { productGroupId }, numberOfProductsLeft: 5 });
  // The ordinary offer view keeps the code to itself. The edit view, returned by the update below,
  // does carry the productCode key.
  expect(created.data).not.toHaveProperty('productCode');
  const search = '/api/product/base/search?entityType=ZEL_CLUB&entityId=1&productPortfolio=true&productType=PRODUCT';
  expect((await owner.get(`${search}&q=hals`)).data.content).toMatchObject([
    { name: 'Halsduk', image: productBase.image },
  ]);
  expect((await buyer.get(search)).status).toBe(403);

  // The picture is only named again, and the limits are gone.
  const { logoInput, ...base } = scarf.productBase;
  // Both nulls reach termsIn, which turns them into undefined, so the earlier 5 and the earlier
  // code are overwritten instead of kept.
  const change = { ...scarf, productOfferId, productSalesType: 'UNLIMITED', numberOfProducts: null, productCode: null };
  // With logoInput taken out and just an imageId sent, pictureIn finds the stored picture among
  // the bases, and the image in the answer has to equal the first one.
  const update = { ...change, productBase: { ...base, image: { imageId: productBase.image.imageId } } };
  expect((await buyer.post('/api/product/updateProductOffer', update)).status).toBe(403);
  expect((await owner.post('/api/product/updateProductOffer', update)).data).toMatchObject({
    ...club,
    numberOfProductsLeft: null,
    productCode: null,
    productBase: { image: productBase.image },
    deleteInformation: { deleteAble: true },
  });

  const added = await buyer.post('/api/order/v3/addToOrder', [{ productOffer: { productOfferId }, quantity: 1 }]);
  const order = app.world.orders.all.find(({ id }) => id === added.data.orderId)!;
  // Reserving straight on the world skips the payment steps. A reservation alone is enough for the
  // deletion below to be refused as SOLD.
  app.world.orders.reserve(order);
  expect(await owner.post('/api/product/offer/delete', { productOfferId })).toMatchObject({
    status: 409,
    data: 'SOLD',
  });
  // Once released, the order no longer holds the offer back, but the group is still refused
  // because the offer stands on it.
  app.world.orders.release(order);
  expect((await owner.post('/api/product/group/delete', { productGroupId })).status).toBe(409);
  expect((await owner.post('/api/product/offer/delete', { productOfferId })).status).toBe(200);
  // Deleting the offer also took its line out of the buyer's open order, which itself remains.
  expect((await buyer.get(`/api/order/${order.id}`)).data.orderItems).toEqual([]);
  expect((await owner.post('/api/product/group/delete', { productGroupId })).status).toBe(200);
});

test('what needs a ticket alone that goes is sold without one, and its organiser is told before', async () => {
  const { shop, events } = app.world;
  const [ticket, drinks] = [9, 10].map((id) => shop.offers.find((offer) => offer.id === id)!);
  // The ticket is made the sole requirement of the drinks, so deleting it leaves them with none.
  drinks.requiredOfferIds = [ticket.id];
  const owner = await app.signIn(events.find(ticket.entityId)!.promoterStudentIds[0]);
  const { deleteInformation } = (await owner.get(`/api/product/offer/${ticket.id}/edit`)).data;
  // The organiser can still delete the ticket, but the text names the drinks that will lose their
  // requirement.
  expect(deleteInformation).toMatchObject({ deleteAble: true, textSe: expect.stringContaining(drinks.label) });
  await owner.post('/api/product/offer/delete', { productOfferId: ticket.id });
  const { data } = await owner.get(`/api/product/offer/${drinks.id}`);
  // With no requirement left, the second flag is true for whoever asks, though the owner holds no
  // ticket here.
  expect(data).toMatchObject({ hasRequiredProductOffers: false, loggedInUserHasRequiredProducts: true });
});

test('what stands on a shelf for members is for nobody else, though it has no limit of its own', async () => {
  const [member, outsider] = [await app.signIn(5), await app.signIn(2)];
  const offer = app.world.orders.offer(19)!;
  // Clearing the offer's own clubs leaves the shelf's limit as what can refuse student 2.
  offer.onlyForClubIds = [];
  const shelf = `/api/product/offer/productGroup/${offer.groupId}`;
  expect([(await member.get(shelf)).status, (await outsider.get(shelf)).status]).toEqual([200, 403]);
  const { orders } = app.world;
  // The same limit has to hold when ordering, not just when looking at the shelf. Student 5
  // reserves without a reason, while student 2 gets 'membership'.
  const reasons = [5, 2].map((studentId) => {
    const order = orders.cartFor(studentId, offer);
    orders.setQuantity(order, offer, 1);
    orders.reserve(order);
    return order.reason;
  });
  expect(reasons).toEqual([undefined, 'membership']);
});

test('what is for members of two clubs asks each for what was chosen of it', () => {
  const { shop, memberships } = app.world;
  const offersOf = (club: number) => memberships.offers.filter(({ clubId }) => clubId === club);
  // The case needs a club with at least two membership offers, so that one can be chosen and the
  // other left out.
  const withTwo = memberships.offers.find(({ clubId }) => offersOf(clubId).length > 1)!.clubId;
  const [chosen, other] = offersOf(withTwo);
  const [elsewhere] = memberships.offers.filter(({ clubId }) => clubId !== withTwo);
  const access = { onlyForClubIds: [withTwo, elsewhere.clubId], onlyForMembershipOfferIds: [chosen.id] };
  const isOpen = [chosen, other, elsewhere].map(({ id: offerId, clubId }) =>
    shop.isOpenWith(access, { clubId, offerId }),
  );
  // The chosen offer opens. The other one belongs to a club of which something else was chosen, so
  // it stays shut. Nothing was chosen from the third one's club, so membership there is enough.
  expect(isOpen).toEqual([true, false, true]);
});
