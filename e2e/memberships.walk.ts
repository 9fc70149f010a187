import type { Page } from '@playwright/test';
import { button, expect, openLink, press, signIn, test } from './campus';

const openClub = async (page: Page, name: string) => {
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('link', { name, exact: true }).click();
};

test('a student becomes a member where everything is demanded, and pays once', async ({ page, browser, service }) => {
  test.slow();
  await page.setViewportSize({ width: 390, height: 640 });
  await signIn(page, service, 'saga.ekdahl@student.example');
  await openClub(page, 'Ekonomföreningen');
  await press(page, 'Show all offers');
  await press(page, 'Become member');
  // It demands the membership of one club, recommends that of another, and that one asks the student records.
  await page.getByRole('button', { name: 'Add to application' }).first().click();
  await press(page, 'Select');
  await press(page, 'Add to application');
  await page.getByRole('textbox', { name: /^Person official/ }).fill('200001011232');
  await press(page, 'Send request');
  await press(page, 'Okay!');
  await page.getByRole('textbox', { name: 'Phone number' }).fill('070-174 06 05');
  await press(page, 'Back', 'Cancel');
  await page.getByRole('textbox', { name: /^Study pace/ }).fill('100');
  // The form has scrolled to its questions by now. Above them, what it lacks is out of sight.
  await page.waitForTimeout(500);
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -2000);
  await expect(button(page, /^Gender/)).not.toBeInViewport();
  await press(page, 'Send request');
  await expect(button(page, /^Gender/)).toBeInViewport();
  await press(page, /^Gender/);
  await page.getByText('Woman').click();
  await press(page, 'Select');
  // Another phone was quicker with one of the three: that one is left out.
  const { memberships, students } = service.world;
  memberships.invite(students.findByEmail('saga.ekdahl@student.example')!.id, 2);
  await press(page, 'Send request');
  await expect(page.getByRole('alertdialog')).toContainText('Something has changed');
  await press(page, 'OK', 'Send request');
  await expect(page.getByText(/requires approval by 1 zelClub/)).toBeVisible();
  await press(page, 'Close application');
  await expect(page.getByRole('heading', { name: 'About Ekonomföreningen' })).toBeVisible();

  const owner = await browser.newPage({ baseURL: service.origin });
  await signIn(owner, service, 'linnea.akerlund@student.example');
  await service.testSwitch('next', { path: 'membership/zelClub/4/getAll', status: 500 });
  await owner.getByRole('tab', { name: 'Notifications' }).click();
  await owner.getByText('wants to become a member of Ekonomföreningen').click();
  await press(owner, 'Review member request');
  await expect(owner.getByRole('textbox', { name: 'Phone number' })).toHaveValue('070-174 06 05');
  await press(owner, 'Decline request');
  await owner.getByPlaceholder(/./).last().fill('Vi är fulla.');
  await press(owner, 'Close', 'Cancel', 'Approve and request payment');
  await press(owner, 'Send response');
  await expect(owner.getByText('Waiting for payment')).toBeVisible();

  const openAnswer = async () => {
    await page.getByRole('tab', { name: 'Notifications' }).click();
    await page.getByText('has answered your membership request').click();
  };
  await openAnswer();
  await press(page, 'Pay memberfee');
  await press(page, 'Select Hela året');
  await press(page, 'Pay');
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Pay' })).toBeVisible();
  // The card is charged, and the app is closed before it hears of that.
  const { till } = service.world;
  till.take(till.payments[0].key);
  await page.reload();
  await openAnswer();
  await expect(page.getByText('You are a member of Ekonomföreningen!')).toBeVisible();
  expect(till.payments.filter(({ entityType }) => entityType === 'ZEL_MEMBER')).toHaveLength(1);
});

test('a membership costs what its page says, and is held though the sheet is closed at the bank', async ({
  page,
  service,
}) => {
  const { memberships, till } = service.world;
  const [option] = memberships.offers.find(({ id }) => id === 8)!.paymentOptions;
  await signIn(page, service);
  await openClub(page, service.world.clubs.find(5)!.name);
  await press(page, 'Pay memberfee', 'Select En termin');
  option.price = 950;
  await press(page, 'Pay');
  await expect(page.getByRole('alertdialog')).toContainText('changed its payment options');
  await press(page, 'OK');
  await expect(page.getByText('950 SEK')).toBeVisible();
  await expect(button(page, 'Pay')).toBeDisabled();
  await press(page, 'Select En termin', 'Pay');
  await press(page, 'Let it fail');
  await expect(page.getByRole('alertdialog')).toContainText('Your payment could not be completed');
  await press(page, 'OK', 'Pay');
  await expect(page.getByRole('dialog')).toContainText('950 SEK');
  till.take(till.payments[0].key);
  await press(page, 'Cancel');
  await expect(button(page, 'Pay')).toBeHidden();
  await expect(button(page, 'Pay memberfee')).toBeHidden();
});

