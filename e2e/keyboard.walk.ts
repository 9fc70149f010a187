import { expect, signIn, test } from './campus';

test('Space chooses tabs, and the keyboard skips those behind', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Notifications' }).focus();
  await page.keyboard.press('Space');
  await expect(page.getByRole('tab', { name: 'Notifications' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: 'Menu' })).toBeHidden();
});

test('a search result opens by keyboard alone', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('button', { name: 'Search' }).focus();
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'Search' }).focus();
  await page.keyboard.type('academic');
  const result = page.getByRole('link', { name: /Academic Writing/ });
  await expect(result).toBeVisible();
  for (let presses = 0; presses < 12 && !(await result.evaluate((link) => link === document.activeElement)); presses++)
    await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Go, go, go!' })).toBeVisible();
});
