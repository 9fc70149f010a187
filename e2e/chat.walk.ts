import { button, expect, press, signIn, test } from './campus';

test('two students chat live, and what was written offline can be sent again', async ({ page, browser, service }) => {
  const other = await browser.newPage({ baseURL: service.origin });
  await signIn(page, service);
  await signIn(other, service, 'marta.strom@student.example');
  await page.getByRole('button', { name: 'Chat' }).click();
  await page.getByRole('button', { name: /Märta Ström/ }).click();
  await other.getByRole('button', { name: 'Chat' }).click();
  await other.getByRole('button', { name: /Åsa Sjöberg/ }).click();

  const field = page.getByRole('textbox', { name: 'Write message' });
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await expect(send).toBeEnabled();
  await expect(other.getByRole('button', { name: 'Send', exact: true })).toBeEnabled();
  await field.fill('Ses vi klockan tre?');
  await expect(other.getByText('Åsa is writing a message')).toBeVisible();
  await send.click();
  const bubble = (text: string) => other.getByText(text, { exact: true }).filter({ visible: true });
  await expect(bubble('Ses vi klockan tre?')).toHaveCount(1);

  // The first time it is sent again unseen.
  await service.testSwitch('next', { path: '/chatMessage/create', drop: true });
  await service.testSwitch('next', { path: '/chatMessage/create', drop: true });
  await field.fill('Jag tar med anteckningarna');
  await send.click();
  await expect(page.getByText('Could not be sent, try again')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await page.getByRole('button', { name: /Märta Ström/ }).click();
  await page.getByRole('button', { name: 'Send again' }).click();
  await expect(bubble('Jag tar med anteckningarna')).toHaveCount(1);
  await expect(page.getByText('Could not be sent, try again')).toHaveCount(0);
});

test('who leaves a chat that was opened from a profile gets back to the profile', async ({ page, service }) => {
  await signIn(page, service);
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await button('Märta Ström').first().click();
  await button('zelChat').first().click();
  await button('Participants').click();
  await button('Leave chat').click();
  await button('Leave chat').last().click();
  await expect(button('New chat')).toBeVisible();
  await button('Back').click();
  await expect(page.getByText('zelProfile').filter({ visible: true })).toBeVisible();
});

test('a chat that the student has left on another device says that it is gone', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('button', { name: 'Chat' }).click();
  const entry = page.getByRole('button', { name: /Innebandy på onsdagar/ });
  await expect(entry).toBeVisible();
  const { groups } = service.world.chat;
  groups.splice(
    groups.findIndex(({ name }) => name === 'Innebandy på onsdagar'),
    1,
  );
  await entry.click();
  await expect(page.getByText('This is no longer there')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await expect(entry).toBeHidden();
});

test('a new chat finds Märta Ström by her name without its dots', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('button', { name: 'Chat' }).click();
  await page.getByRole('button', { name: 'New chat' }).click();
  await page.getByRole('dialog').getByRole('textbox').fill('marta strom');
  await expect(page.getByRole('checkbox', { name: 'Märta Ström' })).toBeVisible();
});

test('a chat that was open when the app was put away counts as read', async ({ page, service }) => {
  const { chat } = service.world;
  await signIn(page, service);
  await page.getByRole('button', { name: 'Chat', exact: true }).click();
  await page.getByRole('button', { name: /^Märta Ström/ }).click();
  await expect(page.getByText('Perfekt, vi ses där.').last()).toBeVisible();
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect.poll(() => chat.groups.some(({ unreadStudentIds }) => unreadStudentIds.includes(1))).toBe(false);
});

test('who has left a chat while it was open is no longer among its participants', async ({ page, service }) => {
  const group = service.world.chat.groups.find(({ name }) => name === 'Innebandy på onsdagar');
  const gone = service.world.students.get(group?.studentIds.at(-1) ?? 0);
  await signIn(page, service);
  await press(page, 'Chat', /Innebandy på onsdagar/);
  await expect(button(page, 'Participants')).toBeVisible();
  group?.studentIds.pop();
  await press(page, 'Participants', 'Show participants');
  await expect(page.getByText('Åsa Sjöberg').filter({ visible: true })).toBeVisible();
  await expect(page.getByText(`${gone.firstName} ${gone.lastName}`).filter({ visible: true })).toHaveCount(0);
});

test('a chat whose new messages do not come says so, and stays unread until they do', async ({ page, service }) => {
  const { chat } = service.world;
  const unread = () => chat.groups.filter(({ unreadStudentIds }) => unreadStudentIds.includes(1)).length;
  await signIn(page, service);
  await press(page, 'Chat', /^Märta Ström/);
  await expect(page.getByText('Perfekt, vi ses där.').last()).toBeVisible();
  await press(page, 'Back');
  await expect.poll(unread).toBe(0);

  const [group] = chat.groupsOf(1);
  chat.write(group, 2, { content: 'Jag blir sen!' });
  await page.route('**/messages?*page=0', (route) => route.abort());
  await press(page, /^Märta Ström/);
  await expect(page.getByText('What you see is from earlier')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('New', { exact: true })).toBeVisible();
  expect(unread()).toBe(1);

  await press(page, /^Märta Ström/);
  // The connection brings another try of its own.
  await expect(button(page, 'Send')).toBeEnabled();
  await expect(page.getByText('What you see is from earlier')).toBeVisible();
  await page.unroute('**/messages?*page=0');
  await press(page, 'Try again');
  await expect(page.getByText('Jag blir sen!').last()).toBeVisible();
  await press(page, 'Back');
  await expect.poll(unread).toBe(0);
});

test('a chat of which older messages do not come does not end there', async ({ page, service }) => {
  await signIn(page, service);
  await page.route('**/messages?*page=2', (route) => route.abort());
  await press(page, 'Chat', /^Björn/);
  await expect(button(page, 'Send')).toBeEnabled();
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, -1000);
    await expect(button(page, 'Try again')).toBeInViewport({ timeout: 300 });
  }).toPass({ timeout: 10_000 });
});
