import { button, expect, openLink, press, signIn, test } from './campus';

const EMAIL = 'orjan.bergqvist@student.example';

test('a locked ticket opens to its code, and what needs it comes along into the cart', async ({ page, service }) => {
  test.slow();
  const shown = (text: string) =>
    expect(page.getByText(text, { exact: true }).filter({ visible: true }).last()).toBeVisible();
  await signIn(page, service, EMAIL);
  await openLink(page, 'SingleZelEvent/2');
  await press(page, 'Buy ticket');

  await press(page, 'Buy ticket: Sexmästeriet');
  await press(page, 'Unlock');
  const code = page.getByRole('textbox', { name: 'Enter code' });
  await code.fill('nope');
  await press(page, 'Unlock');
  await page.getByRole('alertdialog').getByRole('button').click();
  await code.fill('bal1');
  await press(page, 'Unlock');
  await press(page, 'One more');
  await press(page, 'Add to cart');
  // The offer costs as much as the cart.
  await expect(page.getByRole('button', { name: 'Start checkout' })).toBeVisible();
  await shown('0 SEK');

  await openLink(page, 'SingleZelEvent/2');
  await page.getByRole('link', { name: 'I baren' }).click();
  await press(page, 'Dryckeskort, 200 SEK');
  await shown('Missing required tickets');
  await press(page, 'Student, 450 SEK');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'One more' }).click();
  await sheet.getByRole('button', { name: 'Save' }).click();
  await press(page, 'One more');
  await press(page, 'One more');
  // What is in the cart already is not added once more.
  for (const path of ['addToOrder', 'addToOrder']) await service.testSwitch('next', { path, drop: true, after: true });
  await press(page, 'Add to cart');
  await shown('850 SEK');

  const card = button(page, /Dryckeskort/);
  await card.click();
  await press(page, 'One fewer');
  // Another phone has put two more into it meanwhile.
  const { orders, students } = service.world;
  const offer = orders.offer(10)!;
  orders.setQuantity(orders.cartFor(students.findByEmail(EMAIL)!.id, offer), offer, 4);
  await press(page, 'Update cart');
  await shown('1050 SEK');

  // Who closes the page while the cart is looked up has changed it all the same.
  await card.click();
  await service.testSwitch('next', { path: 'order/orders', delay: 1500 });
  await press(page, 'One fewer', 'Update cart', 'Close');
  await shown('850 SEK');
});
