/*
 * Follows a session from the mailed link through later starts, renewal and refusal to the demand
 * for a newer app. The tests sign in with the real screens or a helper, change the state of the
 * session or the minimum version at the service, and then look at where the app ends up. Alerts
 * and buttons are counted and not merely looked for, since saying the same thing twice would be a
 * failure too.
 */
import { expect, isStored, openSignInLink, signIn, signUp, test } from './campus';

test('a returning student logs in by mail and stays signed in', async ({ page, service }) => {
  const email = 'marta.strom@student.example';
  await page.goto('/');
  await page.getByRole('button', { name: 'Login' }).click();
  await page.getByRole('button', { name: /mail/i }).click();
  // Typed with a space on either side. The link is later looked up under the bare address, so the
  // spaces must be gone by the time it is sent.
  await page.getByRole('textbox').fill(` ${email} `);
  await page.getByRole('button', { name: 'Log in with email' }).click();
  await expect(page.getByText(email)).toBeVisible();

  await page.goto(await service.newestLink(email));
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  // The next start reads the session from the device. Leaving the page before it was written would
  // test a start without one.
  await isStored(page, 'secure.authentication');
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();

  // A link for the student who is signed in already simply leads to the feed, while a link for
  // somebody else brings an alert.
  await page.goto(await service.newestLink(email));
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await openSignInLink(page, service, 'asa.sjoberg@student.example');
  await expect(page.getByRole('alertdialog')).toHaveCount(1);
  await expect(page.getByRole('alertdialog')).toContainText('You are already signed in');
});

test('an expired token is renewed without a word', async ({ page, service }) => {
  await signIn(page, service);
  await service.testSwitch('expire', { email: 'asa.sjoberg@student.example' });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Åsa Sjöberg', { exact: true }).filter({ visible: true }).first()).toBeVisible();
  // The profile also shows from what the device has stored: only a new token tells that she was signed in again.
  await expect.poll(() => service.world.accounts.sessions.some(({ studentId }) => studentId === 1)).toBe(true);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a sign-in that the service refuses ends on the welcome screen with one alert', async ({ page, service }) => {
  await signIn(page, service);
  // What the start still asks for would be refused before the press below.
  await expect(page.getByRole('button', { name: 'Like', exact: true }).first()).toBeVisible();
  // The feed shows before the last requests of the start are through. The pause lets them end, so
  // that the refusal meets the press on the tab.
  await page.waitForTimeout(500);
  await service.testSwitch('expire', { email: 'asa.sjoberg@student.example' });
  // Both switches are needed: an expired session alone would be renewed quietly, and a refusal
  // alone would not be noticed while the session holds.
  await service.testSwitch('refuse', { refuse: true });
  await page.getByRole('tab', { name: 'Profile' }).click();
  // Opening the profile may send several requests, and each could report the refusal. They have to
  // share one alert.
  await expect(page.getByRole('alertdialog')).toHaveCount(1);
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  // Closing the alert must not uncover a second one behind it.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

for (const [email, open] of [
  ['marta.strom@student.example', signIn],
  ['ny.student@student.example', signUp],
] as const) {
  test(`an old app is told to update, once: ${email}`, async ({ page, service }) => {
    // Set before the app is opened, so that its very first start already finds itself too old.
    await service.testSwitch('version', { minimum: '99.0.0' });
    // The helper may wait for a screen that the demand to update keeps away. Its failure is
    // dropped, because the count of Update buttons decides the test.
    await open(page, service, email).catch(() => undefined);
    await expect(page.getByRole('button', { name: 'Update' })).toHaveCount(1);
  });
}
