/** @jest-environment node */
import { serveTests } from '../serveTests';

const app = serveTests();

/** A student whose membership waits for the money. */
async function signInPayer() {
  // This is the live object of the world, so the tests can read its status and price after each
  // request.
  const member = app.world.memberships.members.find(({ status }) => status === 'PENDING_PAYMENT')!;
  const { get, post, delete: remove } = await app.signIn(member.studentId!);
  const create = async (optionId: number) => {
    const body = { zelMember: { zelMemberId: member.id }, paymentOption: { paymentOptionId: optionId } };
    const { zelMemberPaymentId } = (await post('/api/membership/zelMemberPayment/create', body)).data;
    // Just the id, in the shape that the later requests take as their body. If the answer has no
    // id, toEqual sees this as an empty object.
    return { zelMemberPaymentId };
  };
  // Gives the path of the sheet, or the status when none was opened, so that a test can compare
  // either in one expectation.
  const openSheet = async (payment: object) => {
    const { status, data } = await post('/api/stripe/zelMemberPayment/createPaymentIntent', payment);
    // The intent is JSON text inside the answer, and its client_secret is the last part of the
    // sheet's path.
    return status === 200 ? `/till/payments/${JSON.parse(data.paymentIntent).client_secret}` : status;
  };
  // Acts as the sheet does when the payer pays. The app's own word that it is paid is `confirm`,
  // sent separately.
  const pay = async (sheet: string | number) => (await post(`${sheet}/paid`)).status;
  // The entries are evaluated in order, so the member's status is read after the request has been
  // answered.
  const confirm = async (payment: object) => [
    (await post('/api/membership/zelMemberPayment/paid', payment)).status,
    member.status,
  ];
  const withdraw = async () => (await remove('/api/zelClub/v2/deleteMember', { zelMemberId: member.id })).status;
  return { member, get, post, create, openSheet, pay, confirm, withdraw };
}

test('a membership is paid once the sheet has said so, and never twice', async () => {
  const { member, get, create, openSheet, pay, confirm, withdraw } = await signInPayer();
  const [cheap, dear] = [await create(1), await create(2)];
  // Opened first and then overtaken by the sheet of the other payment, so paying it must fail with
  // 404 below.
  const abandoned = await openSheet(dear);
  const sheet = await openSheet(cheap);
  // The app says paid before any money has come, and the membership keeps waiting.
  expect(await confirm(cheap)).toEqual([409, 'PENDING_PAYMENT']);
  expect(await pay(abandoned)).toBe(404);

  expect((await get(`${sheet}`)).data).toMatchObject({ amount: 450 });
  expect(await pay(sheet)).toBe(200);
  // Once paid, neither payment opens another sheet, while paying the same sheet again is answered
  // with 200. The amounts below show that this took no more money.
  expect([await openSheet(cheap), await openSheet(dear), await pay(sheet)]).toEqual([409, 409, 200]);
  expect(await withdraw()).toBe(409);
  // Confirming the payment that was not used also finds the member paid for. The price of 450
  // tells that the cheap one counted.
  expect(await confirm(dear)).toEqual([200, 'MEMBER']);
  expect(await confirm(cheap)).toEqual([200, 'MEMBER']);
  expect(member.price).toBe(450);

  const { data } = await get('/api/transaction/loggedInUser');
  // toMatchObject wants arrays of equal length, so a second charge would show up as a third entry.
  // The 80 belongs to a transaction besides this payment.
  expect(data.content).toMatchObject([
    { transactionAmount: 450, entityType: 'ZEL_MEMBER', entityId: member.id },
    { transactionAmount: 80 },
  ]);
});

test('who knows nothing of a payment gets what was paid for, whatever else they choose', async () => {
  const { member, create, openSheet, pay } = await signInPayer();
  const sheet = await openSheet(await create(1));
  // The price goes up while the sheet is open. The member still ends with 450, the amount at the
  // time of opening, not 950.
  app.world.memberships.offers.find(({ id }) => id === member.offerId)!.paymentOptions[0].price = 950;
  await pay(sheet);
  // Nobody has called `confirm`, yet choosing again makes no new payment, and the member is in by
  // the time this is answered.
  expect(await create(2)).toEqual({});
  expect(member).toMatchObject({ status: 'MEMBER', price: 450 });
});

