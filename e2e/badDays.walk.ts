import { button, expect, isStored, openLink, press, signIn, test } from './campus';

test('what storage holds may be broken', async ({ page, service }) => {
  await signIn(page, service);
  await page.evaluate(() => {
    localStorage.setItem('feed', '{"list":');
    localStorage.setItem('user', '{"current":null,"memberships":7}');
  });
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Like', exact: true }).first()).toBeVisible();
});

test('a link that leads nowhere says so and leads back', async ({ page, service }) => {
  await signIn(page, service);
  await openLink(page, 'no/such/page');
  await expect(page.getByText('Something has gone wrong')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
});

test('a link into a tab opens above its first screen', async ({ page, service }) => {
  await signIn(page, service);
  await openLink(page, 'Company/1');
  await expect(page.getByText('zelEmployer')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await expect(page.getByRole('button', { name: 'Write a post' })).toBeVisible();
});

test('without the service the app still starts, and says what is wrong', async ({ page, service }) => {
  await signIn(page, service);
  await expect(page.getByRole('button', { name: 'Like', exact: true }).first()).toBeVisible();
  await isStored(page, 'feed');
  await page.route('**/api/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('button', { name: 'Like', exact: true }).first()).toBeVisible();
  await page.getByText('Åke Öberg').first().click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
});

test('without the service the student still shows at a door which clubs they belong to', async ({ page, service }) => {
  await signIn(page, service);
  await press(page, 'Menu');
  await expect(button(page, 'Norra Nationen')).toBeVisible();
  await page.waitForFunction(() => localStorage.getItem('user')?.includes('Norra Nationen'));
  await page.route('**/api/**', (route) => route.abort());
  await page.reload();
  await press(page, 'Menu', 'zelCard', 'Norra Nationen');
  await expect(page.getByText('zelMembership')).toBeVisible();
});
