import { inDays } from '../service/world/time';
import { button, expect, openLink, press, signIn, test } from './campus';

test('what another promoter does meanwhile is kept, or told where it stands in the way', async ({ page, service }) => {
  test.slow();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last();
  const pickDate = async (name: RegExp, days: number) => {
    await press(page, name);
    await page.locator('input[type=datetime-local]').fill(inDays(days, 12).slice(0, 16).replace(' ', 'T'));
    await press(page, 'Select');
  };
  const { events, shop } = service.world;
  const event = events.all.find(({ visible }) => !visible);
  if (!event) throw new Error('The world has lost its unpublished event');
  await signIn(page, service);
  await openLink(page, `SingleZelEvent/${event.id}`);
  await expect(button(page, 'Publish event')).toBeVisible();
  const changes = { name: 'Kvällskonsert i kyrkan', start: inDays(8, 7), otherClubIds: [2] };
  Object.assign(event, changes);
  await press(page, 'Publish event', 'Publish');
  await expect(button(page, 'Publish event')).toBeHidden();
  expect(event).toMatchObject({ ...changes, visible: true });

  await press(page, 'Create ticket');
  await field('Ticket name').fill('Kyrkbänk');
  await field('Ticket description').fill('Ta med en tröja.');
  await field('Number of tickets per user').fill('2');
  await page.getByRole('switch', { name: 'Fixed number of tickets' }).click();
  await field('Number of fixed tickets').fill('50');
  await pickDate(/^Ticket release/, -1);
  await pickDate(/^Ticket sales closes/, 1);
  event.totalNumberOfTickets = 40;
  await press(page, 'Save');
  await expect(page.getByText(/^Cannot be more than sold tickets/)).toBeVisible();
  event.totalNumberOfTickets = 60;
  const newest = page.waitForResponse(/createProductOfferData/);
  await press(page, 'Save');
  await newest;
  await press(page, 'Save', 'Buy ticket', 'Create form: Kyrkbänk');

  const offer = shop.offers.at(-1);
  const question = { questionType: 'STRING', mandatory: true, choices: [] };
  const ask = (id: number, ...texts: string[]) => {
    for (const form of shop.forms) if (form.offerId === offer?.id) form.offerId = undefined;
    shop.forms.push({
      id,
      offerId: offer?.id,
      description: 'Stämmor',
      questions: texts.map((questionText, place) => ({ ...question, questionText, questionId: 10 * id + place })),
    } as never);
  };
  await field('Form description').fill('Inför tåget');
  await press(page, 'Add question');
  await field('Question').fill('Allergi?');
  await press(page, /^Answer type/);
  await page.getByRole('radio', { name: 'Text' }).click();
  await press(page, 'Select');
  ask(901, 'Sopran?');
  await press(page, 'Create');
  await expect(page.getByText('Form description')).toBeHidden();
  expect(shop.forms.at(-1)).toMatchObject({
    description: 'Inför tåget',
    questions: [{ questionText: 'Allergi?' }, { questionText: 'Sopran?' }],
  });
  ask(902, 'Sopran?', 'Alt?', 'Bas?');
  await press(page, 'Edit form: Kyrkbänk');
  await expect(field('Form description')).toHaveValue('Stämmor');
  await field('Question').fill('Baryton?');
  ask(903, 'Alt?');
  await press(page, 'Save');
  await expect(page.getByRole('alertdialog')).toHaveText(/removed this meanwhile.*\?Baryton\?Cancel/);
  await press(page, 'Save');
  await expect(page.getByText('Form description')).toBeHidden();
  expect(shop.forms.at(-1)).toMatchObject({ questions: [{ questionText: 'Alt?' }, { questionText: 'Baryton?' }] });

  await press(page, 'Back');
  await expect(button(page, 'Guest list')).toBeVisible();
  shop.offers.pop();
  await press(page, 'Refresh');
  await expect(page.getByText('No tickets created').first()).toBeVisible();
  await expect(button(page, 'Guest list')).toBeHidden();

  if (!offer) throw new Error('The ticket was not created');
  shop.offers.push(offer);
  const bought = { studentId: 2, orderId: 0, lineId: 0, identifier: 'K1', status: 'PAID', price: 0 } as const;
  service.world.orders.units.push({ ...bought, id: 903, offerId: offer.id });
  await press(page, 'More', 'Remove event', 'Remove');
  await expect(page.getByText(/cannot delete an event where tickets/)).toBeVisible();
});

test('of two who change one thing each at the same time, neither loses the own change', async ({ page, service }) => {
  test.slow();
  const { clubs, events, posts, shop, students } = service.world;
  const shelf = shop.groups.find(({ id }) => id === 2);
  const [product, ticket] = [12, 14].map((id) => shop.offers.find((offer) => offer.id === id));
  const field = (name: string) => page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last();
  const open = (link: string) => openLink(page, link);
  /** The form is open by now, and shows what was there before the other one saved. */
  const change = async <Thing extends object>(
    thing: Thing | undefined,
    name: string,
    mine: string,
    others: Partial<Thing>,
  ) => {
    await expect(field(name)).toBeVisible();
    Object.assign(thing ?? {}, others);
    await field(name).fill(mine);
    await press(page, 'Save');
    await expect(field(name)).toBeHidden();
    expect({ ...thing }).toMatchObject(others);
    expect(Object.values(thing ?? {})).toContain(mine);
  };
  await signIn(page, service);

  await open('ZelClub/1');
  await press(page, 'More');
  await press(page, 'Edit information');
  await change(clubs.find(1), 'Name', 'Kören', { about: 'Vi sjunger i kyrkan.' });
  // Its posts are signed with the new name.
  await expect(button(page, 'Kören')).toBeVisible();
  await press(page, 'Edit: Körens butik');
  await change(shelf, 'Name', 'Kiosken', { productCategory: 'DRINKS' });
  await page.getByRole('link', { name: 'Kiosken' }).click();
  await press(page, 'Edit');
  await press(page, 'Edit: Sångbok');
  await change(product, 'Name', 'Visbok', { price: 150, productCode: 'SANG' });

  await open('SingleZelEvent/8');
  await press(page, 'More');
  await press(page, 'Edit information');
  await change(events.find(8), 'Title', 'Mässan', { otherClubIds: [3], place: 'Slottet' });
  await press(page, 'Buy ticket');
  await press(page, 'Edit');
  await press(page, 'Edit: Mässbiljett');
  await change(ticket, 'Ticket name', 'Inträde', { price: 120, maxProductsPerUser: 3 });

  await open('RootProfile');
  await press(page, 'Edit: zelProfile');
  await change(students.get(1).info, 'Phone number', '070-123 45 67', { addressCity: 'Umeå', studyPlace: 'Campus' });
  await press(page, 'Edit: zelBoards');
  await press(page, 'Edit: Business', 'Edit information');
  await change(posts.boardsOf(1)[0], 'Title', 'Affärer', { caption: 'Sedan i höstas' });
});
