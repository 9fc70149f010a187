import { expect, press, signIn, test } from './campus';

test('a student searches in a hurry, opens a course and rates it', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('button', { name: 'Search' }).click();
  const field = page.getByRole('textbox', { name: 'Search' });
  const results = page.getByRole('link').filter({ visible: true });

  // The answer to an earlier text comes after the field was cleared and another text typed.
  await service.testSwitch('next', { path: 'q=sj', delay: 1500 });
  const late = page.waitForRequest(/q=sj/);
  await field.fill('sjö');
  await late;
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(page.getByText('Here you can search for everything')).toBeVisible();
  await service.testSwitch('next', { path: 'page=1', status: 500 });
  await field.fill('a');
  await expect(results).toHaveCount(12);
  await results.last().scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(results).toHaveCount(24);

  await page.getByRole('button', { name: 'zelCourses' }).click();
  await field.fill('academic');
  await expect(results).toHaveText([/Academic Writing/]);
  await results.click();

  await page.getByRole('button', { name: 'Go, go, go!' }).click();
  const rate = page.getByRole('button', { name: 'Rate course' });
  await rate.click();
  await page.getByRole('button', { name: 'OK' }).click();
  for (const stars of await page.getByRole('radiogroup').all()) await stars.getByRole('radio', { name: '4/5' }).click();
  await page.getByRole('textbox', { name: /Comment on/ }).fill('Start early');
  await service.testSwitch('next', { path: 'course/rate', status: 409 });
  await rate.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await rate.dblclick();
  await expect(page.getByText('(you have rated)')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Start early' })).toBeVisible();
});

test('a student who gets verified in order to rate a course reads that it worked, and rates it', async ({
  page,
  service,
}) => {
  const student = service.world.students.get(1);
  Object.assign(student, { studentStatus: 'NO_DATA', courses: [] });
  await signIn(page, service);
  await press(page, 'Search');
  await page.getByRole('textbox', { name: 'Search' }).fill('linear');
  await page.getByRole('link', { name: /Linear Algebra/ }).click();
  await press(page, 'Go, go, go!', 'Get verified');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Get verified' }).click();
  await sheet.getByRole('checkbox').click();
  await press(page, 'Continue to verification');
  await page.frameLocator('iframe').getByRole('button', { name: 'eduID' }).click();
  await press(page, 'Move on');
  await expect(sheet.getByText('Congratulations')).toBeVisible();
  await press(page, 'Close');

  const stars = page.getByRole('radiogroup');
  await expect(stars).toHaveCount(5);
  for (const row of await stars.all()) await row.getByRole('radio', { name: '4/5' }).click();
  await press(page, 'Rate course');
  await expect(page.getByText('(you have rated)')).toBeVisible();
});
