import { button, expect, press, signIn, signUp, test } from './campus';

test('the way back closes what lies on top, unless it is being sent, and leaves on the first screen', async ({
  page,
  service,
}) => {
  const name = page.getByRole('textbox', { name: 'Name', exact: true });
  const goBack = async () => {
    // After each step the page is held anew, a little later.
    await page.waitForFunction(() => history.state);
    await page.goBack();
  };
  const edit = async () => {
    await press(page, 'More');
    await press(page, 'Edit information');
  };
  await page.goto('/mail');
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('link', { name: 'Blåklinten', exact: true }).click();
  await press(page, 'More');
  await expect(button(page, 'Edit information')).toBeVisible();
  await goBack();
  await expect(button(page, 'Edit information')).toHaveCount(0);

  await edit();
  await name.fill('Rödklinten');
  await page.getByRole('button', { name: /^Interest tags/ }).click();
  await expect(page.getByRole('checkbox').first()).toBeVisible();
  await goBack();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await goBack();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(name).toHaveValue('Rödklinten');
  await service.testSwitch('next', { path: 'updateZelClub', delay: 1500 });
  const sent = page.waitForRequest(/updateZelClub/);
  await press(page, 'Save');
  await sent;
  await goBack();
  await page.waitForTimeout(500);
  await expect(name).toHaveValue('Rödklinten');
  await expect(name).toHaveCount(0);

  await edit();
  await expect(name).toHaveValue('Rödklinten');
  await goBack();
  await expect(name).toHaveCount(0);
  await expect(button(page, 'More')).toBeVisible();
  await goBack();
  await expect(button(page, 'More')).toHaveCount(0);
  await goBack();
  await expect(page).toHaveURL(/mail$/);
});

test('the way back from the first step of a sign-up leads to no second sign-up', async ({ page, service }) => {
  await page.goto('/mail');
  await signUp(page, service, 'ny.student@student.example');
  await page.getByRole('textbox', { name: /First name/ }).click();
  await page.goBack();
  await expect(page).toHaveURL(/mail$/);
});
