import { expect, signIn, test } from './campus';

test('an event is found, followed and written about, and says so wherever it stands', async ({ page, service }) => {
  await signIn(page, service);
  // The screens underneath stay drawn.
  const front = (role: 'button' | 'link' | 'tab', name: string) =>
    page.getByRole(role, { name, exact: true }).filter({ visible: true }).first();
  const shown = (text: string) => expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

  await front('tab', 'Clubs and events').click();
  await front('tab', 'zelEvents').click();
  await front('link', 'Tentaplugg med fika').click();

  await service.testSwitch('next', { path: '/api/follow/create', status: 409 });
  await front('button', 'Show genuine interest').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  // Whoever changes their mind twice on a slow line gets what they wanted last.
  await service.testSwitch('next', { path: '/api/follow/create', delay: 4000 });
  await front('button', 'Show genuine interest').click();
  for (const wish of ['Stop show genuine interest', 'Show genuine interest']) {
    await front('button', 'More').click();
    await page.getByRole('dialog').getByRole('button', { name: wish, exact: true }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  await shown('Showing genuine interest');

  await front('button', 'Share something about the event').click();
  await page.getByRole('textbox').filter({ visible: true }).fill('Vem tar med kaffet?');
  await front('button', 'Publish').click();
  await shown('Vem tar med kaffet?');

  await front('button', 'Back').click();
  await shown('Showed interest');
});
