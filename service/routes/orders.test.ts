/** @jest-environment node */
import { serveTests } from '../serveTests';

const app = serveTests();

type Student = Awaited<ReturnType<typeof app.signIn>>;

/**
 * Puts a single line in the order. Extra fields such as productCode or qrCode go in through more.
 */
const add = (student: Student, productOfferId: number, quantity = 1, more = {}) =>
  student.post('/api/order/v3/addToOrder', [{ productOffer: { productOfferId }, quantity, ...more }]);

/**
 * The request itself answers just VALIDATED. The real outcome, such as ACCEPTED, DECLINED or PAID,
 * comes as a message, and that is what this returns.
 */
async function reserve(student: Student, orderId: number) {
  // Listening has to begin before the order is processed, or the message could be sent with nobody
  // there to hear it.
  const heard = await student.listen('/user/notify/orderReservation');
  expect((await student.post('/api/order/v1/processOrder', { orderId })).data.orderStatus).toBe('VALIDATED');
  return (await heard()) as { orderStatus: string; orderStatusTextEn?: string; orderItems: { userProducts: [] }[] };
}

async function openSheet(student: Student, orderId: number) {
  const { data, status } = await student.post('/api/order/createOrderPaymentIntent', { orderId });
  // Paying is handed back as a function, so a test can change prices or abort the order between
  // opening the sheet and paying. The intent is parsed only when it is called, so opening may fail
  // without throwing here.
  const pay = () => student.post(`/till/payments/${JSON.parse(data.paymentIntent).client_secret}/paid`);
  return { status, pay };
}

/**
 * Goes the whole way from adding to orderPayed. The sheet is paid only if it opened, but
 * orderPayed is posted either way, and its answer is returned.
 */
async function buy(student: Student, productOfferId: number, quantity = 1) {
  const { orderId } = (await add(student, productOfferId, quantity)).data;
  await reserve(student, orderId);
  const { status, pay } = await openSheet(student, orderId);
  if (status === 200) await pay();
  return student.post('/api/order/orderPayed', { orderId });
}

test('an order is reserved as a whole, and paid once the sheet has said so', async () => {
  const buyer = await app.signIn(1);
  const { orderId } = (await add(buyer, 1, 2)).data;
  const reserved = await reserve(buyer, orderId);
  expect(reserved).toMatchObject({ orderStatus: 'ACCEPTED', hasDynamicInfo: true, hasPayment: true });
  expect(reserved.orderItems[0].userProducts).toHaveLength(2);

  // Being reserved is not enough: until the till has the payment, the app's word that it was paid
  // is refused.
  expect(await buyer.post('/api/order/orderPayed', { orderId })).toMatchObject({ status: 409, data: 'NOT_PAID' });
  await (await openSheet(buyer, orderId)).pay();
  expect((await buyer.post('/api/order/orderPayed', { orderId })).data).toMatchObject({ orderStatus: 'PAID' });
  // The match covers order and length too, so the buyer has exactly these two transactions, with
  // the new one first.
  expect((await buyer.get('/api/transaction/loggedInUser')).data.content).toMatchObject([
    { transactionAmount: 900, entityType: 'ORDER', entityId: orderId },
    { transactionAmount: 80 },
  ]);
  expect((await buyer.post('/api/order/abortOrder', { orderId })).status).toBe(409);
});

// Each row gives a title, an offer id, a quantity, extra fields for the line and the English
// reason expected.
test.each([
  ['more than the event has', 4, 5, {}, 'There are not that many left.'],
  ['a sale that is over', 5, 1, {}, 'The sale is closed.'],
  ['something for members of another club', 8, 1, {}, 'This is for members only.'],
  ['what needs a ticket', 10, 1, {}, 'You need a ticket first.'],
  ['more than one may', 1, 5, {}, 'You may not buy that many.'],
])('nobody gets %s', async (_, offerId, quantity, more, reason) => {
  const buyer = await app.signIn(2);
  const { orderId } = (await add(buyer, offerId, quantity, more)).data;
  // Adding to the order still yields an order id in these cases. The refusal comes with the
  // reservation message.
  expect(await reserve(buyer, orderId)).toMatchObject({ orderStatus: 'DECLINED', orderStatusTextEn: reason });
});

