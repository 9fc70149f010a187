/** @jest-environment node */
import { serveTests } from './serveTests';

/**
 * The world is new for each test, so the fixed ids below mean the same students again and no test
 * sees the changes of another.
 */
const app = serveTests();

test('a sign-up link works once, and again only when its session has expired', async () => {
  const body = await app.getLink('signUp', 'Åsa.Ny@student.example');
  const first = await app.send('POST', '/api/auth/v2/signUp', { body });
  expect(first).toMatchObject({ status: 200, data: { verified: false, hasSetHobbies: false } });

  // The service runs in this same process, so the mocked clock holds for it too. It stands a
  // minute ahead while the first session is still alive, and the used link gets 401.
  const later = Date.now() + 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  expect((await app.send('POST', '/api/auth/v2/signIn', { body })).status).toBe(401);

  // Another window of the same student must not stand in the way of the renewal.
  await app.signIn(first.data.studentId);
  // Ends the session that came from the sign-up and leaves the one just opened by signIn. The old
  // link must then lead back to the same student.
  app.world.accounts.endSessions(({ token }) => token === first.data.authToken);
  const renewed = await app.send('POST', '/api/auth/v2/signIn', { body });
  expect(renewed).toMatchObject({ status: 200, data: { studentId: first.data.studentId } });
});

test('both sides see a buddy request, and only the one asked can approve it', async () => {
  const [asker, asked] = [await app.signIn(1), await app.signIn(5)];
  // The asker's view comes first, then that of the one asked.
  const relations = async () => [
    (await asker.get('/api/student/5')).data.buddyRelation,
    (await asked.get('/api/student/1')).data.buddyRelation,
  ];

  expect(await relations()).toEqual(['NOT_BUDDY', 'NOT_BUDDY']);
  await asker.post('/api/student/becomeBuddy', { studentId: 5 });
  expect(await relations()).toEqual(['PENDING_REQUEST', 'PENDING_RESPONSE']);
  // The asker has no request from student 5 to approve, hence 404; the approval on the next line
  // shows that the request survived the attempt.
  expect((await asker.post('/api/student/approveBuddy', { studentId: 5 })).status).toBe(404);
  expect((await asked.post('/api/student/approveBuddy', { studentId: 1 })).status).toBe(200);
  expect(await relations()).toEqual(['BUDDY', 'BUDDY']);
});

test('the feed has every kind of entry, and hides what only members may see', async () => {
  const { students, clubs, reactions, posts } = app.world;
  // Any student will do to whom club 6 is closed.
  const outsider = await app.signIn(students.all.find(({ id }) => !clubs.isOpenTo(id, 6))!.id);
  const kinds = new Set<string>();
  // Size starts at 1 just to enter the loop, which then reads page after page until an empty one
  // comes.
  for (let page = 0, size = 1; size > 0; page++) {
    const { data } = await outsider.get(`/api/student/feed/posts?size=50&page=${page}`);
    size = data.length;
    for (const { feedPostType, object } of data) {
      kinds.add(feedPostType);
      expect(object?.zelClub?.zelClubId).not.toBe(6);
    }
  }
  // The exact number of kinds in the seeded feed, so a new kind of entry has to raise it.
  expect(kinds.size).toBe(16);

  // Needs a seeded comment on a post of club 6; without one the test fails here and not at the
  // check.
  const hidden = reactions.comments.find(({ entityType, entityId }) =>
    posts.all.some(({ kind, id, clubId }) => kind === entityType && id === entityId && clubId === 6),
  )!;
  // The comment must be out of reach by both ways of asking for it, by its id and as an entity.
  for (const path of [`${hidden.id}`, `get?entityType=COMMENT&entityId=${hidden.id}`]) {
    expect((await outsider.get(`/api/comment/${path}`)).status).toBe(404);
  }
});

test('a message reaches the student it is for, with whole addresses, unless it is to be lost', async () => {
  const destination = '/user/notify/messages';
  const nextMessage = await (await app.signIn(1)).listen(destination);
  // Armed for one message, and the first notify uses it up. Had that one or the one for student 2
  // come through, it would be read before the expected one and fail the comparison.
  await app.next({ path: destination, drop: true });
  app.notify(1, destination, { content: 'Kommer inte fram' });
  app.notify(2, destination, { content: 'Inte till dig' });
  app.notify(1, destination, { content: 'Hej, Åsa!', picture: '/media/student/2.svg' });
  expect(await nextMessage()).toEqual({ content: 'Hej, Åsa!', picture: `${app.origin}/media/student/2.svg` });
});

