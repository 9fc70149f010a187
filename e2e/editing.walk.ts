import type { Locator, Page } from '@playwright/test';
import { button, expect, signIn, test } from './campus';

/** Until a modal has left it keeps the focus, and presses with it. */
const hasLeft = (field: Locator) => expect(field).toHaveCount(0);
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const edit = (page: Page, section: string) => press(page, `Edit: ${section}`);

test('a student changes the own name once, and the form keeps what was refused', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await edit(page, 'zelProfile');
  await press(page, /^First name/);
  const firstName = page.getByRole('textbox', { name: 'First name' });
  await firstName.fill('Åsa-Lena');
  // What is wrong can be mended at once, however slow the line is.
  await service.testSwitch('next', { path: '/api/student/current', delay: 4000 });
  await press(page, 'Save');
  await page.getByRole('textbox', { name: /^Person/ }).click({ timeout: 2000 });
  await page.keyboard.type('200002021234');
  await press(page, 'Save');
  await press(page, 'Continue');
  await hasLeft(firstName);
  await press(page, 'First name, Åsa-Lena');
  await expect(page.getByRole('alertdialog')).toContainText('already changed name');
  await press(page, 'OK');

  const phone = page.getByRole('textbox', { name: 'Phone number' });
  await phone.evaluate((field) => field.scrollIntoView({ block: 'end' }));
  await phone.fill('+46 70 123 45 67');
  await expect(button(page, 'Save')).toBeVisible();
  await expect(phone).toBeInViewport({ ratio: 1 });
  await service.testSwitch('next', { path: '/api/student/v3/setStudent', status: 409 });
  await press(page, 'Save');
  await press(page, 'OK');
  await expect(phone).toHaveValue('+46 70 123 45 67');
  await press(page, 'Cancel');
  await expect(phone).toHaveValue('');
  await phone.fill('070-123 45 67');
  await service.testSwitch('next', { path: '/api/student/v3/setStudent', delay: 1500 });
  await press(page, 'Save');
  await press(page, 'Back');
  await expect(phone).toHaveValue('070-123 45 67');
  await expect(phone).toHaveCount(0);

  await page.getByRole('tab', { name: 'Feed' }).click();
  await expect(page.getByRole('button', { name: 'Åsa-Lena Sjöberg' }).first()).toBeVisible();
});

test('a picture from a post goes on an own board, and the boards change places', async ({ page, service }) => {
  const { posts } = service.world;
  const order = () => posts.boardsOf(1).map(({ id }) => id);
  const before = order();
  /** Goes on another phone, while the order is changed on this one. */
  const removed = { ...posts.boardsOf(1)[0], id: 9999, title: 'Old', position: 9 };
  posts.boards.push(removed);
  await signIn(page, service);
  await page.getByLabel('Show the picture').nth(1).click();
  await press(page, 'Add to one of your zelBoards');
  await page.getByRole('radio', { name: 'Reading & Writing' }).click();
  const caption = page.getByRole('textbox', { name: 'Describe your image' });
  await caption.fill('Here I want to write');
  await press(page, 'Upload image');
  await hasLeft(caption);
  await expect(page.getByRole('button', { name: 'Here I want to write' })).toBeVisible();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await edit(page, 'zelBoards');
  await press(page, 'Change order');
  await press(page, 'Move down: Business');
  await expect(page.getByRole('button', { name: 'Move up: Business' })).toBeVisible();
  await press(page, 'Back');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  posts.boards = posts.boards.filter((board) => board !== removed);
  await press(page, 'Save');
  await expect.poll(order).toEqual(before.reverse());
});

test('favourites and hidden courses stay so when the portal brings them anew', async ({ page, service }) => {
  const student = service.world.students.get(1);
  const marks = () => student.courses.map(({ important, visible }) => [important, visible]);
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Profile' }).click();
  const editCourses = () => edit(page, 'zelCourses');
  const update = async () => {
    await press(page, 'Update zelCourses');
    await press(page, 'Update courses');
    await page.frameLocator('iframe').getByRole('button', { name: 'eduID' }).click();
    await expect(page.getByRole('button', { name: 'Update courses' })).toHaveCount(0, { timeout: 15_000 });
  };
  await update();
  await editCourses();
  const hide = page.getByRole('button', { name: 'Hide', exact: true });
  await hide.last().click();
  await press(page, 'Save');
  await expect(hide).toHaveCount(0);
  const before = marks();
  expect(before.flat()).toContain(false);

  // The badge of an alumnus leads there too.
  student.studentStatus = 'YOUNG_PROFESSIONAL';
  await page.reload();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press(page, /^Verification$/);
  await press(page, 'Update zelCourses');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('checkbox').click();
  await press(page, 'Continue to verification');
  await page.frameLocator('iframe').getByRole('button', { name: 'eduID' }).click();
  await expect(sheet.getByRole('button', { name: 'Hidden' })).toHaveCount(1);
  await press(page, 'Move on');
  await expect(sheet.getByText('Congratulations')).toBeVisible();
  await button(page, 'Close').click();
  expect(marks()).toEqual(before);

  await editCourses();
  await page.getByRole('button', { name: 'Like', exact: true }).last().click();
  await update();
  expect(marks()).toEqual(before);
  // What was not saved yet is about the same course still.
  await press(page, 'Save');
  await expect.poll(() => student.courses.every(({ visible }) => visible)).toBe(true);
});
