/*
 * Walks an owner through making a club, then an event in it that is published, renamed and
 * removed, all in one test where each stage needs what the stage before left behind. Small helpers
 * fill the pictures and dates and send forms. Requests are made to fail or lose their answer on
 * the way, and the stored event is read from `service.world` to check what was really saved.
 */
import type { Page } from '@playwright/test';
import { expect, press, signIn, test } from './campus';

/**
 * Held in the code, so that the file chooser can be given a buffer and no file on disk is needed.
 */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

/** The form closes before anything under it can be pressed. */
async function send(page: Page, name: string) {
  await press(page, name);
  await expect(page.getByRole('button', { name, exact: true })).toBeHidden();
}

async function pickPicture(page: Page) {
  await page.getByRole('button', { name: 'Upload image' }).first().click();
  // The wait has to begin before the press, or the chooser could open unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Open gallery');
  await (await chooser).setFiles({ name: 'picture.png', mimeType: 'image/png', buffer: PICTURE });
}

async function pickDate(page: Page, name: RegExp, date: string) {
  await press(page, name);
  await page.locator('input[type=datetime-local]').fill(date);
  await press(page, 'Select');
}

test('an owner makes a club under another, and for it an event that is published, renamed and removed', async ({
  page,
  service,
}) => {
  test.slow();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  // A phone with a notch and a home bar.
  const phone = await page.context().newCDPSession(page);
  // Room is taken off the top and bottom of the page, which the position check further down relies
  // on.
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 47, bottom: 34 } });
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('link', { name: 'Blåklinten', exact: true }).click();

  await press(page, 'Create zelClub');
  await press(page, 'Create');
  // Sending the empty form marks the four required fields. The marks must be gone once these are
  // filled.
  await expect(page.getByText('Mandatory')).toHaveCount(4);
  await pickPicture(page);
  await pickPicture(page);
  await field('Name').fill('Damkören');
  await field('Description').fill('Vi sjunger.');
  await press(page, /^Interest tags/);
  await page.getByRole('checkbox').first().click();
  const select = page.getByRole('button', { name: 'Select', exact: true });
  // 844 less the inset of 34 and a further 40 is 770, and the button's top edge must lie above
  // that. It is polled because the position can still be changing.
  await expect.poll(async () => (await select.boundingBox())?.y).toBeLessThan(844 - 34 - 40);
  await press(page, 'Select');
  await page.getByRole('switch', { name: 'Publish' }).click();
  await expect(page.getByText('Mandatory')).toHaveCount(0);
  // The first attempt is refused. The second sends the form without filling anything in again, so
  // the refusal must have kept its contents.
  await service.testSwitch('next', { path: 'createZelClub', status: 500 });
  await press(page, 'Publish');
  await press(page, 'OK');
  await send(page, 'Publish');
  await expect(page.getByText('About Damkören')).toBeVisible();
  await press(page, 'Set your role');
  await field('Role').fill('Dirigent');
  // Closing with an unsaved role raises a question, and Cancel returns to the form with the role
  // still there.
  await press(page, 'Close', 'Cancel');
  await send(page, 'Save role');

  await press(page, 'Create zelEvent');
  await field('Title').fill('Vårkonsert');
  await field('Total number of attendees').fill('150');
  await pickDate(page, /^Start date/, '2030-05-14T18:30');
  await pickDate(page, /^End date/, '2030-05-14T23:00');
  await page.getByRole('switch', { name: 'Event has co-organizers' }).click();
  await press(page, /^Co-organizers - zelClubs/);
  await page.getByPlaceholder('Search for zelClubs...').fill('norra');
  await press(page, 'Add Norra Nationen');
  await press(page, 'Close');
  // The event is created though its answer is lost, and the form has to close all the same.
  await service.testSwitch('next', { path: 'createZelEvent', after: true, drop: true });
  await send(page, 'Create');

  await press(page, 'Publish event');
  await press(page, 'Do it now');
  await pickPicture(page);
  await field('Description').fill('Vi sjunger igen.');
  await field('Place').fill('Domkyrkan');
  await send(page, 'Save');
  await expect(page.getByText('Your zelEvent is not published')).toBeHidden();
  // Copies the newest event at each call, so `published` keeps its values when the world's object
  // changes later.
  const event = () => ({ ...service.world.events.all.at(-1) });
  const published = event();
  // The picked 2030-05-14T18:30 must be stored as the same local time, not shifted by a time zone.
  expect(published).toMatchObject({ start: '2030-05-14 18:30:00', otherClubIds: [2], visible: true });

  const more = page.getByRole('button', { name: 'More' }).filter({ visible: true });
  await more.last().click();
  await press(page, 'Edit information');
  await field('Title').fill('Höstkonsert');
  await send(page, 'Save');
  await expect(page.getByRole('heading', { name: 'Höstkonsert' }).first()).toBeVisible();
  // Compares the whole event, so an edit of the title that altered or lost another field would
  // fail.
  expect(event()).toEqual({ ...published, name: 'Höstkonsert' });

  await more.last().click();
  await press(page, 'Remove event');
  await service.testSwitch('next', { path: 'deleteZelEvent', after: true, drop: true });
  await press(page, 'Remove');
  await expect(page.getByText('No upcoming events...')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('link', { name: 'Damkören', exact: true })).toBeVisible();
});
