/*
 * Sets up a product group and a product as a club's seller, then opens the shop as a member to see
 * the result. The seller's half meets a failed request, a missing choice and a lost answer on the
 * way, and has to end with one group and one product all the same. isGone stands between steps,
 * because a sheet that is still closing would catch the next press.
 */
import type { Page } from '@playwright/test';
import { expect, press, signIn, test } from './campus';

/** Until then the page under it can't be pressed. */
const isGone = (page: Page, text: string) => expect(page.getByText(text, { exact: true })).toHaveCount(0);

test('a club fills a new shelf, and a member finds there what it sells', async ({ page, service, browser }) => {
  test.slow();
  const fill = (name: string, text: string) => page.getByRole('textbox', { name, exact: true }).last().fill(text);
  // Presses the switch instead of setting it, so the outcome depends on how it stood before: a
  // second call would turn it back.
  const turn = (name: string) => page.getByRole('switch', { name, exact: true }).click();
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('link', { name: 'Blåklinten', exact: true }).click();

  await press(page, 'Create product group', 'Upload image');
  // The waiting starts before the press that opens the chooser. Begun afterwards, it could miss
  // the event and never end.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Open gallery');
  await (await chooser).setFiles('src/assets/images/icon.png');
  await fill('Name', 'Kläder');
  await press(page, /^Product category/);
  await page.getByRole('radio', { name: 'Clothes & Stuff' }).click();
  await press(page, 'Select');
  await service.testSwitch('next', { path: 'createProductGroup', status: 500 });
  // The first Create meets the 500, OK closes the alert, and the second Create must succeed with
  // the form as it was filled in.
  await press(page, 'Create', 'OK', 'Create');
  await isGone(page, 'Product image');
  await page.getByRole('link', { name: 'Kläder' }).click();

  await press(page, 'Add', 'Re-use previous product', 'Medlemströja');
  await isGone(page, 'Select product');
  await press(page, 'Close', 'Cancel');
  // The form is still open after Cancel, and the name taken over from the earlier product is
  // written over.
  await fill('Name', 'Halsduk');
  await turn('Product is free');
  // Typed with a comma and two decimals; the member later reads it as 80 SEK.
  await fill('Price', '80,00');
  await turn('Only for members');
  await press(page, 'Create');
  // A product for members needs at least one club, so the form stays open with this message until
  // one has been added.
  await expect(page.getByText('Select at least one club')).toBeVisible();
  await press(page, /^Member clubs/);
  await fill('Search for zelClubs...', 'Blåklinten');
  await press(page, 'Add Blåklinten', 'Close');
  await isGone(page, 'Select member clubs');
  await service.testSwitch('next', { path: 'createProductOffer', after: true, drop: true });
  await press(page, 'Create');
  await isGone(page, 'Product image');
  await press(page, 'Edit');
  // The service had created the product although its answer was lost. Two such buttons would mean
  // that it was created once more.
  await expect(page.getByRole('button', { name: 'Edit: Halsduk' })).toHaveCount(1);
  await press(page, 'Edit: Halsduk');
  await fill('Name', 'Stickad halsduk');
  await press(page, 'Save');
  await expect(page.getByText('Stickad halsduk')).toBeVisible();

  // A context of its own has its own storage, so the member can be signed in beside the seller.
  // Its Swedish locale is why the tab has another name below.
  const member = await (
    await browser.newContext({ baseURL: service.origin, locale: 'sv-SE', viewport: { width: 390, height: 844 } })
  ).newPage();
  await signIn(member, service, 'hugo.lindstrom@student.example');
  await member.getByRole('tab', { name: 'Klubbar och event' }).click();
  await member.getByRole('link', { name: 'Blåklinten', exact: true }).click();
  await member.getByRole('link', { name: 'Kläder' }).click();
  await member.getByText('Stickad halsduk').click();
  await expect(member.getByText('80 SEK').last()).toBeVisible();
});
