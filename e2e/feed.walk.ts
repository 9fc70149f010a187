import { expect, isStored, press, signIn, test } from './campus';

test('a like shows at once, stays after a restart, and is taken back with a word when refused', async ({
  page,
  service,
}) => {
  await signIn(page, service);
  const like = page.getByRole('button', { name: 'Like', exact: true }).first();
  const liked = page.getByRole('button', { name: 'Likes', exact: true });
  await service.testSwitch('next', { path: '/api/like/create', status: 409 });
  await like.click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(liked).toHaveCount(0);

  await like.click();
  await expect(liked).toHaveCount(1);
  await page.waitForTimeout(500);
  await page.reload();
  await expect(liked).toHaveCount(1);
});

test('a post that fails is kept as it was written, and stands first once it is published', async ({
  page,
  service,
}) => {
  await signIn(page, service);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Write a post' }).click();
  await page.getByRole('button', { name: 'Publish' }).click();
  await expect(page.getByText('You need to enter a text')).toBeVisible();

  const field = page.getByRole('textbox', { name: 'What are you doing right now?' });
  await field.fill('Kaffe på Ågatan?');
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Add more tags' }).click();
  await page.getByRole('checkbox', { name: 'Fitness & Health' }).click();
  await page.getByRole('button', { name: /Select|Submit|Save|Done/ }).click();

  await service.testSwitch('next', { path: 'createStudentPost', status: 500 });
  await page.getByRole('button', { name: 'Publish' }).click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(field).toContainText('Kaffe på Ågatan?');

  await page.getByRole('button', { name: 'Publish' }).click();
  await expect(field).toHaveCount(0);
  await expect(page.getByText('Kaffe på Ågatan?')).toBeVisible();
  await expect(page.getByText('Fitness & Health').first()).toBeVisible();
  await expect(page.getByText(/ ago$/).first()).toHaveText(/^Less than/);
});

test('a feed that does not load offers another try, which brings the events too', async ({ page, service }) => {
  // Or the feed would be asked for again, in the app's language.
  for (const student of service.world.students.all) student.language = 'en';
  for (const path of ['/api/student/feed/posts', '/api/zelEvent/recommendations']) {
    await service.testSwitch('next', { path, status: 500 });
  }
  await signIn(page, service);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Your zelEvents...')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Like', exact: true }).first()).toBeVisible();
});

test('the names that the service gives to boards follow the language of the app', async ({ page, service }) => {
  await signIn(page, service);
  await expect(page.getByText('Business', { exact: true }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Menu' }).first().click();
  await press(page, 'Settings', /English/, 'Svenska');
  await page.getByRole('tab', { name: 'Flöde' }).click();
  await expect(page.getByText('Näringsliv & Företag', { exact: true }).first()).toBeVisible();
});

test('an app that was put away for hours asks anew which events lie ahead', async ({ page, service }) => {
  await page.clock.install();
  await signIn(page, service);
  const events = page.getByText('Your zelEvents...');
  await expect(events).toBeVisible();
  service.world.events.all.length = 0;
  await page.clock.fastForward('09:00:00');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(events).toHaveCount(0);
});

test('a list that was left in the middle of a scroll is there again', async ({ page, service }) => {
  await signIn(page, service);
  const like = page.getByRole('button', { name: /^Likes?$/ });
  await expect(like.first()).toBeVisible();
  await page.mouse.move(200, 500);
  for (let turns = 0; turns < 25; turns++) {
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(30);
  }
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByRole('button', { name: /Business/ }).first()).toBeVisible();
  await page.getByRole('tab', { name: 'Feed' }).click();
  await expect(like).not.toHaveCount(0);
  // Whatever stands there now: not every card has a button in sight.
  const texts = page.locator('[dir="auto"]').filter({ visible: true });
  const isDrawn = () =>
    texts.evaluateAll((all) => all.some((text) => Math.abs(text.getBoundingClientRect().top - 420) < 300));
  await expect.poll(isDrawn).toBe(true);
});

test('what comes late moves no post away from who reads it, and stands on top afterwards', async ({
  page,
  service,
}) => {
  const feed = '/api/student/feed/posts';
  const events = page.getByText('Your zelEvents...');
  const newest = page.getByText('Alldeles ny');
  await signIn(page, service);
  await expect(events).toBeVisible();
  await isStored(page, 'feed');
  await page.waitForTimeout(500);
  await page.evaluate(() => {
    const stored = JSON.parse(localStorage.feed);
    localStorage.feed = JSON.stringify({ ...stored, lastFetched: '2026-01-01T00:00:00' });
  });
  const { posts } = service.world;
  const [post] = posts.all.filter(({ kind }) => kind === 'STUDENT_POST');
  posts.all.unshift({ ...post, id: 99_999, caption: 'Alldeles ny' });
  await service.testSwitch('next', { path: feed, delay: 9000 });
  await service.testSwitch('next', { path: '/api/zelEvent/recommendations', status: 500 });
  const answered = () => page.waitForResponse((response) => response.url().includes(feed));
  const read = page.getByText(/ ago$/).nth(1);
  const readUntil = async (answer: Promise<unknown>) => {
    await expect(read).toBeVisible({ timeout: 8000 });
    // Chromium would hold the place by itself, which phones don't.
    await page.addStyleTag({ content: '* { overflow-anchor: none !important }' });
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(300);
    const place = await read.boundingBox();
    await answer;
    await page.waitForTimeout(500);
    expect(await read.boundingBox()).toEqual(place);
    await page.mouse.wheel(0, -2000);
  };
  const first = answered();
  await page.reload();
  await readUntil(first);
  await expect(newest.first()).toBeVisible();
  await expect(events).toBeVisible();

  await service.testSwitch('next', { path: feed, delay: 2000, status: 500 });
  const refreshed = answered();
  await press(page, 'Refresh');
  await readUntil(refreshed);
  await expect(page.getByText('This could not be refreshed.')).toBeVisible();
});
