import type { Locator } from '@playwright/test';
import { button, expect, press, signIn, test } from './campus';

test.use({ hasTouch: true });

/** As an impatient finger does: always at the place where the button was at first. */
async function tapAgainAndAgain(place: Locator, times = 2) {
  // Sheets and screens may still be on their way.
  await place.click({ trial: true });
  const { x, y, width, height } = (await place.boundingBox())!;
  for (let tap = 0; tap < times; tap++) {
    if (tap) await place.page().waitForTimeout(400);
    await place.page().touchscreen.tap(x + width / 2, y + height / 2);
  }
}

test('a second tap pays for nothing that was not seen yet', async ({ page, service }) => {
  await signIn(page, service, 'marta.strom@student.example');
  await page.getByRole('button', { name: 'Läs och lyssna' }).click();
  await press(page, 'Buy for 99 SEK/month', 'Add card', 'Save card', 'Refresh');
  const { payments } = service.world.till;
  const before = payments.length;
  await tapAgainAndAgain(button(page, 'Continue'));
  await button(page, 'Pay').click({ trial: true });
  expect(payments).toHaveLength(before);
  await press(page, 'Pay');
  await expect(button(page, 'Register')).toBeVisible();
  expect(payments).toHaveLength(before + 1);
});

test('a second tap presses neither what a sheet brings nor what a form has covered', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Write a post');
  await page.getByRole('textbox', { name: 'What are you doing right now?' }).fill('Kaffe på Ågatan?');
  // Under it lies the way to the chats.
  await tapAgainAndAgain(button(page, 'Publish'));
  await expect(page.getByText('Kaffe på Ågatan?')).toBeVisible();
  await expect(button(page, 'New chat')).toHaveCount(0);

  await press(page, 'Chat', /Märta Ström/, 'Participants');
  await tapAgainAndAgain(button(page, 'Leave chat'));
  await page.getByRole('dialog').getByRole('button', { name: 'Leave chat' }).click({ trial: true });
});