test('a club tells who has bought something from it', async () => {
  const [buyer, other] = [await app.signIn(1), await app.signIn(2)];
  await buy(buyer, 11);
  // The flag depends on who asks: the same club answers true to the buyer and false to the other
  // student.
  expect((await buyer.get('/api/zelClub/1')).data.loggedInUserHasUserProducts).toBe(true);
  expect((await other.get('/api/zelClub/1')).data.loggedInUserHasUserProducts).toBe(false);
});

// Without a code the line is refused when it is added, not later at the reservation. Each offer is
// tried with its own kind of code.
test.each([
  ['typed', 9, { productCode: 'bal1' }],
  ['scanned', 17, { qrCode: 'ZELTORA-17' }],
])('a locked offer opens to its %s code', async (_, offerId, code) => {
  const buyer = await app.signIn(1);
  expect((await add(buyer, offerId)).status).toBe(403);
  expect((await add(buyer, offerId, 1, code)).status).toBe(200);
});

test('a reservation that runs out gives its tickets back', async () => {
  const [first, second] = [await app.signIn(1), await app.signIn(2)];
  // Leaves exactly 4 to be had, so the second buyer can get 4 only if the first reservation has
  // been given back.
  app.world.shop.offers[3].numberOfProducts = 4;
  // A negative duration puts the end of the reservation in the past as soon as it is made, so the
  // test doesn't have to wait.
  app.world.orders.reservedFor = -60_000;
  const { orderId } = (await add(first, 4)).data;
  await reserve(first, orderId);
  expect((await first.get(`/api/order/${orderId}`)).data.orderStatus).toBe('OPEN');
  // Must be positive again before the second purchase, or that reservation would run out at once
  // too.
  app.world.orders.reservedFor = 60_000;
  expect((await buy(second, 4)).data.orderStatus).toBe('PAID');
});

test('what is reserved costs the same when it is paid and ever after, and less or more only once it was given up', async () => {
  const buyer = await app.signIn(1);
  const { orderId } = (await add(buyer, 11, 2)).data;
  await reserve(buyer, orderId);
  // This sheet is opened before the order is aborted, and paying it afterwards has to fail with
  // 404, so that nobody pays the price that was given up.
  const abandoned = await openSheet(buyer, orderId);
  await buyer.post('/api/order/abortOrder', { orderId });
  const offer = app.world.orders.offer(11)!;
  offer.price = 50;
  expect((await abandoned.pay()).status).toBe(404);
  // The new reservation takes the price of that moment: 2 at 50 makes 100.
  expect(await reserve(buyer, orderId)).toMatchObject({ orderAmount: 100 });

  const { pay } = await openSheet(buyer, orderId);
  // Raising the price after reserving changes nothing for this order. It is paid and shown at 100,
  // not at 1000.
  offer.price = 500;
  expect((await pay()).status).toBe(200);
  expect((await buyer.post('/api/order/orderPayed', { orderId })).data).toMatchObject({
    orderStatus: 'PAID',
    orderAmount: 100,
    orderItems: [{ unitPrice: 50, orderItemPrice: 100 }],
  });
});

test('whoever has paid gets the tickets, though the app did not say so before the reservation ran out', async () => {
  const buyer = await app.signIn(1);
  const { orderId } = (await add(buyer, 11)).data;
  await reserve(buyer, orderId);
  await (await openSheet(buyer, orderId)).pay();
  // The till has the payment but orderPayed was never posted. With the end moved into the past,
  // reading the order has to find the payment and answer PAID, where an unpaid one would go back
  // to OPEN.
  app.world.orders.all.find(({ id }) => id === orderId)!.expireDate = '2020-01-01 12:00:00';
  expect((await buyer.get(`/api/order/${orderId}`)).data.orderStatus).toBe('PAID');
});

test('an order that is paid at the till takes nothing more and is not thrown away, though the app has not said so', async () => {
  const buyer = await app.signIn(4);
  const { orderId } = (await add(buyer, 1)).data;
  await reserve(buyer, orderId);
  // Two sheets for the same order, as when one is opened twice. Paying both answers 200, yet a
  // single payment may be recorded.
  const sheets = [await openSheet(buyer, orderId), await openSheet(buyer, orderId)];
  for (const { pay } of sheets) expect((await pay()).status).toBe(200);
  expect(app.world.till.payments.filter(({ entityId }) => entityId === orderId)).toHaveLength(1);
  // The till's payment alone closes the order to new lines, even though orderPayed was never
  // posted.
  expect(await add(buyer, 2)).toMatchObject({ status: 409, data: 'PAID' });
  expect(await buyer.post('/api/order/cancelOrder', { orderId })).toMatchObject({ status: 409 });
  expect((await buyer.get(`/api/order/${orderId}`)).data.orderStatus).toBe('PAID');
});

