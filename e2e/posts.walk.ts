/*
 * Checks comments, board pictures and reports from the side of the reader, mostly by letting the
 * service refuse a request or by changing `service.world` under an open page. After a refusal the
 * typed text and the picture must still be there, and the same step must work when repeated. The
 * tests share only `answerDialog`, and each signs in for itself.
 */
import type { Page } from '@playwright/test';
import { button, expect, press, signIn, test } from './campus';

/**
 * Limited to the dialog, because the page beneath can have a button of the same name, such as
 * Delete or Report.
 */
const answerDialog = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();

test('comments are written, answered, edited and deleted, and a refusal loses nothing', async ({ page, service }) => {
  // Too long for the newest comment to be in sight from the end of the last.
  for (const comment of service.world.reactions.comments) comment.content += `\n${'Hurra!\n'.repeat(40)}`;
  await signIn(page, service);
  // Only the next request for comments fails, so Try again succeeds and the list appears.
  await service.testSwitch('next', { path: '/api/comment/get', status: 500 });
  await page
    .getByRole('button', { name: /^Comment/ })
    .first()
    .click();
  await press(page, 'Try again');
  await expect(page.getByText('Vad kul! Jag är gärna med.').last()).toBeVisible();

  const field = page.getByRole('textbox', { name: 'Write comment...' }).last();
  await field.fill('Grattis!');
  await service.testSwitch('next', { path: 'comment', status: 500 });
  await press(page, 'Send the comment');
  await answerDialog(page, 'OK');
  await expect(field).toContainText('Grattis!');
  // Moves the view to an Answer button, so that finding the new comment in the viewport afterwards
  // shows that the page scrolled to it.
  await button(page, 'Answer').scrollIntoViewIfNeeded();
  await press(page, 'Send the comment');
  // The field is emptied only when the comment was accepted, so this waits for the second attempt
  // to succeed.
  await expect(field).not.toContainText('Grattis!');
  await expect(page.getByText('Grattis!', { exact: true }).last()).toBeInViewport();

  await press(page, 'Answer');
  await field.fill('Gärna på fredag');
  await press(page, 'Send the comment');
  await expect(field).not.toContainText('Gärna');
  await expect(page.getByText('Gärna på fredag', { exact: true }).last()).toBeVisible();

  await press(page, 'Edit');
  await page.getByRole('textbox').last().fill('Hellre på lördag');
  await press(page, 'Save');
  const edited = page.getByText('Hellre på lördag', { exact: true });
  // Waits for the editor to close, so that the text found next is the comment and not the field.
  await expect(button(page, 'Save')).toHaveCount(0);
  await expect(edited.last()).toBeVisible();
  await press(page, 'Delete');
  await answerDialog(page, 'Delete');
  await expect(edited).toHaveCount(0);

  await press(page, 'Back');
  await page.getByLabel('Show the picture').first().click();
  // The viewer has to count as the comments now stand: one of the two written above was deleted
  // again.
  await expect(button(page, '3 comments')).toBeVisible();
  await expect(page.getByText('Grattis!', { exact: true }).last()).toBeVisible();
});

