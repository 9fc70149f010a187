import type { Page } from '@playwright/test';
import { inDays } from '../service/world/time';
import { expect, signIn, test } from './campus';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

test('what another promoter does meanwhile is kept, or told where it stands in the way', async ({ page, service }) => {
  test.slow();
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await button(page, name).click();
  };
  const field = (name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last();
  const pickDate = async (name: RegExp, days: number) => {
    await press(name);
    await page.locator('input[type=datetime-local]').fill(inDays(days, 12).slice(0, 16).replace(' ', 'T'));
    await press('Select');
  };
  const { events, shop } = service.world;
  const event = events.all.find(({ visible }) => !visible);
  if (!event) throw new Error('The world has lost its unpublished event');
  await signIn(page, service);
  await page.goto(`/?link=${encodeURIComponent(`zeltora://SingleZelEvent/${event.id}`)}`);
  await expect(button(page, 'Publish event')).toBeVisible();
  const changes = { name: 'Kvällskonsert i kyrkan', start: inDays(8, 7), otherClubIds: [2] };
  Object.assign(event, changes);
  await press('Publish event', 'Publish');
  await expect(button(page, 'Publish event')).toBeHidden();
  expect(event).toMatchObject({ ...changes, visible: true });

  await press('Create ticket');
  await field('Ticket name').fill('Kyrkbänk');
  await field('Ticket description').fill('Ta med en tröja.');
  await field('Number of tickets per user').fill('2');
  await page.getByRole('switch', { name: 'Fixed number of tickets' }).click();
  await field('Number of fixed tickets').fill('50');
  await pickDate(/^Ticket release/, -1);
  await pickDate(/^Ticket sales closes/, 1);
  event.totalNumberOfTickets = 40;
  await press('Save');
  await expect(page.getByText(/^Cannot be more than sold tickets/)).toBeVisible();
  await field('Number of fixed tickets').fill('40');
  await press('Save', 'Buy ticket', 'Create form: Kyrkbänk');

  const offer = shop.offers.at(-1);
  const question = { questionId: 900, questionText: 'Sopran?', questionType: 'STRING', mandatory: true, position: 1 };
  const ask = (id: number) => {
    for (const form of shop.forms) if (form.offerId === offer?.id) form.offerId = undefined;
    shop.forms.push({
      id,
      offerId: offer?.id,
      description: 'Stämmor',
      questions: [{ ...question, choices: [] }],
    } as never);
  };
  await field('Form description').fill('Inför tåget');
  await press('Add question');
  await field('Question').fill('Allergi?');
  await press(/^Answer type/);
  await page.getByRole('radio', { name: 'Text' }).click();
  await press('Select');
  ask(901);
  await press('Create');
  await expect(page.getByText(/has been changed since you opened it/)).toBeVisible();
  await press('OK', 'Create');
  await expect(page.getByText('Form description')).toBeHidden();
  ask(902);
  await press('Edit form: Kyrkbänk');
  await expect(field('Form description')).toHaveValue('Stämmor');

  await press('Close', 'Back');
  await expect(button(page, 'Guest list')).toBeVisible();
  shop.offers.pop();
  await press('Refresh');
  await expect(page.getByText('No tickets created').first()).toBeVisible();
  await expect(button(page, 'Guest list')).toBeHidden();

  if (!offer) throw new Error('The ticket was not created');
  shop.offers.push(offer);
  const bought = { studentId: 2, orderId: 0, lineId: 0, identifier: 'K1', status: 'PAID', price: 0 } as const;
  service.world.orders.units.push({ ...bought, id: 903, offerId: offer.id });
  await press('More', 'Remove event', 'Remove');
  await expect(page.getByText(/cannot delete an event where tickets/)).toBeVisible();
});
