import type { Page } from '@playwright/test';
import { expect, press, signIn, test } from './campus';

const EMAIL = 'ny.student@student.example';

/** Asks for a sign-up link as a new student does, and opens it. */
async function openSignUpLink(page: Page, newestLink: (email: string) => Promise<string>) {
  await page.goto('/');
  await page.getByRole('button', { name: 'Create account' }).click();
  await page.getByRole('button', { name: /mail/i }).click();
  await page.getByRole('textbox').fill(EMAIL);
  await page.getByRole('button').last().click();
  await expect(page.getByText(EMAIL)).toBeVisible();
  await page.goto(await newestLink(EMAIL));
}

async function choose(page: Page, field: RegExp, option: string) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('radio', { name: option }).click();
  await page.getByRole('button', { name: 'Select', exact: true }).click();
}

async function chooseStudies(page: Page) {
  await choose(page, /university/, 'Umeå universitet');
  await page.getByRole('button', { name: /programme/ }).click();
  await page.getByRole('dialog').getByRole('textbox').fill('data');
  await page.getByText('Civilingenjör i datateknik').or(page.getByText('Computer Science')).first().click();
}

/** Picture, names, exam, university and programme. */
async function fillInForm(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload image' }).click();
  await page.getByRole('button', { name: /gallery/i }).click();
  await (await chooser).setFiles('src/assets/images/favicon.png');
  await page.getByRole('textbox', { name: /First name/ }).fill('Örjan');
  await page.getByRole('textbox', { name: /Last name/ }).fill('Åström');
  await choose(page, /graduation year/, '2028 Spring');
  await chooseStudies(page);
  await page.getByRole('button', { name: 'Create account' }).click();
}

test('a new student gets from the mailed link to the feed through the admissions portal', async ({ page, service }) => {
  await openSignUpLink(page, service.newestLink);
  const picture = page.getByRole('button', { name: 'Upload image' });
  await picture.waitFor();
  await page.getByRole('button', { name: 'Create account' }).click();
  await expect(picture).toHaveCSS('border-top-width', '4px');
  await fillInForm(page);

  // The terms open in the browser inside the app, and close again.
  await page.getByText('terms of use').click();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Get verified' }).click();
  await page.frameLocator('iframe').getByRole('button', { name: 'eduID' }).click();
  await expect(page.getByText('Linjär algebra')).toBeVisible();
  // Nobody stays signed in at the portal, for whoever has this phone next.
  expect((await page.context().cookies()).map(({ name }) => name)).not.toContain('portal');

  await page.getByRole('button', { name: 'Hide', exact: true }).first().click();
  // Who steps back to look at the own name finds the courses as they were marked.
  await press(page, 'Back', 'Back', 'Create account');
  await expect(page.getByRole('button', { name: 'Hidden', exact: true })).toBeVisible();

  // The app is closed half-way: it goes on where it stopped.
  await page.waitForTimeout(500);
  await page.goto('/');
  await expect(page.getByText('Linjär algebra')).toBeVisible();
  await page.getByRole('button', { name: 'Move on' }).click();

  await page.getByRole('checkbox', { name: 'Sport' }).click();
  const { courses } = service.world.students.all.find(({ email }) => email === EMAIL)!;
  expect(courses.map(({ visible }) => visible)).toEqual([false, true, true, true]);
  await page.getByRole('button', { name: 'Move on' }).click();
  await page.getByRole('button', { name: 'Become buddies' }).first().click();
  await page.getByRole('button', { name: 'Done!' }).click();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByText('Örjan Åström', { exact: true })).toBeVisible();
  await expect(page.getByText('Umeå universitet').filter({ visible: true }).first()).toBeVisible();
});

