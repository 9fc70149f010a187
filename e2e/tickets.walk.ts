import type { Page } from '@playwright/test';
import { inDays } from '../service/world/time';
import { expect, signIn, test } from './campus';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

async function openEvent(page: Page) {
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('tab', { name: 'zelEvents' }).click();
  await page.getByRole('link', { name: 'Glöggmingel' }).first().click();
}

test('a promoter sells a ticket with questions, which its buyers answer', async ({ page, service, browser }) => {
  test.slow();
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await button(page, name).click();
  };
  const fill = (name: string, text: string) =>
    page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last().fill(text);
  const pickDate = async (name: RegExp, days: number) => {
    await press(name);
    await page.locator('input[type=datetime-local]').fill(inDays(days, 12).slice(0, 16).replace(' ', 'T'));
    await press('Select');
  };
  const pickType = async (type: string) => {
    await press(/^Answer type/);
    await page.getByRole('radio', { name: type }).click();
    await press('Select');
  };
  await signIn(page, service);
  await openEvent(page);

  await press('Create ticket');
  await fill('Ticket name', 'Glöggbiljett');
  await fill('Ticket description', 'Glögg och lussekatt.');
  await pickDate(/^Ticket release/, -1);
  await pickDate(/^Ticket sales closes/, 1);
  await press('Save');
  await expect(page.getByText('Must be a number')).toBeVisible();
  await fill('Number of tickets per user', '2');
  await service.testSwitch('next', { path: 'createProductOffer', status: 409 });
  await press('Save', 'OK', 'Save', 'Buy ticket', 'Create form: Glöggbiljett');

  await fill('Form description', 'Inför glöggen');
  await press('Add question');
  await fill('Question', 'Har du någon allergi?');
  await pickType('Text');
  await press('Add question');
  await fill('Question', 'Vad vill du dricka?');
  await pickType('Single choice');
  await fill('Answer options', 'Glögg');
  await press('Add: Answer options');
  // What was typed last counts without a press on the plus.
  await fill('Answer options', 'Saft');
  await press('Move up: Question 2', 'Create');
  await expect(page.getByText('Form description')).toBeHidden();
  await press('Edit', 'Edit: Glöggbiljett');
  await fill('Ticket name', 'Lussebiljett');
  await press('Save');
  await expect(page.getByText('Lussebiljett')).toBeVisible();

  const buyer = await (await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-GB' })).newPage();
  await signIn(buyer, service, 'marta.strom@student.example');
  await openEvent(buyer);
  await button(buyer, 'Buy ticket').click();
  await button(buyer, 'Buy ticket: Lussebiljett').click();
  for (const name of ['One more', 'Add to cart', 'Start checkout']) await button(buyer, name).click();
  await expect(buyer.getByText('Inför glöggen')).toBeVisible();
  await buyer.getByRole('radio', { name: 'Saft' }).click();
  await buyer.getByRole('textbox', { name: 'Har du någon allergi?' }).fill('Nötter');
  await button(buyer, 'Move on').click();
  await expect(buyer.getByText('Thanks for your purchase!')).toBeVisible();
  await button(buyer, 'Close').click();
  await button(buyer, 'Buy ticket: Lussebiljett').click();
  await expect(buyer.getByText('1/2 products bought')).toBeVisible();

  await press('Edit', 'Edit: Lussebiljett');
  await expect(page.getByText('Somebody has bought it already.')).toBeVisible();
  expect(service.world.orders.answers.at(-1)).toMatchObject({
    answers: [{ choiceAnswers: [{}] }, { textAnswer: 'Nötter' }],
  });
});

test('a ticket behind a QR code is sold to whoever has scanned it', async ({ page, service }) => {
  const scan = async (code: string) => {
    await button(page, 'Unlock').click();
    await page.getByRole('textbox', { name: 'Text of the QR code' }).fill(code);
    await button(page, 'Use code').click();
  };
  await signIn(page, service, 'marta.strom@student.example');
  await page.goto('/?link=zeltora://SingleZelEvent/2');
  await button(page, 'Buy ticket').click();
  await button(page, 'Buy ticket: Jobbare').click();
  await scan('ZELTORA-9');
  await button(page, 'OK').click();
  await scan('ZELTORA-17');
  for (const name of ['One more', 'Add to cart', 'Start checkout']) await button(page, name).click();
  await expect(page.getByText('Thanks for your purchase!')).toBeVisible();
});