test('a ticket has one holder, who alone knows its code, and is used once', async () => {
  const [giver, taker, promoter] = [await app.signIn(4), await app.signIn(2), await app.signIn(1)];
  const { orderId, orderItems } = (await buy(giver, 6)).data;
  const [line] = orderItems;
  // The code from before the sharing is kept, to show later that it no longer opens anything.
  const [{ userProductId, identifier: oldCode }] = line.userProducts;
  await giver.post('/api/product/shareProduct', { userProductId, studentId: 2 });
  const owned = async (student: Student) =>
    (await student.get('/api/product/userProduct/current?entityType=ZEL_EVENT&entityId=8')).data;

  // The giver still sees the ticket, now under the name of student 2, but without its code.
  expect(await owned(giver)).toMatchObject([{ student: { studentId: 2 } }]);
  expect((await owned(giver))[0].identifier).toBeUndefined();
  const [{ identifier }] = await owned(taker);
  const [{ userProducts }] = (await taker.get(`/api/order/${orderId}`)).data.orderItems;
  expect(userProducts).toMatchObject([{ identifier }]);
  // Running the event doesn't let the promoter read a buyer's order. It is answered as if it
  // didn't exist.
  expect(await promoter.get(`/api/order/${orderId}`)).toMatchObject({ status: 404 });
  const scan = async (code: string) =>
    (await promoter.post('/api/product/useProduct', { identifier: code, productOfferIds: [6] })).data.status;
  // The scans run one after the other, and their order matters: the giver's old code finds
  // nothing, the new one works once, and a second use is refused.
  expect([await scan(oldCode), await scan(identifier), await scan(identifier)]).toEqual([
    'NO_TICKET',
    'SUCCESS',
    'WRONG_TICKET_STATUS',
  ]);
});

test('an order that has changed says no more what could not be had of it', async () => {
  const buyer = await app.signIn(2);
  const { orderId } = (await add(buyer, 1, 5)).data;
  // Counts the lines of the order that are marked as declined, reading the order afresh on each
  // call.
  const refused = async () =>
    (await buyer.get(`/api/order/${orderId}`)).data.orderItems.filter(
      ({ orderItemStatus }: { orderItemStatus?: string }) => orderItemStatus === 'DECLINED',
    ).length;
  await reserve(buyer, orderId);
  expect(await refused()).toBe(1);
  // Adding a different offer is change enough: the mark on the first line goes, though its
  // quantity of 5 is still too many.
  await add(buyer, 2);
  expect(await refused()).toBe(0);
});

test('an ended subscription is not renewed beside a new one of the same deal', async () => {
  const buyer = await app.signIn(3);
  const [subscription] = app.world.subscriptions.of(3);
  const renew = () => buyer.post('/api/subscription/reactivate', { subscriptionId: subscription.id });
  // Ends the subscription in both respects, by status and by date, so that the same deal can be
  // bought anew.
  Object.assign(subscription, { status: 'CANCELLED', validTo: '2025-01-01 12:00:00' });
  const { orderId } = (await add(buyer, 21)).data;
  expect(await reserve(buyer, orderId)).toMatchObject({ orderStatus: 'PAID' });
  // Taken after the new purchase and before the renewal. The array below awaits the renewal first,
  // so an equal count shows that the refused renewal charged nothing.
  const paid = app.world.till.payments.length;
  expect([await renew(), app.world.till.payments.length]).toMatchObject([
    { status: 409, data: 'ACTIVE_SUBSCRIPTION' },
    paid,
  ]);
});

test('a deal is charged to a saved card and begins a subscription', async () => {
  const buyer = await app.signIn(3);
  // Student 3 already has offer 21 running, so it is refused on being added, while the different
  // deal 22 is let through.
  expect(await add(buyer, 21)).toMatchObject({ status: 409, data: 'ACTIVE_SUBSCRIPTION' });
  const { orderId, savedCard } = (await add(buyer, 22)).data;
  expect(savedCard).toMatchObject({ last4Digits: '4241' });
  // The saved card is charged during the reservation, so the message already says PAID and no
  // sheet is opened.
  expect(await reserve(buyer, orderId)).toMatchObject({
    orderStatus: 'PAID',
    subscription: { subscriptionId: expect.any(Number) },
  });
});