test('two students share one chat, and after one has left it another', async () => {
  const [asa, marta] = [await app.signIn(1), await app.signIn(2)];
  const chatGroupParticipants = [1, 2].map((studentId) => ({ student: { studentId } }));
  const open = async () => (await asa.post('/api/chatGroup/create', { chatGroupParticipants })).data;
  const { chatGroupId } = await open();
  expect((await open()).chatGroupId).toBe(chatGroupId);
  // The slice leaves student 2 alone, so Märta takes herself out. Asking again must give a chat
  // with two participants, while Åsa can still read the old one under Märta's name.
  await marta.delete('/api/chatGroup/deleteChatGroupParticipants', {
    chatGroupId,
    chatGroupParticipants: chatGroupParticipants.slice(1),
  });
  expect((await open()).chatGroupParticipants).toHaveLength(2);
  expect((await asa.get(`/api/chatGroup/${chatGroupId}`)).data.name).toBe('Märta Ström');
});

test('what does not fit its schema is refused and never stored', async () => {
  const { students, buddies, reactions } = app.world;
  const student = await app.signIn(1);
  // A snapshot as text, with the comments merely counted; it is taken before and after all the
  // refusals.
  const stored = () =>
    JSON.stringify([students.get(1), buddies.friendships, reactions.likes, reactions.comments.length]);
  const before = stored();
  // The status is 400 unless a third entry says otherwise. The last body, with 1,100,000
  // characters, exceeds the limit of 1,048,576 bytes and is refused for its size with 413.
  const refused: [path: string, body: unknown, status?: number][] = [
    ['student/becomeBuddy', { studentId: '5' }],
    ['student/setHobbies', null],
    ['student/setHobbies', [{ hobbyId: { $gt: 0 } }]],
    ['student/setTakenTours', null],
    ['student/v3/setStudent', { program: ['a', 'b'] }],
    ['like/create', { entityType: 'STUDENT_POST', entityId: 1.5 }],
    ['comment/create', { entityType: 'STUDENT_POST', entityId: 1, content: '  ' }],
    ['comment/create', { entityType: 'STUDENT_POST', entityId: 1, content: 'x'.repeat(1_100_000) }, 413],
  ];
  for (const [path, body, status = 400] of refused) {
    // The path is compared along with the status so that a failure names the call.
    expect([path, (await student.post(`/api/${path}`, body)).status]).toEqual([path, status]);
  }
  expect(stored()).toBe(before);
});

test('a call can do its work and lose its answer', async () => {
  const student = await app.signIn(1);
  const comment = (content: string) =>
    student.post('/api/comment/create', { entityType: 'ZEL_CLUB', entityId: 1, content });
  const isStored = (content: string) => app.world.reactions.comments.some((entry) => entry.content === content);
  // Arms trouble for a single call, so it is repeated before each comment. Without after the
  // comment is not stored; with it the work is done and just the answer is lost.
  const next = (trouble: object) => app.next({ path: '/api/comment/create', ...trouble });

  await next({ status: 500 });
  expect([(await comment('never')).status, isStored('never')]).toEqual([500, false]);
  await next({ status: 500, after: true });
  expect([(await comment('late')).status, isStored('late')]).toEqual([500, true]);
  await next({ html: true });
  expect([(await comment('hotel')).data, isStored('hotel')]).toEqual([expect.stringContaining('<html'), false]);
  await next({ drop: true, after: true });
  // A dropped connection has no status, so fetch itself rejects.
  await expect(comment('dropped')).rejects.toThrow();
  expect(isStored('dropped')).toBe(true);
});

test('a deleted account takes along all that names it', async () => {
  await (await app.signIn(2)).delete('/api/student/delete');
  // Searches the whole world as JSON, area by area, for fields whose names end in studentId or
  // studentIds. A single number and a list are treated alike: "studentIds":[1,2] contains 2 and
  // would be reported as area and field. An id kept under another kind of name goes unnoticed
  // here.
  const named = Object.entries(app.world).flatMap(([area, { world: _, ...records }]) =>
    [...JSON.stringify(records ?? null).matchAll(/"(\w*[sS]tudentIds?)":(\[[^\]]*\]|\d+)/g)]
      .filter(([, , ids]) => [JSON.parse(ids)].flat().includes(2))
      .map(([, field]) => `${area}.${field}`),
  );
  expect(named).toEqual([]);
  expect(app.world.students.find(2)).toBeUndefined();
});

test('a name is changed once, and again only under a sponsor membership', async () => {
  const body = { firstName: 'Ny', lastName: 'Namn', personOfficialId: '', allowedToChangeRestrictedFields: true };
  // Sends the same change twice and returns both statuses. The body claims to be allowed in either
  // case, yet student 1 gets 403 the second time, so that claim doesn't decide.
  const changeTwice = async (id: number) => {
    const student = await app.signIn(id);
    const change = async () => (await student.post('/api/student/setRestrictedFields', body)).status;
    return [await change(), await change()];
  };
  expect(await changeTwice(1)).toEqual([200, 403]);
  expect(await changeTwice(2)).toEqual([200, 200]);
});
