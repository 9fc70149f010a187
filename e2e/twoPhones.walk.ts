import type { Page } from '@playwright/test';
import { button, expect, press, signIn, test } from './campus';

test('what is picked on one phone outlives the next save on another that stayed open', async ({
  page: one,
  browser,
  service,
}) => {
  const student = service.world.students.get(1);
  const other = await browser.newPage({ baseURL: service.origin });
  const phones = [one, other];
  const toggle = async (page: Page, ...names: string[]) => {
    for (const name of names) await page.getByRole('checkbox', { name, exact: true }).click();
  };
  const open = async (section: string) => {
    for (const page of phones) await press(page, `Edit: ${section}`);
  };
  const save = async (page: Page) => {
    await press(page, 'Save');
    await expect(page.getByRole('button', { name: 'Save', exact: true })).toHaveCount(0);
  };
  for (const page of phones) {
    await signIn(page, service);
    await page.getByRole('tab', { name: 'Profile' }).click();
  }

  await open('zelHobbies');
  await toggle(one, 'Shopping', 'Music');
  await save(one);
  await toggle(other, 'Sport');
  await save(other);
  expect(student.hobbyIds).toEqual([56, 62, 67, 61]);

  // Together they may be too many. Then the student sees which they are.
  await press(one, 'Edit: zelHobbies');
  await toggle(one, 'Fashion');
  await press(one, 'Save');
  await expect(one.getByText('You can only choose 4')).toBeVisible();
  await toggle(one, 'Sport');
  await save(one);
  expect(student.hobbyIds).toEqual([56, 62, 67, 69]);

  await open('zelTraits');
  await toggle(one, 'Fast & Efficient', 'Calm & Patient');
  await save(one);
  await toggle(other, 'Kind & Caring');
  await save(other);
  expect(student.characteristicIds).toEqual([23, 29, 31, 32]);

  await open('zelCourses');
  await button(one, 'Hide').click();
  await save(one);
  await other.getByRole('button', { name: 'Like', exact: true }).first().click();
  await save(other);
  expect(student.courses.map(({ important, visible }) => [important, visible])).toEqual([
    [true, true],
    [true, true],
    [false, true],
    [false, true],
    [false, false],
  ]);
});
