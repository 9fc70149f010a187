/*
 * Checks whose session counts when sign-ins overlap, fail, are repeated or are shared by two tabs.
 * The tests bring about trouble through the service's switches, then go on in the page as a
 * student would and compare the fields, the alerts and the local storage. The order matters
 * throughout: a switch is set after the steps that must still succeed and before the one that is
 * to meet it.
 */
import type { Page } from '@playwright/test';
import { expect, isStored, signIn, signUp, test } from './campus';

const FIRST = 'forsta@student.example';
const SECOND = 'andra@student.example';

const firstName = (page: Page) => page.getByRole('textbox', { name: /First name/ });
/**
 * A missing entry becomes an empty string, so that a failed comparison shows text instead of
 * stumbling over null.
 */
const storedStudent = (page: Page) => page.evaluate(() => localStorage.getItem('user') ?? '');

test.describe('a mailed link signs in whom it was sent to, whoever began to sign up on this phone before', () => {
  // Each row holds the test's title, whether the first session is expired beforehand, and the name
  // and body of the switch that is set before the second sign-up.
  for (const [trouble, isExpired, name, body] of [
    ['the first one is slow to load', false, 'next', { path: '/student/current', delay: 1000 }],
    ['renewing the first sign-in is slow', true, 'next', { path: '/auth/v2/signIn', delay: 1000 }],
    ['renewing the first sign-in is refused', true, 'refuse', { refuse: true }],
    ['the second sign-in fails at first', true, 'next', { path: '/auth/v2/signUp', status: 500 }],
  ] as const) {
    test(trouble, async ({ page, service }) => {
      // The name tells the two students apart on the same form: the first one's field is filled
      // with it, the second one's must be empty.
      service.world.students.add(FIRST, 'email').firstName = 'Anna';
      await signUp(page, service, FIRST);
      await expect(firstName(page)).toHaveValue('Anna');
      // The second sign-up has to meet a device that already holds the first student, so the test
      // waits until that is written.
      await isStored(page, 'user');
      if (isExpired) await service.testSwitch('expire', { email: FIRST });
      await service.testSwitch(name, body);

      await signUp(page, service, SECOND);
      await expect(firstName(page)).toHaveValue('');
      // What was late has come by then.
      await page.waitForTimeout(1200);
      // The wait of 1200 ms outlasts the longest delay in the table, 1000 ms, so an alert from a
      // late answer would be up by now.
      await expect(page.getByRole('alertdialog')).toHaveCount(0);
      expect(await storedStudent(page)).toContain(SECOND);
    });
  }
});

test('a student who is refused half-way through the first steps can begin again', async ({ page, service }) => {
  Object.assign(service.world.students.add(FIRST, 'email'), { studentStatus: 'ACTIVE', hasSetExpectedExam: true });
  await signUp(page, service, FIRST);
  await page.getByRole('checkbox', { name: 'Sport' }).click();
  await service.testSwitch('expire', { email: FIRST });
  // Expiring alone would lead to a quiet renewal. With the renewal refused too, the next step
  // can't be saved and the sign-in is lost.
  await service.testSwitch('refuse', { refuse: true });
  await page.getByRole('button', { name: 'Move on' }).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.getByRole('button', { name: 'Create account' }).click();
  await expect(page.getByRole('button', { name: /mail/i })).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a link that is pressed again leads back to the step', async ({ page, service }) => {
  await signUp(page, service, FIRST);
  await expect(firstName(page)).toBeVisible();
  await isStored(page, 'secure.authentication');
  // The service takes a link twice only within seconds.
  for (const { used } of service.world.accounts.links.values()) if (used) used.time = 0;
  await page.goto(await service.newestLink(FIRST));
  await expect(firstName(page)).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('two tabs share one sign-in, and its end', async ({ page, service }) => {
  let starts = 0;
  await signIn(page, service);
  const other = await page.context().newPage();
  await other.goto('/');
  await expect(other.getByRole('button', { name: 'Like', exact: true }).first()).toBeVisible();
  // Counting begins after both tabs have loaded, so a number above 0 means that the first tab was
  // loaded again.
  page.on('load', () => starts++);

  await service.testSwitch('expire', { email: 'asa.sjoberg@student.example' });
  await other.getByRole('tab', { name: 'Profile' }).click();
  // The other tab must have its new session before renewals are refused, or its own would be
  // refused. From then on the first tab can only go on with what the other one has stored.
  await expect.poll(() => service.world.accounts.sessions.some(({ studentId }) => studentId === 1)).toBe(true);
  await service.testSwitch('refuse', { refuse: true });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Åsa Sjöberg', { exact: true }).filter({ visible: true }).first()).toBeVisible();
  await page.waitForTimeout(500);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(starts).toBe(0);

  // The browser reports a change of the storage to the other tabs of the same origin, not to the
  // one that made it. The first tab has to notice the end by itself, without a press.
  await other.evaluate(() => localStorage.clear());
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});
