/*
 * Taps twice where one tap was meant, and quickly where several were meant, and checks that the
 * app tells these apart. tapAgainAndAgain keeps the middle of a button as a fixed point and sends
 * raw touches there, so the later ones land on whatever lies there by then. The tests then compare
 * the service's list of payments, or what the page shows, with what a single press should bring
 * about.
 */
import type { Locator } from '@playwright/test';
import { button, expect, press, signIn, test } from './campus';

test.use({ hasTouch: true });

/** As an impatient finger does: always at the place where the button was at first, and by a clock that no load holds up. */
async function tapAgainAndAgain(place: Locator, times = 2) {
  // Sheets and screens may still be on their way.
  await place.hover();
  // Measured once, after the hover has waited for the button to come to rest. The first tap may
  // move or remove the button, and measuring again would follow it instead of staying on the spot.
  const { x, y, width, height } = (await place.boundingBox())!;
  const page = place.page();
  // The touches go straight to the browser over its debugging protocol, which Chromium offers. A
  // locator's own tap would first wait for its button to be ready, and would take no timestamp.
  const finger = await page.context().newCDPSession(page);
  const begin = Date.now();
  for (let tap = 0; tap < times; tap++) {
    if (tap) await page.waitForTimeout(400);
    // In seconds, and counted from the start instead of read anew: two taps claim to be exactly
    // 0.4 s apart, even when a busy page got the second one late.
    const timestamp = (begin + tap * 400) / 1000;
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  }
}

test('a second tap pays for nothing that was not seen yet', async ({ page, service }) => {
  await signIn(page, service, 'marta.strom@student.example');
  await page.getByRole('button', { name: 'Läs och lyssna' }).click();
  await press(page, 'Buy for 99 SEK/month', 'Add card', 'Save card', 'Refresh');
  const { payments } = service.world.till;
  const before = payments.length;
  await tapAgainAndAgain(button(page, 'Continue'));
  // The hover passes once Pay is there, at rest and uncovered. The count after it is read a single
  // time, without retries, so it must not be read earlier.
  await button(page, 'Pay').hover();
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

  // What is pressed there gives way to other buttons.
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Edit: zelBoards');
  await tapAgainAndAgain(button(page, 'Change order'));
  await tapAgainAndAgain(button(page, 'Save'));
  // The save has brought this button back. A dialog would mean that the second tap on Save had
  // pressed something that came up in its place.
  await expect(button(page, 'Change order')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('tab', { name: 'Feed' }).click();
  await press(page, 'Chat', /Märta Ström/, 'Participants');
  await tapAgainAndAgain(button(page, 'Leave chat'));
  // The sheet asks with a button of the same name. It is hovered and not clicked: that it is still
  // there shows that the second tap did not confirm.
  await page.getByRole('dialog').getByRole('button', { name: 'Leave chat' }).hover();
});

test('taps that are meant all count, however quick', async ({ page, service }) => {
  await signIn(page, service);
  await press(page, 'Chat', /^Märta Ström/);
  await expect(button(page, 'Send')).toBeEnabled();
  for (const text of ['Kommer du?', 'Vi börjar snart']) {
    await page.getByRole('textbox', { name: 'Write message' }).fill(text);
    // Only typing lies between the two taps on this button, so a guard that swallowed quick
    // repeats by time alone would lose the second message.
    await button(page, 'Send').tap();
  }
  await expect(page.getByText('Kommer du?', { exact: true }).last()).toBeVisible();
  await expect(page.getByText('Vi börjar snart', { exact: true }).last()).toBeVisible();

  // One who takes part leaves the chat, and not whoever then has the place.
  await press(page, 'Back', /Innebandy på onsdagar/, 'Participants', 'Handle participants');
  const removals = page.getByRole('button', { name: /^Remove/ });
  await expect(removals.first()).toBeVisible();
  const count = await removals.count();
  await tapAgainAndAgain(removals.first());
  // Two taps, one removal: of 3 buttons 2 must stay. With 1 left, the second tap would have
  // removed the participant who moved up into the place.
  await expect(removals).toHaveCount(count - 1);

  const { x, y } = (await button(page, 'Back').boundingBox())!;
  // Three screens were opened on top of the list of chats, and three taps on one point must close
  // them without a wait in between. If one did not count, New chat would not show.
  for (let tap = 0; tap < 3; tap++) await page.touchscreen.tap(x + 10, y + 10);
  await expect(button(page, 'New chat')).toBeVisible();
  await press(page, 'Back');

  // A tab, and once more to its first page.
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Edit: zelProfile');
  await page.getByRole('tab', { name: 'Feed' }).click();
  // The first tap returns to the tab, where the edit form was left open, and the second goes to
  // its first page, where the edit button is.
  await tapAgainAndAgain(page.getByRole('tab', { name: 'Profile' }));
  await expect(button(page, 'Edit: zelProfile')).toBeVisible();
});
