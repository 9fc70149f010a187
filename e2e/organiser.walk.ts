import type { Page } from '@playwright/test';
import { expect, signIn, test } from './campus';

const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/** The form closes before anything under it can be pressed. */
async function send(page: Page, name: string) {
  await button(page, name).click();
  await expect(page.getByRole('button', { name, exact: true })).toBeHidden();
}

async function pickPicture(page: Page) {
  await page.getByRole('button', { name: 'Upload image' }).first().click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Open gallery').click();
  await (await chooser).setFiles({ name: 'picture.png', mimeType: 'image/png', buffer: PICTURE });
}

async function pickDate(page: Page, name: RegExp, date: string) {
  await button(page, name).click();
  await page.locator('input[type=datetime-local]').fill(date);
  await button(page, 'Select').click();
}

test('an owner makes a club under another, and for it an event that is published, renamed and removed', async ({
  page,
  service,
}) => {
  test.slow();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('link', { name: 'Blåklinten', exact: true }).click();

  await button(page, 'Create zelClub').click();
  await button(page, 'Create').click();
  await expect(page.getByText('Mandatory')).toHaveCount(4);
  await pickPicture(page);
  await pickPicture(page);
  await field('Name').fill('Damkören');
  await field('Description').fill('Vi sjunger.');
  await button(page, /^Interest tags/).click();
  await page.getByRole('checkbox').first().click();
  await button(page, 'Select').click();
  await page.getByRole('switch', { name: 'Publish' }).click();
  await expect(page.getByText('Mandatory')).toHaveCount(0);
  await service.testSwitch('next', { path: 'createZelClub', status: 500 });
  await button(page, 'Publish').click();
  await button(page, 'OK').click();
  await send(page, 'Publish');
  await expect(page.getByText('About Damkören')).toBeVisible();

  await button(page, 'Create zelEvent').click();
  await field('Title').fill('Vårkonsert');
  await field('Total number of attendees').fill('150');
  await pickDate(page, /^Start date/, '2030-05-14T18:30');
  await pickDate(page, /^End date/, '2030-05-14T23:00');
  await page.getByRole('switch', { name: 'Event has co-organizers' }).click();
  await button(page, /^Co-organizers - zelClubs/).click();
  await page.getByPlaceholder('Search for zelClubs...').fill('norra');
  await button(page, 'Add Norra Nationen').click();
  await button(page, 'Close').click();
  await service.testSwitch('next', { path: 'createZelEvent', after: true, drop: true });
  await send(page, 'Create');

  await button(page, 'Publish event').click();
  await button(page, 'Do it now').click();
  await pickPicture(page);
  await field('Description').fill('Vi sjunger igen.');
  await field('Place').fill('Domkyrkan');
  await send(page, 'Save');
  await expect(page.getByText('Your zelEvent is not published')).toBeHidden();
  const event = () => ({ ...service.world.events.all.at(-1) });
  const published = event();
  expect(published).toMatchObject({ start: '2030-05-14 18:30:00', otherClubIds: [2], visible: true });

  const more = page.getByRole('button', { name: 'More' }).filter({ visible: true });
  await more.last().click();
  await button(page, 'Edit information').click();
  await field('Title').fill('Höstkonsert');
  await send(page, 'Save');
  await expect(page.getByRole('heading', { name: 'Höstkonsert' }).first()).toBeVisible();
  expect(event()).toEqual({ ...published, name: 'Höstkonsert' });

  await more.last().click();
  await button(page, 'Remove event').click();
  await service.testSwitch('next', { path: 'deleteZelEvent', after: true, drop: true });
  await button(page, 'Remove').click();
  await expect(page.getByText('No upcoming events...')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('link', { name: 'Damkören', exact: true })).toBeVisible();
});
