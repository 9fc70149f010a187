import { expect, signIn, test } from './campus';

test('Space chooses tabs, and the keyboard skips those behind', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Notifications' }).focus();
  await page.keyboard.press('Space');
  await expect(page.getByRole('tab', { name: 'Notifications' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: 'Menu' })).toBeHidden();
});
