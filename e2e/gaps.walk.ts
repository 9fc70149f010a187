import type { Page } from '@playwright/test';
import { button, expect, press, signIn, test } from './campus';

/** The connection drops for two seconds at the first call of every kind: before it arrives, or before its answer does. */
async function dropAtEachStep(page: Page) {
  const steps = new Set<string>();
  let backAt = 0;
  await page.route('**/api/**', async (route) => {
    const step = new URL(route.request().url()).pathname.replace(/\d+/g, '');
    if (!steps.has(step) && Date.now() > backAt) {
      steps.add(step);
      if (steps.size % 2) await route.fetch();
      backAt = Date.now() + 2000;
    }
    if (Date.now() < backAt) await route.abort();
    else await route.continue();
  });
}

/** Whatever the app has told since then. */
const watchAlerts = (page: Page) =>
  page.evaluate(() => {
    const told: string[] = [];
    Object.assign(window, { told });
    new MutationObserver(() => {
      const text = document.querySelector('[role="alertdialog"]')?.textContent;
      if (text && !told.includes(text)) told.push(text);
    }).observe(document.body, { childList: true, subtree: true });
  });
const alerts = (page: Page) => page.evaluate(() => (window as unknown as { told: string[] }).told);

test('a ticket is bought, once and without a word of an error, though the connection drops at every step', async ({
  page,
  service,
}) => {
  test.slow();
  const { orders, till, shop } = service.world;
  const [offer] = shop.offers;
  orders.setQuantity(orders.cartFor(2, offer), offer, 1);
  await signIn(page, service, 'marta.strom@student.example');
  await press(page, /Your shopping cart/);
  await watchAlerts(page);
  await dropAtEachStep(page);
  await press(page, 'Start checkout', 'Move on');
  await page.getByRole('radio', { name: 'Fisk' }).click();
  await press(page, 'Move on', 'Pay order');
  await page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Thanks for your purchase!')).toBeVisible({ timeout: 10_000 });
  await expect.poll(() => orders.boughtBy(2, offer.id), { timeout: 10_000 }).toBe(1);
  expect(till.payments.filter(({ studentId, paidDate }) => studentId === 2 && paidDate)).toHaveLength(1);
  expect(await alerts(page)).toEqual([]);
});

test('a deal is bought and a subscription renewed, each charged once, though the connection drops at every step', async ({
  page,
  service,
}) => {
  test.slow();
  const { subscriptions, students, till } = service.world;
  const old = subscriptions.all.find(({ status }) => status === 'CANCELLED')!;
  const paid = () => till.payments.filter(({ studentId }) => studentId === old.studentId).length;
  const before = paid();
  await signIn(page, service, students.get(old.studentId).email);
  await page.getByRole('button', { name: 'Läs och lyssna' }).click();
  await expect(button(page, /^Buy for/)).toBeVisible();
  await watchAlerts(page);
  await dropAtEachStep(page);
  await press(page, /^Buy for/, 'Pay');
  await expect(button(page, 'Register')).toBeVisible({ timeout: 20_000 });
  expect([paid(), await alerts(page)]).toEqual([before + 1, []]);

  await page.unrouteAll();
  await page.goto('/');
  await press(page, 'Menu', 'My subscriptions');
  await page.getByText('Inactive (1)').click();
  await watchAlerts(page);
  await dropAtEachStep(page);
  await press(page, 'Renew');
  await expect(page.getByText('Inactive (0)')).toBeVisible({ timeout: 20_000 });
  expect([paid(), await alerts(page)]).toEqual([before + 2, []]);
});