test('a payment that the bank refuses days later can be made again, and none makes a member before it is paid', async ({
  page,
  service,
}) => {
  const { clubs, memberships, till } = service.world;
  const [member] = memberships.members.filter(({ studentId, clubId }) => studentId === 1 && clubId === 5);
  const payInSheet = () => page.getByRole('dialog').getByRole('button', { name: 'Pay' }).click();
  await signIn(page, service);
  await openClub(page, clubs.find(5)!.name);
  await service.testSwitch('trust', { trust: true });
  await press(page, 'Pay memberfee', 'Select En termin', 'Pay', 'Cancel');
  await expect(button(page, 'Pay')).toBeEnabled();
  expect(member.status).toBe('PENDING_PAYMENT');
  await service.testSwitch('trust', { trust: false });
  await service.testSwitch('bank', { answer: 'later' });
  await press(page, 'Pay');
  await payInSheet();
  // Nobody who has just paid is asked to pay again, nor can take the request back under the bank's hands.
  await expect(page.getByRole('alertdialog')).toContainText('Your payment is on its way');
  await press(page, 'OK');
  await expect(button(page, 'Pay')).toBeHidden();
  await expect(button(page, 'Pay memberfee')).toBeVisible();
  await press(page, 'More');
  await expect(button(page, 'Share')).toBeVisible();
  await expect(button(page, 'Cancel request')).toBeHidden();
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).toContain('secure.payment');
  expect(stored).not.toContain(till.payments[0].key);

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await service.testSwitch('bank', { answer: 'refused' });
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByRole('alertdialog')).toContainText('Your bank has refused your payment');
  expect(member.status).toBe('PENDING_PAYMENT');
  await press(page, 'OK');
  await openClub(page, clubs.find(5)!.name);
  await press(page, 'Pay memberfee', 'Select Ett läsår', 'Pay');
  await payInSheet();
  await expect(button(page, 'Show membership')).toBeVisible();
  expect(till.payments.filter(({ entityId, paidDate }) => entityId === member.id && paidDate)).toHaveLength(1);
});

test('a club answers while its applicant looks at its page', async ({ page, service }) => {
  const { memberships, students } = service.world;
  const request = memberships.members.find(({ clubId, status }) => clubId === 1 && status === 'PENDING_APPROVAL')!;
  await signIn(page, service, students.get(request.studentId).email);
  await openClub(page, 'Blåklinten');
  const waits = page.getByText(/Membership requested/i).filter({ visible: true });
  await expect(waits).toBeVisible();
  request.status = 'MEMBER';
  await press(page, 'Refresh');
  await expect(waits).toBeHidden();

  request.status = 'PENDING_APPROVAL';
  await press(page, 'Refresh');
  await expect(waits).toBeVisible();
  request.status = 'MEMBER';
  await press(page, 'More');
  await press(page, 'Cancel request');
  await press(page, 'Yes, cancel');
  await expect(page.getByText('The zelClub has already answered your request')).toBeVisible();
  await press(page, 'OK');
  await expect(waits).toBeHidden();
});

test('an offer that has closed meanwhile says so, and goes', async ({ page, service }) => {
  const { offers } = service.world.memberships;
  await signIn(page, service, 'saga.ekdahl@student.example');
  await openClub(page, 'Klätterklubben');
  await press(page, 'Show all offers');
  const card = page.getByText('Medlemskap med klätterkort').filter({ visible: true });
  await expect(card).toBeVisible();
  Object.assign(offers.find(({ id }) => id === 8)!, { salesToDate: '2020-01-01 12:00:00' });
  await press(page, 'Become member');
  await expect(page.getByRole('alertdialog')).toContainText('Something has changed');
  await press(page, 'OK');
  await expect(card).toBeHidden();
  await press(page, 'Become member');
  await expect(page.getByText('Your membership application')).toBeVisible();
});

test('joining a club opens the tickets that are for its members', async ({ page, service }) => {
  await signIn(page, service, 'saga.ekdahl@student.example');
  await openLink(page, 'SingleZelEvent/17');
  await press(page, 'Buy ticket', 'Select', 'Become member', 'Close');
  await expect(button(page, /^Buy ticket: /)).toBeVisible();
});

test('the card of a club says at the door that the student is suspended', async ({ page, service }) => {
  await signIn(page, service);
  const listed = page.waitForResponse(/zelCardAndMembers/);
  await press(page, 'Menu');
  await listed;
  const [member] = service.world.memberships.of(1);
  member.status = 'CANCELLED_BANNED';
  await press(page, 'Norra Nationen');
  await expect(page.getByText('Suspended from zelClub').filter({ visible: true })).toBeVisible();
  await expect(page.getByText(/^Valid/).filter({ visible: true })).toHaveCount(0);
});
