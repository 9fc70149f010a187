/*
 * Plays both sides of a ticket sale: one student makes and edits a ticket with a form while
 * another buys it, and a hidden ticket is unlocked by a code and shown without a connection. The
 * later checks rest on what was typed earlier, such as the limit per user, the order of the
 * questions and the closing date. Small helpers fill the fields that return in each form, and the
 * answers are read from the service's own world at the end.
 */
import type { Page } from '@playwright/test';
import { inDays } from '../service/world/time';
import { expect, openLink, press, signIn, test } from './campus';

async function openEvent(page: Page) {
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('tab', { name: 'zelEvents' }).click();
  await page.getByRole('link', { name: 'Glöggmingel' }).first().click();
}

test('a promoter sells a ticket with questions, which its buyers answer', async ({ page, service, browser }) => {
  test.slow();
  // Screens underneath may hold fields with the same name, so hidden ones are left out and the
  // last of the others is taken.
  const fill = (name: string, text: string) =>
    page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last().fill(text);
  const pickDate = async (name: RegExp, days: number) => {
    await press(page, name);
    // The input wants a date and a time to the minute, joined by a T. The first 16 characters
    // reach as far as the minutes, and the space between becomes the T: YYYY-MM-DD HH:mm turns
    // into YYYY-MM-DDTHH:mm.
    await page.locator('input[type=datetime-local]').fill(inDays(days, 12).slice(0, 16).replace(' ', 'T'));
    await press(page, 'Select');
  };
  const pickType = async (type: string) => {
    await press(page, /^Answer type/);
    await page.getByRole('radio', { name: type }).click();
    await press(page, 'Select');
  };
  await signIn(page, service);
  await openEvent(page);

  await press(page, 'Create ticket');
  await fill('Ticket name', 'Glöggbiljett');
  await fill('Ticket description', 'Glögg och lussekatt.');
  // Released yesterday, so that it can be bought at once, and sold until the day after tomorrow,
  // which matters when the event is moved further down.
  await pickDate(/^Ticket release/, -1);
  await pickDate(/^Ticket sales closes/, 2);
  await press(page, 'Save');
  await expect(page.getByText('Must be a number')).toBeVisible();
  await fill('Number of tickets per user', '2');
  // Set after the form itself has held back the first Save, so the 409 meets the first request
  // that is really sent. OK closes the alert and the next Save succeeds.
  await service.testSwitch('next', { path: 'createProductOffer', status: 409 });
  await press(page, 'Save', 'OK', 'Save', 'Buy ticket', 'Create form: Glöggbiljett');

  await fill('Form description', 'Inför glöggen');
  await press(page, 'Add question');
  await fill('Question', 'Har du någon allergi?');
  await pickType('Text');
  await press(page, 'Add question');
  await fill('Question', 'Vad vill du dricka?');
  await pickType('Single choice');
  await fill('Answer options', 'Glögg');
  await press(page, 'Add: Answer options');
  // The same option a second time. With Saft that makes three entries, but the buyer must be
  // offered two.
  await fill('Answer options', 'Glögg');
  await press(page, 'Add: Answer options');
  // What was typed last counts without a press on the plus.
  await fill('Answer options', 'Saft');
  // The second question moves to the front. The stored answers follow that order: the choice
  // first, the text after it.
  await press(page, 'Move up: Question 2', 'Create');
  await expect(page.getByText('Form description')).toBeHidden();
  await press(page, 'Edit form: Glöggbiljett');
  await fill('Answer options', 'Vat');
  await page.goBack();
  // Leaving with an unsaved change asks first, and Close throws the change away. Vat must
  // therefore not turn up among the buyer's options.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Form description')).toBeHidden();
  // The ticket is renamed after its form was made. The buyer finds it under the new name and still
  // has to answer the questions.
  await press(page, 'Edit', 'Edit: Glöggbiljett');
  await fill('Ticket name', 'Lussebiljett');
  await press(page, 'Save');
  await expect(page.getByText('Lussebiljett')).toBeVisible();

  const buyer = await (await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-GB' })).newPage();
  await signIn(buyer, service, 'marta.strom@student.example');
  await openEvent(buyer);
  await press(buyer, 'Buy ticket');
  await press(buyer, 'Buy ticket: Lussebiljett');
  await press(buyer, 'One more', 'Add to cart', 'Start checkout');
  await expect(buyer.getByText('Inför glöggen')).toBeVisible();
  await expect(buyer.getByRole('radio')).toHaveCount(2);
  await buyer.getByRole('radio', { name: 'Saft' }).click();
  await buyer.getByRole('textbox', { name: 'Har du någon allergi?' }).fill('Nötter');
  await press(buyer, 'Move on');
  await expect(buyer.getByText('Thanks for your purchase!')).toBeVisible();
  await press(buyer, 'Close');
  await press(buyer, 'Buy ticket: Lussebiljett');
  // One ticket bought out of the 2 per user that were typed in when it was made.
  await expect(buyer.getByText('1/2 products bought')).toBeVisible();

  await press(page, 'Back', 'More', 'Edit information');
  // The event now ends tomorrow, a day before the ticket's sale was to close.
  await pickDate(/^Start date/, 1);
  await pickDate(/^End date/, 1);
  // The tickets would be sold longer than that.
  await press(page, 'Save', 'Handle tickets', 'Edit', 'Edit: Lussebiljett');
  await expect(page.getByText('Somebody has bought it already.')).toBeVisible();
  // Lists are compared by length as well, so there must be two answers and a single choice in the
  // first. The empty object accepts that choice whatever it holds.
  expect(service.world.orders.answers.at(-1)).toMatchObject({
    answers: [{ choiceAnswers: [{}] }, { textAnswer: 'Nötter' }],
  });
});

test('a ticket behind a QR code is sold to whoever has scanned it, and shown at the door from its event’s page', async ({
  page,
  service,
}) => {
  const scan = async (code: string) => {
    await press(page, 'Unlock');
    await page.getByRole('textbox', { name: 'Text of the QR code' }).fill(code);
    await press(page, 'Use code');
  };
  await signIn(page, service, 'marta.strom@student.example');
  await openLink(page, 'SingleZelEvent/2');
  await press(page, 'Buy ticket');
  await press(page, 'Buy ticket: Jobbare');
  // A code that does not fit brings an alert and leaves the ticket locked, so scan has to press
  // Unlock again for the next one.
  await scan('ZELTORA-9');
  await press(page, 'OK');
  await scan('ZELTORA-17');
  await press(page, 'One more', 'Add to cart', 'Start checkout');
  await expect(page.getByText('Thanks for your purchase!')).toBeVisible();
  await press(page, 'Close', 'Back');
  // Waits until the purchase has reached the event's page, because after the connection is cut it
  // could no longer be fetched.
  await expect(page.getByRole('button', { name: 'Show my purchases' })).toBeVisible();

  // At the door there is no connection, and the app was closed on the way.
  await page.route('**/api/**', (route) => route.abort());
  // Only requests under /api/ fail, so the app itself still loads. With its memory gone, the
  // ticket and its code can come from nowhere but the device's storage.
  await page.goto('/');
  await press(page, 'Menu', 'My tickets', 'Bal på slottet', 'Show my purchases');
  await expect(page.getByRole('img', { name: 'QR code of the ticket' })).toBeVisible();
});
