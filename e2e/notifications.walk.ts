import { expect, press, signIn, test } from './campus';

test('notifications stay new while the student opens one after the other, until another tab', async ({
  page,
  service,
}) => {
  await signIn(page, service);
  const tab = (name: string | RegExp) => page.getByRole('tab', { name });
  const isNew = page.getByRole('heading', { name: 'New' });
  const listed = () => page.waitForResponse(/zelNotification\/get/);
  await tab(/^Notifications/).click();
  await press(page, /wants to be your buddy/);
  await expect(isNew).toBeHidden();
  await Promise.all([listed(), press(page, 'Back')]);
  await expect(isNew).toBeVisible();

  await press(page, /wants to be your buddy/);
  await tab('Feed').click();
  await tab('Notifications').click();
  await Promise.all([listed(), press(page, 'Back')]);
  await expect(isNew).toBeHidden();
});

test('what is told of an own comment leads to it, below all the newer ones', async ({ page, service }) => {
  const { notifications, posts, reactions } = service.world;
  const post = posts.all.find(({ kind, clubId }) => kind === 'STUDENT_POST' && !clubId);
  const target = { entityType: 'STUDENT_POST', entityId: post?.id ?? 0 };
  const { id: commentId } = reactions.comment(1, target, 'Jag kommer!');
  for (let count = 0; count < 25; count++)
    reactions.comment(3, target, 'Vad roligt att så många vill vara med om det här');
  const text = { sv: 'gillar din kommentar', en: 'likes your comment' };
  notifications.tell(1, 2, { text, opens: { screen: 'Comment', params: { ...target, commentId } } });
  await signIn(page, service);
  await page.getByRole('tab', { name: /^Notifications/ }).click();
  await press(page, /likes your comment/);
  await expect(page.getByText('Jag kommer!')).toBeInViewport();
});

test('what only a notification leads to shows all that belongs there', async ({ page, service }) => {
  const { notifications, events, elections, clubs } = service.world;
  const election = events.all.find(({ voting }) => voting);
  const post = elections.posts.find(({ eventId }) => eventId === election?.id);
  const places = [
    ['ElectionPost', { zelEventId: election?.id, electionPostId: post?.id }, post?.title],
    ['BuddyList', { studentId: 2 }, /^Märta's buddies/],
    ['UserList', { subTitle: 'zelOwners', zelClubId: clubs.all[0].id }, 'Ordförande'],
  ] as const;
  places.forEach(([screen, params], index) => {
    notifications.tell(1, 2, { text: { sv: `Plats ${index}`, en: `Place ${index}` }, opens: { screen, params } });
  });
  await signIn(page, service);
  await page.getByRole('tab', { name: /^Notifications/ }).click();
  for (const [index, [, , shown]] of places.entries()) {
    await press(page, new RegExp(`Place ${index}`));
    await expect(
      page
        .getByText(shown ?? '')
        .filter({ visible: true })
        .first(),
    ).toBeVisible();
    await press(page, 'Back');
  }
});
