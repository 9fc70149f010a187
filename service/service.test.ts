/** @jest-environment node */
import { Client } from '@stomp/stompjs';
import SockJS from 'sockjs-client';
import { startService } from './server';
import { createClient } from './testClient';

let service: Awaited<ReturnType<typeof startService>>;
let client: ReturnType<typeof createClient>;

beforeEach(async () => {
  service = await startService({ quiet: true });
  client = createClient(service);
});
afterEach(async () => {
  jest.restoreAllMocks();
  await service.close();
});

test('a sign-up link works once, and again only when its session has expired', async () => {
  const body = await client.getLink('signUp', 'Åsa.Ny@student.example');
  const first = await client.send('POST', '/api/auth/v2/signUp', { body });
  expect(first).toMatchObject({ status: 200, data: { verified: false, hasSetHobbies: false } });

  const later = Date.now() + 60_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  expect((await client.send('POST', '/api/auth/v2/signIn', { body })).status).toBe(401);

  // Another window of the same student must not stand in the way of the renewal.
  await client.signIn('åsa.ny@student.example');
  service.world.tokens.delete(first.data.authToken);
  const renewed = await client.send('POST', '/api/auth/v2/signIn', { body });
  expect(renewed).toMatchObject({ status: 200, data: { studentId: first.data.studentId } });
});

test('both sides see a buddy request, and only the one asked can approve it', async () => {
  const [asker, asked] = [service.world.student(1), service.world.student(5)];
  const askerToken = await client.signIn(asker.email);
  const askedToken = await client.signIn(asked.email);
  const relations = async () => [
    (await client.send('GET', `/api/student/${asked.id}`, { token: askerToken })).data.buddyRelation,
    (await client.send('GET', `/api/student/${asker.id}`, { token: askedToken })).data.buddyRelation,
  ];
  const approve = (token: string, studentId: number) =>
    client.send('POST', '/api/student/approveBuddy', { token, body: { studentId } });

  expect(await relations()).toEqual(['NOT_BUDDY', 'NOT_BUDDY']);
  await client.send('POST', '/api/student/becomeBuddy', { token: askerToken, body: { studentId: asked.id } });
  expect(await relations()).toEqual(['PENDING_REQUEST', 'PENDING_RESPONSE']);
  expect((await approve(askerToken, asked.id)).status).toBe(404);
  expect((await approve(askedToken, asker.id)).status).toBe(200);
  expect(await relations()).toEqual(['BUDDY', 'BUDDY']);
});

test('the feed has every kind of entry, and hides what only members may see', async () => {
  const outsider = service.world.students.find(({ id }) => !service.world.maySeeClub(id, 6));
  const token = await client.signIn(outsider?.email ?? '');
  const kinds = new Set<string>();
  for (let page = 0, size = 1; size > 0; page++) {
    const { data } = await client.send('GET', `/api/student/feed/posts?size=50&page=${page}`, { token });
    size = data.length;
    for (const { feedPostType, object } of data) {
      kinds.add(feedPostType);
      expect(object?.zelClub?.zelClubId).not.toBe(6);
    }
  }
  expect(kinds.size).toBe(16);

  const { comments, posts } = service.world;
  const hidden = comments.find(({ entityType, entityId }) =>
    posts.some(({ kind, id, clubId }) => kind === entityType && id === entityId && clubId === 6),
  )!;
  for (const path of [`${hidden.id}`, `get?entityType=COMMENT&entityId=${hidden.id}`]) {
    expect((await client.send('GET', `/api/comment/${path}`, { token })).status).toBe(404);
  }
});

test('a message reaches the student it is for', async () => {
  const token = await client.signIn(service.world.student(1).email);
  const socket = new Client({
    webSocketFactory: () => new SockJS(`${service.origin}/ws-connect?token=${token}`),
    reconnectDelay: 0,
  });
  const received = new Promise((resolve) => {
    socket.onConnect = () => {
      socket.watchForReceipt('ready', () => {
        service.sendTo(2, '/user/notify/messages', { content: 'Inte till dig' });
        service.sendTo(1, '/user/notify/messages', { content: 'Hej, Åsa!' });
      });
      const headers = { id: '1', receipt: 'ready' };
      socket.subscribe(
        '/user/notify/messages',
        (message) => resolve([message.headers.subscription, message.body]),
        headers,
      );
    };
  });
  socket.activate();
  expect(await received).toEqual(['1', '{"content":"Hej, Åsa!"}']);
  await socket.deactivate();
});