test('what is done to a board picture is done to the one that was swiped to', async ({ page, service }) => {
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page
    .getByRole('button', { name: /Business/ })
    .first()
    .click();
  // The pattern also includes the caption that is written below, so the renamed picture is still
  // counted.
  const pictures = page.getByRole('button', {
    name: /^(En helg att minnas|Precis så här vill jag ha det|Min favorit)$/,
  });
  await expect(pictures).toHaveCount(3);
  await pictures.first().click();
  await expect(button(page, 'More')).toBeVisible();
  await page.mouse.move(200, 300);
  // Scrolls sideways to the next picture, and the pause lets the movement settle before anything
  // is pressed.
  await page.mouse.wheel(410, 0);
  await page.waitForTimeout(500);

  const comment = page.getByRole('textbox', { name: 'Write comment...' });
  // Left unsent on purpose: it must survive the editing of the description, including the refusal.
  await comment.fill('Half a com');
  await press(page, 'More');
  await press(page, 'Edit description');
  const field = page.getByRole('textbox').last();
  await field.fill('Min favorit');
  await expect(button(page, 'Delete image')).toHaveCount(0);
  // Going back with an unsaved description asks first, and Cancel stays in the editor.
  await page.goBack();
  await answerDialog(page, 'Cancel');
  await service.testSwitch('next', { path: 'setInspirationCaption', status: 409 });
  await press(page, 'Save');
  await answerDialog(page, 'OK');
  await expect(field).toContainText('Min favorit');
  await press(page, 'Save');
  await expect(page.getByText('Min favorit').last()).toBeVisible();
  await expect(comment).toContainText('Half a com');

  await service.testSwitch('next', { path: 'deleteInspiration', status: 409 });
  // The same steps twice. The armed refusal is used up by the first round, which must leave the
  // picture in place, and the second removes it.
  for (const refused of [true, false]) {
    await press(page, 'More');
    await press(page, 'Delete image');
    await answerDialog(page, 'Remove');
    if (refused) {
      await answerDialog(page, 'OK');
      await expect(page.getByText('Min favorit').last()).toBeVisible();
    }
  }
  // 3 pictures become 2, and the one missing is the one that was swiped to and renamed.
  await expect(pictures).toHaveCount(2);
  await expect(page.getByRole('button', { name: 'Min favorit' })).toHaveCount(0);
});

test('the viewer goes on beside a board picture that its owner has deleted, and closes after the last', async ({
  page,
  service,
}) => {
  const { posts } = service.world;
  const [{ id: boardId }] = posts.boardsOf(1);
  const pictures = posts.all.filter((post) => post.boardId === boardId);
  // Numbered captions show which picture the viewer is on.
  for (const [index, picture] of pictures.entries()) picture.caption = `Picture ${index}`;
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page
    .getByRole('button', { name: /Business/ })
    .first()
    .click();
  await press(page, 'Picture 1');
  await expect(button(page, 'More')).toBeVisible();

  // Removed from the world while the viewer still holds them, so each Like below meets a picture
  // that is gone.
  posts.all = posts.all.filter((post) => !pictures.includes(post));
  // From Picture 1 the viewer moves on to Picture 2, then round to Picture 0. The Like after the
  // loop meets the last one and closes the viewer.
  for (const next of ['Picture 2', 'Picture 0']) {
    await press(page, 'Like', 'OK');
    await expect(page.getByText(next, { exact: true }).last()).toBeVisible();
  }
  await press(page, 'Like', 'OK');
  await expect(button(page, 'Like')).toHaveCount(0);
  await expect(page.getByText('empty zelBoard')).toBeVisible();
});

test('an opened post shows what others have made of it since the feed came', async ({ page, service }) => {
  await signIn(page, service);
  const picture = page.getByLabel('Show the picture').first();
  // The feed must have arrived before the likes are added, or it would already contain them and
  // prove nothing.
  await expect(picture).toBeVisible();
  const { posts, reactions, students } = service.world;
  // Each student likes each post, so the expected number is the same whichever picture comes
  // first.
  for (const { kind, id } of posts.all)
    for (const student of students.all) reactions.mark(reactions.likes, student.id, { entityType: kind, entityId: id });
  await picture.click();
  await expect(button(page, `${students.all.length} likes`)).toBeVisible();
});

test('somebody else’s post can be reported, once', async ({ page, service }) => {
  await signIn(page, service, 'marta.strom@student.example');
  await page.getByLabel('Show the picture').first().click();
  await press(page, 'More');
  await press(page, 'Report');
  await answerDialog(page, 'Report');
  await expect(page.getByText('Reported', { exact: true })).toBeVisible();
  // The button itself must be gone, so a second report cannot be sent.
  await expect(page.getByRole('button', { name: 'Report', exact: true })).toHaveCount(0);
});
