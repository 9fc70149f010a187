/*
 * Drives a browser through carts, checkout, payment, sharing, cards and renewals, while the test
 * holds `service.world`, the same data that the service answers from. A test can therefore change
 * an order, an offer or a payment behind the page, then compare the screen with what was really
 * bought and paid. Carts are filled directly in that world for student 2, who is then signed in.
 * Faults armed with `testSwitch('next', ...)` have to be set just before the action they should
 * hit, after earlier requests to the same path are over.
 */
import { button, expect, isStored, openLink, press, signIn, test } from './campus';

test('a ticket is paid once and held, though its sheet and its confirmation fail and the app starts anew', async ({
  page,
  service,
}) => {
  // Triples the time limit of the test, as the wait for the retried confirmation alone may take 20
  // seconds.
  test.slow();
  const { world } = service;
  const [offer] = world.shop.offers;
  world.orders.setQuantity(world.orders.cartFor(2, offer), offer, 1);
  await signIn(page, service, 'marta.strom@student.example');
  await press(page, /Your shopping cart/);

  await press(page, 'Start checkout');
  await press(page, 'Move on');
  await page.getByRole('radio', { name: 'Fisk' }).click();
  await press(page, 'Move on');
  // Aborted in the browser, so the app's confirmation does not reach the service. This stays in
  // force across the reload, until `unroute` below.
  await page.route('**/orderPayed', (route) => route.abort());
  await press(page, 'Pay order');
  // The first attempt fails with no money taken, and the same order must still be payable from the
  // same page.
  await page.getByRole('dialog').getByRole('button', { name: 'Let it fail' }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Your payment could not be completed');
  await press(page, 'OK');
  await press(page, 'Pay order');
  // The money is taken, and the sheet says that it was not.
  await service.testSwitch('next', { path: '/paid', status: 500, after: true });
  await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click();
  // A locator is looked up anew at each use, so this one serves again after the reload.
  const pending = page.getByText(/confirmation is still on its way/).filter({ visible: true });
  await expect(pending).toBeVisible();
  await press(page, 'Show order');
  await expect(page.getByText('zelProducts', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Show ticket' })).toBeHidden();

  // The reload can bring back only what has been written down, so the order has to be in storage
  // before it.
  await isStored(page, 'productOrder');
  await page.reload();
  await press(page, /Your shopping cart/);
  await expect(pending).toBeVisible();
  // An order that is paid but not confirmed must not offer checkout again, or the buyer could pay
  // twice.
  await expect(page.getByRole('button', { name: 'Start checkout' })).toBeHidden();
  await page.unroute('**/orderPayed');
  // Nothing is pressed between `unroute` and this line: the app has to repeat the confirmation by
  // itself, and the longer timeout leaves room for that.
  await expect(page.getByText('Your shopping cart is empty')).toBeVisible({ timeout: 20_000 });
  await press(page, 'Back');
  await page.getByRole('button', { name: 'Menu' }).first().click();
  await page.getByText('My paid orders').click();
  await press(page, 'Show order');
  await press(page, 'Show ticket');
  await expect(page.getByRole('img', { name: 'QR code of the ticket' })).toBeVisible();
  // The filter does not ask whether a payment was completed, so the failed first attempt must not
  // have left an entry of its own beside the paid one.
  expect(world.till.payments.filter(({ studentId }) => studentId === 2)).toHaveLength(1);
});

test('a product is paid on one of two devices, passed on, and used though the answer to that is lost', async ({
  page,
  service,
  browser,
}) => {
  test.slow();
  const { world, testSwitch } = service;
  const offer = world.orders.offer(11)!;
  world.orders.setQuantity(world.orders.cartFor(2, offer), offer, 1);
  // A new context has its own cookies and storage, which makes it a second device and not a second
  // tab.
  const other = await (await browser.newContext({ baseURL: service.origin, locale: 'en-GB' })).newPage();
  // Its clock is faster than a reservation lasts.
  await other.clock.install({ time: Date.now() + 16 * 60_000 });
  // Both devices reach the pay button before either one pays, so `page` is left with a view that
  // is out of date once `other` has paid.
  for (const device of [page, other]) {
    await signIn(device, service, 'marta.strom@student.example');
    await press(device, /Your shopping cart/);
    await press(device, 'Start checkout');
    await expect(device.getByRole('button', { name: 'Pay order' })).toBeVisible();
  }
  await press(other, 'Pay order');
  await other.getByRole('dialog').getByRole('button', { name: 'Pay' }).click();
  await expect(other.getByText('Thanks for your purchase!')).toBeVisible();
  // The order is already paid from the other device. This press has to lead to the order, with no
  // payment sheet in between.
  await press(page, 'Pay order');
  await press(page, 'Show order');
  await press(page, 'Show product', 'Share');
  await page.getByRole('textbox').filter({ visible: true }).fill('Åsa Sjöberg');
  await press(page, /^Share: Åsa/);
  // The button that opened this question is called Share too, so the search is limited to the
  // dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Share' }).click();
  await expect(page.getByText(/Shared to/)).toBeVisible();

  // Signed in without an address, this context belongs to another student, the one who receives
  // the product.
  const friend = await (await browser.newContext({ baseURL: service.origin, locale: 'en-GB' })).newPage();
  await signIn(friend, service);
  await friend.getByRole('tab', { name: /^Notifications/ }).click();
  await press(friend, /has given you Tygkasse/);
  // With `after` and `drop` together the check-in is carried out and its answer is lost, so the
  // page has to find out by itself that the product was used.
  await testSwitch('next', { path: 'useProduct', drop: true, after: true });
  await press(friend, 'Check me in');
  await friend.getByRole('alertdialog').getByRole('button', { name: 'Check in' }).click();
  await expect(friend.getByText(/^Used/)).toBeVisible();
  // Covers both dialogs that could be open here: the question just answered and an error about the
  // lost reply.
  await expect(friend.getByRole('alertdialog')).toHaveCount(0);
});

test('what the bank took money for is bought, and nothing else, though sheet or app were closed and the service trusts the app', async ({
  page,
  service,
}) => {
  test.slow();
  const { orders, till } = service.world;
  // The service now takes the app's word that something was paid, so a wrong report from the app
  // would show up as a purchase in the counts below.
  await service.testSwitch('trust', { trust: true });
  const offer = orders.offer(11)!;
  const sheet = page.getByRole('dialog').getByRole('button', { name: 'Pay' });
  const thanks = page.getByText('Thanks for your purchase!');
  // A function, so that each check counts again and does not compare an old number.
  const bought = () => orders.boughtBy(2, offer.id);
  // Gets from any state of the app to an open payment sheet. A cart left over from an abandoned
  // attempt is used again, and only an empty one is filled, so each completed round buys exactly
  // one product.
  const openSheet = async () => {
    const cart = orders.cartFor(2, offer);
    if (cart.lines.length === 0) orders.setQuantity(cart, offer, 1);
    // Loads the app anew, so an earlier payment is known to it only through what was stored or
    // what the service says.
    await page.goto('/');
    await press(page, /Your shopping cart/, 'Start checkout', 'Pay order');
    await expect(sheet).toBeVisible();
    // Callers reload or cancel right after this, so the payment must be on record before the
    // helper returns.
    await isStored(page, 'secure.payment');
  };
  await signIn(page, service, 'marta.strom@student.example');
  // Three ways of leaving the sheet without money being taken: cancelling, a failed payment and a
  // reload. None of them may count as a purchase.
  await openSheet();
  await press(page, 'Cancel');
  await expect(button(page, 'Pay order')).toBeEnabled();
  await press(page, 'Pay order', 'Let it fail');
  await expect(page.getByRole('alertdialog')).toContainText('Your payment could not be completed');
  await openSheet();
  await page.reload();
  await expect(page.getByRole('button', { name: /Your shopping cart/ })).toBeVisible();
  expect(bought()).toBe(0);

  await openSheet();
  // The money is taken although the page never had its Pay button pressed. Cancel then closes a
  // sheet that is already paid, and must end in thanks. `payments[0]` is the payment of the sheet
  // just opened.
  till.take(till.payments[0].key);
  await press(page, 'Cancel');
  await expect(thanks).toBeVisible();

  // The bank decides once its page was closed: nobody pays again unwarned, or gives the reservation up.
  await openSheet();
  till.payments[0].isPending = true;
  // Cancel closes the sheet while the bank is undecided, so the second press must bring a warning
  // and not another sheet.
  await press(page, 'Cancel', 'Pay order');
  await expect(page.getByRole('alertdialog')).toContainText('Your payment has not gone through yet');
  // This answers the warning, not the sheet: the buyer declines to pay again.
  await press(page, 'Cancel');
  till.decide(true);
  // Imitates the buyer coming back to the app, which is when the outcome at the bank should be
  // noticed.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(thanks).toBeVisible();

  await openSheet();
  till.take(till.payments[0].key);
  // The sheet is neither confirmed nor cancelled here. The restarted app has to complete the
  // purchase from what it stored.
  await page.reload();
  await press(page, 'Menu');
  await page.getByText('My paid orders').click();
  // Three rounds ended with money taken: cancelled after paying, decided late, and reloaded.
  // Orders on the screen, payments with a `paidDate` and products bought must all come to 3. The
  // abandoned payments have no `paidDate` and drop out of the filter.
  await expect(page.getByRole('button', { name: 'Show order' })).toHaveCount(3);
  expect(till.payments.filter(({ studentId, paidDate }) => studentId === 2 && paidDate)).toHaveLength(3);
  expect(bought()).toBe(3);
});

test('a cart stays as it is while its money is at the bank, and the tickets come though the reservation has run out', async ({
  page,
  service,
}) => {
  const { orders, till } = service.world;
  const offer = orders.offer(2)!;
  // The object is kept and read again further down, so its lines and status show what the service
  // has done to it since.
  const order = orders.cartFor(2, offer);
  orders.setQuantity(order, offer, 1);
  await signIn(page, service, 'marta.strom@student.example');
  // The bank holds its answer back from here on, so the buyer is thanked while the payment is
  // still open.
  await service.testSwitch('bank', { answer: 'later' });
  await press(page, /Your shopping cart/, 'Start checkout', 'Pay order');
  await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Thanks for your purchase!')).toBeVisible();
  await press(page, 'Close');
  await openLink(page, 'SingleZelEvent/2');
  // Tries to raise the quantity from 1 to 2 while the payment for 1 is under way.
  await press(page, 'Buy ticket', 'Buy ticket: Bara efterfesten', 'One more', /^Update cart/);
  await expect(page.getByRole('alertdialog')).toContainText('Your payment has not gone through yet');
  await press(page, 'OK');
  // An array given to `toMatchObject` must also match in length, so this means exactly one line,
  // still with quantity 1.
  expect(order.lines).toMatchObject([{ quantity: 1 }]);

  // The reservation is given up before the bank answers. The order must still become paid once the
  // money has arrived.
  orders.release(order);
  await service.testSwitch('bank', { answer: 'taken' });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // The status lives in the world and not on the page, so there is no locator to wait on and it
  // has to be polled.
  await expect.poll(() => order.status, { timeout: 10_000 }).toBe('PAID');
  expect(orders.boughtBy(2, offer.id)).toBe(1);
  expect(till.payments.filter(({ entityId, paidDate }) => entityId === order.id && paidDate)).toHaveLength(1);
});

test('who has paid for what is gone by then is thanked no longer, hears whom to ask, and can buy something else', async ({
  page,
  service,
}) => {
  const { orders } = service.world;
  const offer = orders.offer(2)!;
  const order = orders.cartFor(2, offer);
  orders.setQuantity(order, offer, 1);
  await signIn(page, service, 'marta.strom@student.example');
  await service.testSwitch('bank', { answer: 'later' });
  await press(page, /Your shopping cart/, 'Start checkout', 'Pay order');
  await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click();
  const thanks = page.getByText('Thanks for your purchase!');
  await expect(thanks).toBeVisible();
  // Both changes are needed: the release gives up the held ticket, and the past end of sale keeps
  // it from being reserved again. The money then arrives for something that can no longer be
  // delivered.
  orders.release(order);
  offer.productSalesToDate = '2020-01-01 12:00:00';
  await service.testSwitch('bank', { answer: 'taken' });
  // No press or reload leads here. The notice has to appear over the thanks by itself, hence the
  // longer timeout.
  await expect(page.getByRole('alertdialog')).toContainText('Ask the seller', { timeout: 20_000 });
  await press(page, 'OK');
  await expect(thanks).toBeHidden();
  await openLink(page, 'SingleZelEvent/2');
  // The cart now holds the new ticket beside the one whose sale has ended, and checkout is refused
  // because of the latter.
  await press(page, 'Buy ticket', 'Buy ticket: Student', 'One more', /^Add to cart/, 'Start checkout');
  await expect(page.getByRole('alertdialog')).toContainText('The sale is closed');
  // One fewer takes the closed offer from 1 to 0. With only the other ticket left, checkout goes
  // on.
  await press(page, 'OK', /Bara efterfesten/, 'One fewer', /^Update cart/, 'Start checkout');
  await expect(button(page, 'Move on')).toBeVisible();
});

test('a cart says what is gone when its only product was taken off sale meanwhile', async ({ page, service }) => {
  const { orders } = service.world;
  const offer = orders.offer(11)!;
  orders.setQuantity(orders.cartFor(2, offer), offer, 1);
  await signIn(page, service, 'marta.strom@student.example');
  // Waiting starts before the press, as a response that came before the wait began would be
  // missed.
  const loaded = page.waitForResponse(/order\/orders/);
  await press(page, /Your shopping cart/);
  // The offer may be withdrawn only after the cart was loaded with it. Otherwise the page would
  // never show the product that it has to name as gone.
  await loaded;
  service.world.shop.withdraw(offer);
  await press(page, 'Start checkout');
  await expect(page.getByRole('alertdialog')).toContainText(`No longer for sale: ${offer.label}`);
  await press(page, 'OK');
  await expect(page.getByText('Your shopping cart is empty')).toBeVisible();
});

test('a free order that another phone has filled or emptied is not bought before that was seen', async ({
  page,
  service,
}) => {
  const { orders } = service.world;
  const offer = orders.offer(6)!;
  const order = orders.cartFor(2, offer);
  orders.setQuantity(order, offer, 1);
  await signIn(page, service, 'marta.strom@student.example');
  const loaded = page.waitForResponse(/order\/orders/);
  await press(page, /Your shopping cart/);
  await loaded;
  const notice = page.getByRole('alertdialog');
  // The page still shows 1 while the order now holds 5, so checkout must stop and say so.
  orders.setQuantity(order, offer, 5);
  await press(page, 'Start checkout');
  await expect(notice).toContainText('The order has been changed');
  await press(page, 'OK');
  // The same again from 5 to 0, where the notice is a different one and the cart ends up empty.
  orders.setQuantity(order, offer, 0);
  await press(page, 'Start checkout');
  await expect(notice).toContainText('The order has been removed');
  await press(page, 'OK');
  await expect(page.getByText('Your shopping cart is empty')).toBeVisible();
  // Checkout was pressed twice on an outdated view, and neither press may have bought anything.
  expect(orders.boughtBy(2, offer.id)).toBe(0);
});

test('a purchase that takes longer than its reservation says why it ends, and can begin again', async ({
  page,
  service,
}) => {
  const { orders } = service.world;
  const offer = orders.offer(11)!;
  orders.setQuantity(orders.cartFor(2, offer), offer, 1);
  // Shortened so that the reservation runs out while the test is watching. It applies to each
  // reservation made below, including the other phone's.
  orders.reservedFor = 34_000;
  await signIn(page, service, 'marta.strom@student.example');
  // Lets the start of the app finish before the delay is armed, so that the delay falls on the
  // request made by opening the cart.
  await expect(page.getByRole('button', { name: /Your shopping cart/ })).toBeVisible();
  // The cart as it was before comes after the reservation.
  await service.testSwitch('next', { path: 'order/orders', after: true, delay: 2000 });
  await press(page, /Your shopping cart/);
  await press(page, 'Start checkout');
  await expect(page.getByRole('alertdialog')).toContainText('Your reservation has run out');
  await press(page, 'OK');
  // An expired reservation must not spoil the cart: the same product goes through checkout a
  // second time.
  await press(page, /Your shopping cart/);
  await press(page, 'Start checkout');
  await expect(page.getByRole('button', { name: 'Pay order' })).toBeVisible();
  // Another phone has reserved more: no sheet asks for another sum than the one on the screen.
  const order = orders.cartFor(2, offer);
  orders.setQuantity(order, offer, 3);
  // Setting the quantity alone would leave the old reservation. Reserving again makes 3 pieces
  // what would be paid, while the page still shows the price of 1.
  orders.reserve(order);
  await press(page, 'Pay order');
  await expect(page.getByRole('alertdialog')).toContainText('The order has been changed');
  await press(page, 'OK');
  // The sum for all 3 pieces, 90 each, has to be on the screen before checkout is tried again.
  await expect(page.getByText('270 SEK').filter({ visible: true }).last()).toBeVisible();
  await press(page, 'Start checkout');
  // The time runs out while the buyer is being asked something.
  await press(page, 'Close');
  // The countdown ends behind the question. Once Cancel has closed that, the notice about the
  // reservation must follow.
  await expect(page.getByText('00:00')).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByRole('alertdialog')).toContainText('Your reservation has run out');
});

test('a card that is saved in the wallet shows there, without an error though the answers to it are lost', async ({
  page,
  service,
}) => {
  await signIn(page, service, 'marta.strom@student.example');
  await press(page, 'Menu');
  await press(page, 'My zelWallet');
  await press(page, 'Add card', 'Save card');
  // The pattern covers the whole text, four dots and four digits, so the number of matches is the
  // number of cards shown.
  const cards = page.getByText(/^•••• \d{4}$/);
  await expect(cards).toHaveCount(1);
  // Each later report of a saved card fails in the browser, not just the next one. The second card
  // can show up only by some other way than a good answer to this request.
  await page.route('**/cardSaved', (route) => route.fulfill({ status: 502, body: '' }));
  await press(page, 'Add card', 'Save card');
  await expect(cards).toHaveCount(2, { timeout: 15_000 });
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a ticket that was passed on is nobody else’s any more, though the answer is lost', async ({ page, service }) => {
  const { orders, shop } = service.world;
  const [offer] = shop.offers.filter(({ id }) => id === 6);
  const order = orders.cartFor(2, offer);
  // These three steps make a paid order without the pages. The order matters: fill, reserve, then
  // pay.
  orders.setQuantity(order, offer, 1);
  orders.reserve(order);
  orders.pay(order);
  const code = page.getByRole('img', { name: 'QR code of the ticket' });
  // Starts the app afresh and walks to the ticket, so the same path is checked before the sharing
  // and after it.
  const showOrder = async () => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Menu' }).first().click();
    await page.getByText('My paid orders').click();
    await press(page, 'Show order');
    await press(page, 'Show ticket');
  };
  await signIn(page, service, 'marta.strom@student.example');
  await showOrder();
  await expect(code).toBeVisible();

  await openLink(page, 'SingleZelEvent/8');
  await press(page, 'Show my purchases');
  await press(page, 'Share');
  await page.getByRole('textbox').filter({ visible: true }).fill('Viggo');
  await press(page, /^Share: Viggo/);
  // The ticket changes hands at the service, but the app never gets the answer to its request.
  await service.testSwitch('next', { path: 'shareProduct', after: true, drop: true });
  await page.getByRole('alertdialog').getByRole('button', { name: 'Share' }).click();
  await expect(page.getByText(/Shared to/)).toBeVisible();
  // Requests are cut off next, so the new owner must have reached the stored order first. Without
  // this wait the old copy could be what is shown.
  await page.waitForFunction(() => localStorage.getItem('productOrder')?.includes('Viggo'));
  await page.route('**/api/order/**', (route) => route.abort());
  const failure = page.getByRole('alertdialog');
  // Playwright runs this handler whenever the dialog turns up before an action, so errors from the
  // aborted requests do not block the walk.
  await page.addLocatorHandler(failure, () => failure.getByRole('button').click());
  await showOrder();
  await expect(page.getByText(/Shared to/)).toBeVisible();
  // With order requests failing, the page relies on its stored copy, and even that must not show
  // the code any more.
  await expect(code).toBeHidden();
});

test('a student whose card is declined buys a deal with another and registers with its suppliers', async ({
  page,
  service,
}) => {
  test.slow();
  await signIn(page, service, 'marta.strom@student.example');
  await page.getByRole('button', { name: 'Läs och lyssna' }).click();
  await press(page, 'Buy for 99 SEK/month');
  // The first card has no money, so Pay ends in a refusal, which OK closes. The deal stays open to
  // be paid with another card.
  await press(page, 'Add card', 'Save a card without money', 'Refresh', 'Continue', 'Pay', 'OK');
  // The price is raised, and another phone chooses another card: neither is charged unseen.
  const { cards, orders } = service.world;
  const deal = orders.offer(22)!;
  // Each change is made behind a page that shows the former state. Pay must then give the notice,
  // and OK must lead back to a page where Pay can be pressed again.
  for (const change of [
    () => Object.assign(deal, { price: 149 }),
    () => Object.assign(orders.cartFor(2, deal), { cardId: cards.all[0].id }),
  ]) {
    change();
    await press(page, 'Pay');
    await expect(page.getByText('The order has been changed meanwhile')).toBeVisible();
    await press(page, 'OK');
  }
  await page.getByRole('button', { name: 'Edit', exact: true }).first().click();
  await press(page, 'Add card');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
  // The card is saved but the answer is lost, so Refresh has to bring it in.
  await service.testSwitch('next', { path: 'cardSaved', drop: true, after: true });
  await press(page, 'Add card', 'Save card', 'Refresh', 'Add card', 'Save a card without money');
  // The one that is ticked pays, and not the newest.
  await expect(page.getByRole('button', { name: 'Select', exact: true })).toHaveCount(2);
  await page.getByRole('button', { name: 'Select', exact: true }).last().click();
  await press(page, 'Continue');
  // What is read meanwhile is not covered by the thanks.
  await service.testSwitch('next', { path: 'orderReservation', delay: 1500 });
  await press(page, 'Pay');
  await page.getByText('General terms and conditions').click();
  await press(page, 'Bokhyllan');
  await page.waitForTimeout(2000);
  await press(page, 'Close');
  await press(page, 'Register');
  await press(page, 'Register');
  // The supplier's page is a document of its own inside a frame, which locators on `page` do not
  // reach.
  const supplier = page.frameLocator('iframe');
  // The sheet may still be on its way up, so a click could miss.
  await supplier.getByRole('link').press('Enter');
  await supplier.getByText(/Välkommen/).waitFor();
  await press(page, 'Close');
  await press(page, 'Register');
  await expect(page.getByText('Active', { exact: true })).toHaveCount(1);
  await press(page, 'Close');
  await press(page, 'Back');
  await expect(page.getByText('About the offer')).toBeVisible();
});

test('a subscription is renewed at the price that its page shows', async ({ page, service }) => {
  const { students, subscriptions, till } = service.world;
  // Takes whichever subscription is cancelled in the world and signs in its owner, so no fixed
  // student is assumed.
  const subscription = subscriptions.all.find(({ status }) => status === 'CANCELLED')!;
  const paid = () => till.payments.filter(({ description }) => description === subscription.title);
  await signIn(page, service, students.get(subscription.studentId).email);
  await press(page, 'Menu', 'My subscriptions');
  await page.getByText('Inactive (1)').click();
  await expect(page.getByText('29 SEK/month')).toBeVisible();
  // Raised after the page has shown 29, so the first Renew is pressed on an outdated price.
  subscription.price = 79;
  await press(page, 'Renew');
  await expect(page.getByRole('alertdialog')).toContainText('The subscription has been changed');
  expect(paid()).toHaveLength(0);
  await press(page, 'OK');
  await expect(page.getByText('79 SEK/month')).toBeVisible();
  await press(page, 'Renew');
  // Polled because the payment follows the press with a delay. The match requires a single
  // payment, of 79 and not 29.
  await expect.poll(paid).toMatchObject([{ amount: 79 }]);
});

test('tickets that another phone has reserved anew are asked about again before they are paid', async ({
  page,
  service,
}) => {
  const { shop, orders } = service.world;
  const [offer] = shop.offers;
  const order = orders.cartFor(2, offer);
  orders.setQuantity(order, offer, 1);
  await signIn(page, service, 'marta.strom@student.example');
  await press(page, /Your shopping cart/);
  await press(page, 'Start checkout', 'Move on');
  const fish = page.getByRole('radio', { name: 'Fisk' }).filter({ visible: true });
  await fish.click();
  await press(page, 'Move on');
  await expect(page.getByRole('button', { name: 'Pay order' })).toBeVisible();

  // The contents and the sum stay the same, but the reservation is a new one. The page has to
  // notice that too and not pay on the strength of the old one.
  orders.release(order);
  orders.reserve(order);
  await press(page, 'Pay order');
  await expect(page.getByText('The order has been changed meanwhile')).toBeVisible();
  await press(page, 'OK', 'Start checkout');
  // The choice made before is kept, so the buyer only has to confirm it and not answer again.
  await expect(fish).toBeChecked();
  await press(page, 'Move on', 'Pay order');
  await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Thanks for your purchase!')).toBeVisible();
});