test('the provider tells how a payment stands, which a slow bank decides later', async () => {
  const { get, post, create, openSheet, pay, confirm } = await signInPayer();
  const bank = (answer: string) => post('/test/bank', { answer });
  const payment = await create(1);
  const sheet = await openSheet(payment);
  // Asks about the first sheet unless given another.
  const stateOf = async (of = sheet) => (await get(`${of}/state`)).data.state;
  expect(await stateOf()).toBe('unpaid');
  // Has to be sent before paying: a slow bank leaves the payment pending, and confirming it meets
  // a conflict.
  await bank('later');
  await pay(sheet);
  expect([await stateOf(), await confirm(payment)]).toEqual(['pending', [409, 'PENDING_PAYMENT']]);
  // Another payment closes the sheets of those before it, but stops no bank.
  const another = await openSheet(await create(2));
  expect(await stateOf()).toBe('pending');
  await bank('refused');
  // The refusal makes the payment unpaid, and opening it again returns the same sheet as before.
  // The order matters, as reopening comes before the state of the other sheet is read.
  expect([await stateOf(), await openSheet(payment), await stateOf(another)]).toEqual(['unpaid', sheet, 'unpaid']);
  // The bank is no longer slow after its answer, so this attempt is settled at once.
  await pay(sheet);
  expect([await stateOf(), await confirm(payment)]).toEqual(['paid', [200, 'MEMBER']]);
});

test('a service that trusts the app sells to whoever says so', async () => {
  const { post, create, confirm } = await signInPayer();
  await post('/test/trust', { trust: true });
  // No sheet is opened and nothing is paid, so the confirmation alone makes the member.
  expect(await confirm(await create(1))).toEqual([200, 'MEMBER']);
});

type Payer = Awaited<ReturnType<typeof signInPayer>>;

// Each row holds a name for the title, a way to end the request and the status it should leave.
// One way is a request and the other a direct call on the world; awaiting the result suits both.
test.each<[string, (payer: Payer) => unknown, string]>([
  ['withdrawn', ({ withdraw }) => withdraw(), 'CANCELLED_REQUEST_BY_USER'],
  [
    'needless by an invitation',
    ({ member }) => app.world.memberships.invite(member.studentId!, member.clubId),
    'DELETED',
  ],
])('no money is taken for a request that became %s while the sheet was open', async (_, end, status) => {
  const payer = await signInPayer();
  const { create, openSheet, pay, confirm } = payer;
  const payment = await create(1);
  const sheet = await openSheet(payment);
  // The request ends after the sheet was opened, so the open sheet must stop working, not just new
  // ones. Confirming must leave the status that the ending gave.
  await end(payer);
  expect([await pay(sheet), await openSheet(payment)]).toEqual([404, 409]);
  expect(await confirm(payment)).toEqual([409, status]);
});

test('a saved card is charged once the bank knows it, unless it is empty', async () => {
  const [subscription] = app.world.subscriptions.all;
  const { get, post } = await app.signIn(subscription.studentId);
  // Follows a card through its saving: the app's claim is refused with 404 until the card page has
  // reported it saved, and the same claim then returns the card.
  const saveCard = async (hasMoney: boolean) => {
    const { checkoutId } = (await post('/api/sumUp/createAddCardCheckout')).data;
    expect((await post('/api/order/cardSaved', { checkoutId })).status).toBe(404);
    await post(`/till/cards/${checkoutId}/saved`, { hasMoney });
    return (await post('/api/order/cardSaved', { checkoutId })).data;
  };
  const renewWith = async ({ savedCardId }: { savedCardId: number }) => {
    // Put back before each attempt, because reactivating refuses an active subscription and
    // charges only when validTo has passed.
    Object.assign(subscription, { status: 'CANCELLED', validTo: '2025-01-01 12:00:00' });
    await post('/api/subscription/update', { subscriptionId: subscription.id, savedCard: { savedCardId } });
    // Either the view of the subscription or the text of the conflict.
    return (await post('/api/subscription/reactivate', { subscriptionId: subscription.id })).data;
  };

  const [empty, full] = [await saveCard(false), await saveCard(true)];
  // Even the card with money is refused at first. The same renewal succeeds at the end, after the
  // saved cards have been listed as ACTIVE.
  expect(await renewWith(full)).toBe('TRANSACTION_ERROR');
  const { data } = await get('/api/order/savedCards');
  // The two cards saved here and one the student had before.
  expect(data.content.map((card: typeof full) => card.savedCardStatus)).toEqual(['ACTIVE', 'ACTIVE', 'ACTIVE']);
  // The empty card is listed as ACTIVE too, so the status says nothing about money; the charge
  // still fails.
  expect(await renewWith(empty)).toBe('TRANSACTION_ERROR');
  expect(await renewWith(full)).toMatchObject({
    subscriptionStatus: 'ACTIVE',
    savedCard: { savedCardId: full.savedCardId },
  });
});
