/*
 * Visits the main pages one after another and runs axe-core on each, failing where it finds a
 * critical violation. The library is put into the page once after signing in, and the steps then
 * move about within the app.
 */
import type { Page } from '@playwright/test';
import type { AxeResults } from 'axe-core';
import { expect, signIn, test } from './campus';

/** What would stop somebody who hears the page instead of seeing it. */
async function obstacles(page: Page) {
  const { violations } = await page.evaluate(() => (globalThis as unknown as { axe: Axe }).axe.run());
  // Lesser violations are left out. The rule and the markup of its first element are returned, so
  // a failure says what to look for.
  return violations.filter(({ impact }) => impact === 'critical').map(({ id, nodes }) => `${id}: ${nodes[0].html}`);
}

interface Axe {
  run: () => Promise<AxeResults>;
}

test('the main pages can be heard', async ({ page, service }) => {
  await signIn(page, service);
  await page.addScriptTag({ path: require.resolve('axe-core') });
  const visible = { visible: true };
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  // Run in the order written, each from where the one before ended: `chats`, for instance, first
  // has to go back from the menu.
  const steps: Record<string, () => Promise<void>> = {
    feed: async () => {},
    event: () => page.getByRole('link', { name: 'Brädspelsnatt' }).filter(visible).first().click(),
    clubs: () => tab('Clubs'),
    club: () => page.getByText('Blåklinten').filter(visible).first().click(),
    notifications: () => tab('Notifications'),
    profile: () => tab('Profile'),
    search: async () => {
      await page.getByRole('button', { name: 'Search' }).filter(visible).click();
      await page.getByRole('textbox', { name: 'Search' }).fill('an');
    },
    menu: async () => {
      await tab('Feed');
      await tab('Feed');
      await page.getByRole('button', { name: 'Menu' }).click();
    },
    chats: async () => {
      await page.getByRole('button', { name: 'Back' }).filter(visible).click();
      await page.getByRole('button', { name: 'Chat' }).filter(visible).first().click();
    },
    chat: () => page.getByRole('button', { name: /ago/ }).filter(visible).first().click(),
  };
  for (const [name, open] of Object.entries(steps)) {
    await open();
    // A page that is still loading would be checked without its contents, so visible progress bars
    // have to go first.
    await expect(page.getByRole('progressbar').filter(visible)).toHaveCount(0);
    expect(await obstacles(page), name).toEqual([]);
  }
});
