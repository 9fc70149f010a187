import { button, expect, openLink, openSignInLink, press, signIn, test } from './campus';

const MARTA = 'marta.strom@student.example';

test('a private club opens to whoever was invited, before the sign-in and after a restart', async ({
  page,
  service,
}) => {
  const { inviteHash } = service.world.clubs.find(6)!;
  await openLink(page, `JoinZelClub/${inviteHash}`);
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  await openSignInLink(page, service, MARTA);
  await page.getByRole('button', { name: 'Go to zelClub' }).click();
  await expect(page.getByText('About Ölands vänner')).toBeVisible();

  await page.goto('/');
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('link', { name: 'Ölands vänner' }).click();
  await expect(page.getByText('About Ölands vänner')).toBeVisible();
});

test('a private club shows nothing to others, and asks for nothing', async ({ page, service }) => {
  await signIn(page, service, MARTA);
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('link', { name: 'Ölands vänner' }).click();
  await expect(page.getByText('This zelClub is private')).toBeVisible();
  expect(asked.filter((url) => url.includes('/feed/posts/6'))).toEqual([]);

  await openLink(page, 'JoinZelClub/replaced');
  await expect(page.getByText('The invitation is not valid any more')).toBeVisible();
  await expect(button(page, 'Try again')).toBeHidden();
});

test('a club that a student follows is no longer one that they might like', async ({ page, service }) => {
  await signIn(page, service, 'saga.ekdahl@student.example');
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  const nothing = page.getByText('You are not following any zelClubs yet');
  await expect(nothing).toBeVisible();
  await page.getByRole('link', { name: 'Blåklinten', exact: true }).click();
  await press(page, 'Follow', 'Back');
  await expect(nothing).toBeHidden();
  await expect(page.getByRole('link', { name: 'Blåklinten', exact: true })).toHaveCount(1);
});

test('a club is found, followed and run, and says so when the service refuses', async ({ page, service }) => {
  const refuse = (path: string) => service.testSwitch('next', { path, status: 409 });
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Clubs and events' }).click();
  await page.getByRole('link', { name: 'Blåklinten', exact: true }).click();

  const standing = page.getByText('Follows and are zelOwner');
  await refuse('follow/create');
  await press(page, 'Follow');
  await press(page, 'OK');
  await expect(standing).toBeHidden();
  await press(page, 'Follow');
  await expect(standing).toBeVisible();

  await press(page, /^Share something/);
  await page.getByRole('textbox').last().fill('Repetition på tisdag');
  await press(page, 'Publish');
  await expect(button(page, 'Publish')).toBeHidden();
  await page.getByRole('button', { name: 'Pin the post' }).first().click();
  await expect(button(page, 'Unpin the post')).toBeVisible();

  await page.getByRole('link', { name: 'zelOwners' }).click();
  await expect(button(page, 'Become buddies')).toBeVisible();
  await press(page, 'Edit role');
  await page.getByRole('textbox', { name: 'Role' }).fill('Dirigent');
  await press(page, 'Save role');
  await expect(button(page, 'Save role')).toBeHidden();
  await press(page, 'Edit role', 'Close');
  await press(page, 'Add');
  await page.getByPlaceholder('Search for students...').fill('Märta Ström');
  await refuse('addZelClubUser');
  for (const count of [7, 8]) {
    await press(page, 'Add Märta Ström');
    if (count === 7) await press(page, 'OK');
    await expect(page.getByText(`zelOwners (${count})`)).toBeVisible();
  }
  await press(page, 'Close');

  await press(page, 'Edit');
  await refuse('removeZelClubUser');
  for (const count of [8, 7]) {
    await press(page, 'Remove Märta Ström');
    await press(page, 'Remove');
    if (count === 8) await press(page, 'OK');
    await expect(page.getByText(`zelOwners (${count})`)).toBeVisible();
  }
});