test('an activation code verifies too, unless it is wrong or used', async ({ page, service }) => {
  await openSignUpLink(page, service.newestLink);
  // Out again, as somebody who has signed up by mistake.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  await openSignUpLink(page, service.newestLink);
  await fillInForm(page);
  await page.getByRole('link', { name: /activation code/ }).click();
  const enter = async (code: string) => {
    await page.getByRole('dialog').getByRole('textbox').first().fill(code);
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /Activate/ })
      .click();
  };
  await page.getByRole('dialog').getByRole('checkbox').click();
  // The way back closes what was opened in the sheet, which keeps what was ticked.
  await page.getByRole('dialog').getByRole('link', { name: 'terms of use' }).click();
  await expect(page.getByRole('button', { name: 'Go back' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog').getByRole('checkbox')).toBeChecked();
  for (const code of ['WRONG1', 'USED99', 'ZEL123']) {
    // The right code must not be used up while the study facts can't be saved.
    if (code === 'ZEL123') await service.testSwitch('next', { path: '/v3/setStudent', status: 400 });
    await enter(code);
    await page.getByRole('alertdialog').getByRole('button').click();
  }
  // It can't be used again when its answer is lost.
  await service.testSwitch('next', { path: '/becomeMemberActivationCode', after: true, drop: true });
  await enter('ZEL123');
  const hobbies = page.getByText('Örjan, what are your interests');
  await expect(hobbies).toBeVisible();
  // The way back leaves the app: nothing before this step can be done again.
  await page.waitForTimeout(500);
  await page.goBack();
  await expect(page.getByRole('link', { name: /activation code/ })).toBeHidden();
  await expect(hobbies).toBeVisible();
});

test('a late answer leads nobody on who has gone back to change an earlier step', async ({ page, service }) => {
  await openSignUpLink(page, service.newestLink);
  await fillInForm(page);
  await page.getByRole('link', { name: /activation code/ }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('checkbox').click();
  await sheet.getByRole('textbox').first().fill('ZEL123');
  await service.testSwitch('next', { path: '/becomeMemberActivationCode', delay: 4000 });
  const activated = page.waitForResponse(/becomeMemberActivationCode/);
  await sheet.getByRole('button', { name: /Activate/ }).click();
  await page.goBack();
  await page.getByRole('button', { name: 'Back' }).click();
  const name = page.getByRole('textbox', { name: /First name/ });
  await name.fill('Östen');
  await activated;
  await page.waitForTimeout(500);
  await expect(name).toHaveValue('Östen');
  await expect(page.getByText('what are your interests')).toHaveCount(0);

  // The code counts all the same: it isn't asked for again, and all that verified students may do is open at once.
  await choose(page, /2028 Spring/, '2029 Spring');
  await page.getByRole('button', { name: 'Create account' }).click();
  await page.getByRole('checkbox', { name: 'Sport' }).click();
  await press(page, 'Move on', 'Done!', 'Search');
  expect(service.world.students.all.find(({ email }) => email === EMAIL)?.expectedExam).toBe('VT2029');
  await page.getByRole('textbox', { name: 'Search' }).fill('umeå universitet');
  await page.getByRole('link', { name: /^Umeå universitet/ }).click();
  await press(page, 'Go, go, go!');
  for (const stars of await page.getByRole('radiogroup').all()) await stars.getByRole('radio', { name: '4/5' }).click();
  await press(page, 'Rate school');
  await expect(page.getByText('(you have rated)')).toBeVisible();
});

test('an app that is closed before it hears of a step goes on from there', async ({ page, service }) => {
  const closeBeforeAnswer = async (path: string, act: () => Promise<void>) => {
    await service.testSwitch('next', { path, after: true, delay: 20_000 });
    const sent = page.waitForRequest((request) => request.url().includes(path));
    await act();
    await sent;
    await page.waitForTimeout(300);
    await page.goto('/');
  };
  await openSignUpLink(page, service.newestLink);
  await closeBeforeAnswer('/setStudentWithImage', () => fillInForm(page));
  await expect(page.getByRole('textbox', { name: /Last name/ })).toHaveValue('Åström');
  // The service is told of these with the next step.
  await chooseStudies(page);
  await page.getByRole('button', { name: 'Create account' }).click();

  await page.getByRole('link', { name: /activation code/ }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('checkbox').click();
  await sheet.getByRole('textbox').first().fill('ZEL123');
  await closeBeforeAnswer('/becomeMemberActivationCode', () => sheet.getByRole('button', { name: /Activate/ }).click());
  await expect(page.getByText('Örjan, what are your interests')).toBeVisible();

  // Whoever notices only here that it is the wrong account needn't finish first.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
});

test('a notification asks a student who is in already for the exam, and saving it leads back', async ({
  page,
  service,
}) => {
  const text = { sv: 'När tar du examen?', en: 'When do you graduate?' };
  service.world.notifications.tell(1, undefined, { text, opens: { screen: 'VerifyExam', params: {} } });
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await page.getByText(text.en).click();
  await page.getByRole('button', { name: /graduation year/ }).click();
  await page.getByRole('radio', { name: '2028 Spring' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Select', exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText(text.en)).toBeVisible();
  expect(service.world.students.get(1).expectedExam).toBe('VT2028');
});
