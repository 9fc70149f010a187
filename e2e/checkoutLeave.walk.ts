import { button, expect, press, signIn, test } from './campus';

test('who has paid is thanked within seconds, and who leaves before that is let go, keeps the reservation and sees no sheet later', async ({
  page,
  service,
}) => {
  test.slow();
  const { orders, till } = service.world;
  const offer = orders.offer(11)!;
  const order = orders.cartFor(2, offer);
  orders.setQuantity(order, offer, 1);
  await signIn(page, service, 'marta.strom@student.example');

  await service.testSwitch('next', { path: 'processOrder', delay: 14_000 });
  await press(page, /Your shopping cart/, 'Start checkout', 'Back');
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('There is no answer yet', { timeout: 12_000 });
  await question.getByRole('button', { name: 'Close' }).click();
  await expect(button(page, /Your shopping cart/)).toBeVisible();
  await expect.poll(() => order.status, { timeout: 10_000 }).toBe('ACCEPTED');

  await service.testSwitch('next', { path: 'createOrderPaymentIntent', delay: 2000 });
  await press(page, /Your shopping cart/, 'Start checkout', 'Pay order', 'Close');
  await expect(button(page, /Your shopping cart/)).toBeVisible();
  await expect.poll(() => till.payments[0].entityId, { timeout: 10_000 }).toBe(order.id);
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(order.status).toBe('ACCEPTED');

  await service.testSwitch('next', { path: 'orderPayed', delay: 30_000 });
  await press(page, /Your shopping cart/, 'Start checkout', 'Pay order');
  await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Thanks for your purchase!')).toBeVisible({ timeout: 7000 });
  await expect(page.getByText(/confirmation is still on its way/).last()).toBeVisible();
});

test('who pays a membership leaves at once before that, loses the sheet with the session, and is told within seconds after it', async ({
  page,
  service,
}) => {
  test.slow();
  const { clubs, till } = service.world;
  const email = 'asa.sjoberg@student.example';
  const choose = async () => press(page, 'Pay memberfee', 'Select En termin');
  const openClub = async () => {
    await page.getByRole('tab', { name: 'Clubs and events' }).click();
    await page.getByRole('link', { name: clubs.find(5)!.name, exact: true }).click();
  };
  const sheet = page.getByRole('dialog').getByRole('button', { name: 'Pay' });
  await signIn(page, service, email);
  await openClub();
  await choose();
  await service.testSwitch('next', { path: 'PaymentIntent', delay: 2000 });
  await press(page, 'Pay', 'Close');
  await expect(button(page, 'Pay memberfee')).toBeVisible({ timeout: 1500 });
  await page.waitForTimeout(2500);
  await expect(sheet).toHaveCount(0);

  await choose();
  await press(page, 'Pay');
  await expect(sheet).toBeVisible();
  await service.testSwitch('expire', { email });
  await service.testSwitch('refuse', { refuse: true });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('You have been signed out')).toBeVisible();
  await expect(sheet).toBeHidden();
  await service.testSwitch('refuse', { refuse: false });

  await signIn(page, service, email);
  await openClub();
  await choose();
  await press(page, 'Pay');
  await service.testSwitch('next', { path: 'zelMemberPayment/paid', delay: 30_000 });
  await sheet.click();
  await expect(page.getByRole('alertdialog')).toContainText('Your payment is on its way', { timeout: 7000 });
  await press(page, 'OK');
  await expect(button(page, 'Pay')).toBeHidden();
  expect(till.payments.filter(({ entityType, paidDate }) => entityType === 'ZEL_MEMBER' && paidDate)).toHaveLength(1);
});

test('a payment that is being prepared while the student is signed out asks nobody for money', async ({
  page,
  service,
}) => {
  const { orders, till } = service.world;
  const offer = orders.offer(11)!;
  orders.setQuantity(orders.cartFor(2, offer), offer, 1);
  const email = 'marta.strom@student.example';
  await signIn(page, service, email);
  await press(page, /Your shopping cart/, 'Start checkout');
  await service.testSwitch('next', { path: 'createOrderPaymentIntent', delay: 2500, after: true });
  await press(page, 'Pay order');
  await expect.poll(() => till.payments[0].studentId).toBe(2);
  await service.testSwitch('expire', { email });
  await service.testSwitch('refuse', { refuse: true });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('You have been signed out')).toBeVisible();
  await page.waitForTimeout(3000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
