import type { Page } from '@playwright/test';
import { expect, press, signIn, test } from './campus';

test.use({ viewport: { width: 320, height: 640 }, locale: 'sv-SE' });

async function isWhole(page: Page, words: string) {
  const text = page.getByText(words, { exact: true }).filter({ visible: true }).last();
  // While a list fills, its last rows come and go.
  await expect(async () => {
    await text.scrollIntoViewIfNeeded();
    const pieces = await text.evaluate((element) => {
      const range = document.createRange();
      range.selectNodeContents(element);
      return range.getClientRects().length;
    });
    // What dots cut off counts as one, too.
    expect(pieces, words).toBe(1);
  }).toPass({ timeout: 10_000 });
}

test('the narrowest phones show whole words', async ({ page, service }) => {
  const { events, orders } = service.world;
  events.all.find(({ name }) => name === 'Onsdagspub 1')!.name = 'Arbetsmarknadsdag';
  orders.offer(7)!.shareAble = true;
  await signIn(page, service);

  await page.getByRole('button', { name: 'Kommentera (2)' }).first().waitFor();
  await isWhole(page, 'Kommentera');
  await page.getByRole('tab', { name: 'Notiser' }).click();
  await isWhole(page, 'zelNotifications');
  await page.getByRole('tab', { name: 'Flöde' }).click();
  await press(page, 'Meny', 'Mina biljetter');
  await isWhole(page, 'Arbetsmarknadsdag');
  await press(page, /^Visa biljett/, 'Dela');
  await isWhole(page, 'Dela biljett');
});
