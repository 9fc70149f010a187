import type { Page } from '@playwright/test';
import { expect, openLink, press, signIn, test } from './campus';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

test('two promoters let guests in, each ticket once', async ({ browser, service }) => {
  test.slow();
  const openList = async (email: string) => {
    const context = await browser.newContext({ baseURL: service.origin, viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await signIn(page, service, email);
    await openLink(page, 'SingleZelEvent/8');
    await button(page, 'Guest list').click();
    await button(page, 'Mässbiljett (300)').click();
    await button(page, 'Start guestlist').click();
    await expect(page.getByRole('tab', { name: 'Guestlist (300)' })).toBeVisible();
    return page;
  };
  const first = await openList('asa.sjoberg@student.example');
  const second = await openList('alva.sjoberg@student.example');

  for (const page of [first, second]) {
    await page.getByRole('textbox', { name: 'Search' }).filter({ visible: true }).fill('viggo');
    await expect(button(page, 'Check in: Viggo Hägg')).toHaveCount(10);
    await button(page, 'Check in: Viggo Hägg').first().click();
  }
  await button(first, 'Check in').click();
  await expect(first.getByRole('tab', { name: 'Checked in (1)' })).toBeVisible();
  await expect(button(first, 'Check out: Viggo Hägg')).toBeVisible();
  await button(second, 'Check in').click();
  await expect(second.getByText('This ticket has already been checked in')).toBeVisible();
  await button(second, 'OK').click();
  await expect(second.getByRole('tab', { name: 'Guestlist (299)' })).toBeVisible();
  await expect(button(second, 'Check in: Viggo Hägg')).toHaveCount(9);

  const { units } = service.world.orders;
  const [next, lost] = units.filter(({ offerId, status }) => offerId === 14 && status === 'PAID');
  const scan = async (code: string) => {
    await second.getByRole('textbox', { name: 'Text of the QR code' }).fill(code);
    await button(second, 'Use code').click();
  };
  await button(second, 'Scan QR code').click();
  await service.testSwitch('next', { path: '/useProduct', drop: true, after: true });
  await scan(next.identifier);
  await expect(second.getByText(`Ticket ID: ${next.id}`)).toBeVisible();
  await button(second, 'Scan new ticket').click();
  await scan(next.identifier);
  await expect(second.getByText('This ticket has already been checked in')).toBeVisible();

  // Nothing says that the guest is in until the list does, and then nobody else comes in by a copy.
  await button(second, 'Scan new ticket').click();
  for (let tries = 0; tries < 2; tries++) {
    await service.testSwitch('next', { path: '/useProduct', drop: true, after: true });
  }
  await scan(lost.identifier);
  await button(second, 'Okay!').click();
  await button(second, 'Back').click();
  await second.getByRole('tab', { name: /^Checked in/ }).click();
  await expect(button(second, /^Check out/).first()).toBeVisible();
  await button(second, 'Scan QR code').click();
  await scan(lost.identifier);
  await expect(second.getByText('This ticket has already been checked in')).toBeVisible();
});

test('a promoter who goes on before the answer still hears who is in', async ({ page, service }) => {
  test.slow();
  const { orders } = service.world;
  const guests = orders.units.filter(({ offerId }) => offerId === 14).slice(0, 3);
  guests.forEach((unit, index) => {
    unit.studentId = index + 2;
  });
  orders.units = guests;
  const [marta, , third] = guests;
  const search = page.getByRole('textbox', { name: 'Search' }).filter({ visible: true });
  const told = page.getByRole('alertdialog');
  const counts = (name: string) => expect(page.getByRole('tab', { name })).toBeVisible();
  const answerLate = () => service.testSwitch('next', { path: '/useProduct', delay: 2000 });
  await signIn(page, service);
  await openLink(page, 'SingleZelEvent/8');
  await press(page, 'Guest list', /^Mässbiljett/, 'Start guestlist');

  // Another door is quicker, and the next guest's name is typed already.
  await press(page, 'Check in: Märta Ström');
  marta.status = 'USED';
  await answerLate();
  await press(page, 'Check in');
  await search.fill('örjan');
  await expect(told).toContainText('already been checked in');
  await press(page, 'OK');
  await counts('Checked in (1)');

  // While a search is on its way only those stand there who may be meant.
  await search.fill('');
  await expect(button(page, 'Check in: Örjan Bergqvist')).toBeVisible();
  await service.testSwitch('next', { path: '/searchUserProducts', delay: 2000 });
  await search.fill('örj');
  await expect(button(page, /^Check (in|out): (?!Örjan)/)).toHaveCount(0, { timeout: 1000 });

  await answerLate();
  await press(page, 'Check in: Örjan Bergqvist', 'Check in');
  await search.fill('märta');
  await expect(button(page, 'Check in: Örjan Bergqvist')).toBeHidden();
  await search.fill('');
  await expect(button(page, 'Check in: Örjan Bergqvist')).toBeDisabled();
  await page.getByRole('tab', { name: /^Checked in/ }).click();
  await counts('Checked in (2)');
  await expect(button(page, 'Check out: Örjan Bergqvist')).toBeVisible();

  const code = page.getByRole('textbox', { name: 'Text of the QR code' });
  await press(page, 'Scan QR code');
  await code.fill(third.identifier);
  await answerLate();
  await press(page, 'Use code', 'Back');
  await expect(told).toContainText('Checked in');
  await press(page, 'OK');

  // Everybody is in, and then somebody buys a ticket at the door.
  await page.getByRole('tab', { name: /^Guestlist/ }).click();
  await counts('Guestlist (0)');
  await press(page, 'Scan QR code', 'OK');
  third.status = 'PAID';
  await press(page, 'Scan QR code');
  await expect(code).toBeVisible();
});
