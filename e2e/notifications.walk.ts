import { expect, press, signIn, test } from './campus';

test('notifications stay new while the student opens one after the other, until another tab', async ({
  page,
  service,
}) => {
  await signIn(page, service);
  const tab = (name: string | RegExp) => page.getByRole('tab', { name });
  const isNew = page.getByRole('heading', { name: 'New' });
  const listed = () => page.waitForResponse(/zelNotification\/get/);
  await tab(/^Notifications/).click();
  await press(page, /wants to be your buddy/);
  await expect(isNew).toBeHidden();
  await Promise.all([listed(), press(page, 'Back')]);
  await expect(isNew).toBeVisible();

  await press(page, /wants to be your buddy/);
  await tab('Feed').click();
  await tab('Notifications').click();
  await Promise.all([listed(), press(page, 'Back')]);
  await expect(isNew).toBeHidden();
});
