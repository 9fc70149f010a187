import { expect, signIn, test } from './campus';

const ASA = 'asa.sjoberg@student.example';

test('two students become buddies, give each other traits and read each other', async ({ browser, service }) => {
  test.slow();
  const open = async (email: string) => {
    const context = await browser.newContext({ baseURL: service.origin, viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await signIn(page, service, email);
    return page;
  };
  const asa = await open(ASA);
  const other = await open('elsa.nordin@student.example');

  await asa.getByText('Elsa Nordin').filter({ visible: true }).first().click();
  await asa.getByRole('button', { name: 'Become buddies' }).filter({ visible: true }).first().click();
  await expect(asa.getByText('Request sent').filter({ visible: true }).first()).toBeVisible();

  await other.getByText('Åsa Sjöberg').filter({ visible: true }).first().click();
  await other.getByRole('button', { name: 'Accept the request' }).filter({ visible: true }).first().click();
  await other.getByRole('checkbox').filter({ visible: true }).first().click();
  await service.testSwitch('next', { path: 'addGivenCharacteristics', after: true, drop: true });
  await other.getByRole('button', { name: 'Save' }).click();
  await expect(other.getByText('(1)').filter({ visible: true }).first()).toBeVisible();

  await asa.getByRole('tab', { name: 'Feed' }).click();
  await asa.getByRole('button', { name: 'Write a post' }).click();
  await asa.getByRole('textbox', { name: 'What are you doing right now?' }).fill('Lunch @Elsa');
  await asa.getByRole('dialog').getByRole('button', { name: 'Elsa Nordin' }).click();
  await service.testSwitch('next', { path: 'createStudentPost', after: true, drop: true });
  await asa.getByRole('button', { name: 'Publish' }).click();
  await expect(asa.getByRole('link', { name: '@Elsa Nordin' })).toBeVisible();

  await other.goto('/');
  await other.getByRole('button', { name: 'Refresh' }).click();
  await other.getByRole('link', { name: '@Elsa Nordin' }).click();
  await expect(other.getByRole('heading', { name: 'Elsa Nordin' })).toBeVisible();
});
