import { expect, signIn, test } from './campus';

const EMAIL = 'orjan.bergqvist@student.example';

test('a locked ticket opens to its code, and what needs it comes along into the cart', async ({ page, service }) => {
  test.slow();
  const press = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
  const shown = (text: string) =>
    expect(page.getByText(text, { exact: true }).filter({ visible: true }).last()).toBeVisible();
  await signIn(page, service, EMAIL);
  await page.goto(`/?link=${encodeURIComponent('zeltora://SingleZelEvent/2')}`);
  await press('Buy ticket');

  await press('Buy ticket: Sexmästeriet');
  await press('Unlock');
  const code = page.getByRole('textbox', { name: 'Enter code' });
  await code.fill('nope');
  await press('Unlock');
  await page.getByRole('alertdialog').getByRole('button').click();
  await code.fill('bal1');
  await press('Unlock');
  await press('One more');
  await press('Add to cart');
  // The offer costs as much as the cart.
  await expect(page.getByRole('button', { name: 'Start checkout' })).toBeVisible();
  await shown('0 SEK');

  await page.goto(`/?link=${encodeURIComponent('zeltora://SingleZelEvent/2')}`);
  await page.getByRole('link', { name: 'I baren' }).click();
  await press('Dryckeskort, 200 SEK');
  await shown('Missing required tickets');
  await press('Student, 450 SEK');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'One more' }).click();
  await sheet.getByRole('button', { name: 'Save' }).click();
  await press('One more');
  await press('One more');
  // What is in the cart already is not added once more.
  for (const path of ['addToOrder', 'addToOrder']) await service.testSwitch('next', { path, drop: true, after: true });
  await press('Add to cart');
  await shown('850 SEK');

  await page
    .getByRole('button', { name: /Dryckeskort/ })
    .filter({ visible: true })
    .last()
    .click();
  await press('One fewer');
  // Another phone has put two more into it meanwhile.
  const { orders, students } = service.world;
  const offer = orders.offer(10)!;
  orders.setQuantity(orders.cartFor(students.findByEmail(EMAIL)!.id, offer), offer, 4);
  await press('Update cart');
  await shown('1050 SEK');
});
