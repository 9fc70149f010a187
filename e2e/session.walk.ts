import type { Page } from '@playwright/test';
import { expect, signUp, test } from './campus';

const FIRST = 'forsta@student.example';
const SECOND = 'andra@student.example';

const stored = (page: Page) => page.evaluate(() => localStorage.getItem('user') ?? '');

test.describe('a mailed link signs in whom it was sent to, whoever began to sign up on this phone before', () => {
  for (const [trouble, name, body] of [
    ['the first one is slow to load', 'next', { path: '/student/current', delay: 1500 }],
    ['renewing the first sign-in is slow', 'next', { path: '/auth/v2/signIn', delay: 1500 }],
    ['renewing the first sign-in is refused', 'refuse', { refuse: true }],
    ['the second sign-in fails at first', 'next', { path: '/auth/v2/signUp', status: 500 }],
  ] as const) {
    test(trouble, async ({ page, service }) => {
      const firstName = page.getByRole('textbox', { name: /First name/ });
      await signUp(page, service, FIRST);
      await expect(firstName).toBeVisible();
      await page.waitForTimeout(500);
      if (!trouble.includes('load')) await service.testSwitch('expire', { email: FIRST });
      await service.testSwitch(name, body);

      await signUp(page, service, SECOND);
      await expect(firstName).toBeVisible();
      await expect(firstName).toHaveValue('');
      // Whatever was late has come by now.
      await page.waitForTimeout(2000);
      await expect(page.getByRole('alertdialog')).toHaveCount(0);
      expect(await stored(page)).toContain(SECOND);
      expect(await stored(page)).not.toContain(FIRST);
    });
  }
});
