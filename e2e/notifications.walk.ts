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
