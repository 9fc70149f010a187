/*
 * Makes the service slow or silent and checks that the student can leave, is told what became of
 * the work, and is not moved about by answers that come late. Two clocks are in play in most
 * tests: the delays of the service run in real time, while wait moves the page's clock forward at
 * once. So the app can give up after ten of its own seconds although hardly any real time has gone
 * by and the answer is still out.
 */
import type { Page } from '@playwright/test';
import { button, expect, openLink, press, signIn, test } from './campus';

/** Longer than a walk takes, by the clock on the wall. */
const SILENT = 5_000;
const NO_ANSWER = 'There is no answer yet';

/** Waits by the page's clock alone. */
const wait = (page: Page, ms: number) => page.clock.fastForward(ms);
const alert = (page: Page) => page.getByRole('alertdialog');
const answer = (page: Page, name: string) => alert(page).getByRole('button', { name }).click();

test('an open line that says nothing holds nobody, and nothing is lost without a word', async ({ page, service }) => {
  // Installed before the app starts, so that the timers it sets run on this clock and wait can
  // move them.
  await page.clock.install();
  await signIn(page, service);
  const hobbies = () => service.world.students.get(1).hobbyIds.length;
  const before = hobbies();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Edit: zelHobbies');
  const chosen = page.getByRole('checkbox', { checked: true });
  await chosen.first().click();
  await expect(chosen).toHaveCount(before - 1);
  await service.testSwitch('next', { path: 'setHobbies', delay: SILENT });
  await press(page, 'Save', 'Cancel');
  await expect(alert(page)).toHaveCount(0);
  // The page lives through 10 seconds in an instant, while the 5 real seconds of the delay are
  // still running. To the app this is a request that nobody answers.
  await wait(page, 10_000);
  await expect(alert(page)).toContainText(NO_ANSWER);
  await answer(page, 'Close');
  // Close ends the edit together with the alert, so no ticked boxes are left on the page.
  await expect(chosen).toHaveCount(0);

  await press(page, 'Edit: zelProfile');
  const phone = page.getByRole('textbox', { name: 'Phone number' });
  await phone.fill('070-123 45 67');
  await service.testSwitch('next', { path: 'setStudent', delay: SILENT });
  // Listens before the press, since the request may go out at once. Once it has been seen, the
  // form is surely in its sending state.
  const sent = page.waitForRequest(/setStudent/);
  await press(page, 'Save');
  await sent;
  // What were changed now would be lost.
  await expect(phone).toHaveCSS('pointer-events', 'none');
  await page.goBack();
  await expect(alert(page)).toHaveCount(0);
  await wait(page, 10_000);
  // Wait keeps the edit going. The delay was set for one request only, so after another 10 seconds
  // of the page's time a new try gets its answer and the form closes.
  await answer(page, 'Wait');
  // That try is given up, and the next one is heard.
  await wait(page, 10_000);
  await expect(phone).toHaveCount(0);
});

test('of an edit that is left before it was sent nothing more is heard', async ({ page, service }) => {
  await page.clock.install();
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, 'Edit: zelProfile');
  const phone = page.getByRole('textbox', { name: 'Phone number' });
  await phone.fill('070-123 45 67');
  await service.testSwitch('next', { path: 'student/current', delay: SILENT, status: 500 });
  // The dot in the pattern matches any character, here the slash of the path. The waiting begins
  // now, although the answer is wanted only at the end.
  const refused = page.waitForResponse(/student.current/);
  await press(page, 'Save');
  await page.goBack();
  await expect(alert(page)).toHaveCount(0);
  await wait(page, 10_000);
  await expect(alert(page)).toContainText(NO_ANSWER);
  await answer(page, 'Close');
  await expect(phone).toHaveCount(0);
  // The late 500 has to arrive before the last look. Without this wait, the absence of an alert
  // would prove nothing.
  await refused;
  await page.waitForTimeout(500);
  await expect(alert(page)).toHaveCount(0);
});

test('who has gone on is neither led nor thrown out by a late answer', async ({ page, service }) => {
  await signIn(page, service);
  await openLink(page, 'SingleZelEvent/12');
  await service.testSwitch('next', { path: 'deleteZelEvent', delay: 2000 });
  await press(page, 'More', 'Remove event', 'Remove');
  const removed = page.waitForResponse(/deleteZelEvent/);
  // Leaves while the removal is still out for 2 seconds, and goes on to the club's page before its
  // answer comes.
  await page.goBack();
  await page.getByText('Blåklinten').filter({ visible: true }).last().click();
  await removed;
  // Still on the club's page after the answer: it has led nowhere. The event itself must be gone
  // from the list one step back.
  await expect(button(page, 'Create zelEvent')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('Kvällskonsert')).toHaveCount(0);

  await page.getByRole('tab', { name: 'Feed' }).click();
  await page.getByText('Märta Ström').first().click();
  await service.testSwitch('next', { path: 'chatGroup/create', delay: 1500 });
  const created = page.waitForResponse(/chatGroup.create/);
  await press(page, 'zelChat', 'Write a post');
  // The chat is created only after the student has gone on to write a post. The half second after
  // it gives the app time to open the chat by mistake.
  await created;
  await page.waitForTimeout(500);
  await expect(page.getByRole('textbox', { name: 'What are you doing right now?' })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Write message' })).toHaveCount(0);
});

test('a club’s answer opens nothing for a student who has left, but is told', async ({ page, service }) => {
  await page.clock.install();
  await signIn(page, service, 'saga.ekdahl@student.example');
  await openLink(page, 'SingleZelEvent/17');
  await press(page, 'Buy ticket', 'Select');
  await service.testSwitch('next', { path: 'becomeMembers', delay: 3000 });
  const answered = page.waitForResponse(/becomeMembers/);
  // Goes back before the club has answered. The alert about the silence comes first and is closed,
  // and the real answer follows later.
  await press(page, 'Become member', 'Back');
  await wait(page, 10_000);
  await answer(page, 'Close');
  await expect(button(page, 'Select')).toBeVisible();
  await answered;
  // The application did go through, so its outcome is still told, over the page where the student
  // is now.
  await expect(alert(page)).toContainText('Your application is complete');
  await expect(page.getByRole('button', { name: 'Close', exact: true })).toHaveCount(0);
});
