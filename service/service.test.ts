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
  service.world.accounts.endSessions(({ token }) => token === first.data.authToken);
  const renewed = await client.send('POST', '/api/auth/v2/signIn', { body });
  expect(renewed).toMatchObject({ status: 200, data: { studentId: first.data.studentId } });
});

test('both sides see a buddy request, and only the one asked can approve it', async () => {
  const [asker, asked] = [service.world.students.get(1), service.world.students.get(5)];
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
  const outsider = service.world.students.all.find(({ id }) => !service.world.clubs.isOpenTo(id, 6));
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

  const { reactions, posts } = service.world;
  const hidden = reactions.comments.find(({ entityType, entityId }) =>
    posts.all.some(({ kind, id, clubId }) => kind === entityType && id === entityId && clubId === 6),
  )!;
  for (const path of [`${hidden.id}`, `get?entityType=COMMENT&entityId=${hidden.id}`]) {
    expect((await client.send('GET', `/api/comment/${path}`, { token })).status).toBe(404);
  }
});

test('a message reaches the student it is for', async () => {
  const token = await client.signIn(service.world.students.get(1).email);
  const socket = new Client({
    webSocketFactory: () => new SockJS(`${service.origin}/ws-connect?token=${token}`),
    reconnectDelay: 0,
  });
  const received = new Promise((resolve) => {
    socket.onConnect = () => {
      socket.watchForReceipt('ready', () => {
        service.notify(1, '/user/notify/messages', { content: 'Kommer inte fram' });
        service.notify(2, '/user/notify/messages', { content: 'Inte till dig' });
        service.notify(1, '/user/notify/messages', { content: 'Hej, Åsa!', picture: '/media/student/2.svg' });
      });
      const headers = { id: '1', receipt: 'ready' };
      socket.subscribe(
        '/user/notify/messages',
        (message) => resolve([message.headers.subscription, message.body]),
        headers,
      );
    };
  });
  await client.send('POST', '/test/next', { body: { path: '/user/notify/messages', drop: true } });
  socket.activate();
  const picture = `${service.origin}/media/student/2.svg`;
  expect(await received).toEqual(['1', JSON.stringify({ content: 'Hej, Åsa!', picture })]);
  await socket.deactivate();
});

test('what does not fit its schema is refused and never stored', async () => {
  const { world } = service;
  const [student] = world.students.all;
  const token = await client.signIn(student.email);
  const stored = () =>
    JSON.stringify([student, world.buddies.friendships, world.reactions.likes, world.reactions.comments]);
  const before = stored();
  const refused: [path: string, body: unknown, status?: number][] = [
    ['student/becomeBuddy', { studentId: '5' }],
    ['student/setHobbies', null],
    ['student/setHobbies', [{ hobbyId: { $gt: 0 } }]],
    ['student/v3/setStudent', { program: ['a', 'b'] }],
    ['like/create', { entityType: 'STUDENT_POST', entityId: 1.5 }],
    ['comment/create', { entityType: 'STUDENT_POST', entityId: 1, content: '  ' }],
    ['comment/create', { entityType: 'STUDENT_POST', entityId: 1, content: 'x'.repeat(1_100_000) }, 413],
  ];
  for (const [path, body, status = 400] of refused) {
    expect([path, (await client.send('POST', `/api/${path}`, { token, body })).status]).toEqual([path, status]);
  }
  expect(stored()).toBe(before);
});

test('a call can do its work and lose its answer', async () => {
  const token = await client.signIn(service.world.students.get(1).email);
  const comment = (content: string) =>
    client.send('POST', '/api/comment/create', { token, body: { entityType: 'ZEL_CLUB', entityId: 1, content } });
  const isStored = (content: string) => service.world.reactions.comments.some((entry) => entry.content === content);
  const next = (trouble: object) =>
    client.send('POST', '/test/next', { body: { path: '/api/comment/create', ...trouble } });

  await next({ status: 500 });
  expect([(await comment('never')).status, isStored('never')]).toEqual([500, false]);
  await next({ status: 500, after: true });
  expect([(await comment('late')).status, isStored('late')]).toEqual([500, true]);
  await next({ html: true });
  expect([(await comment('hotel')).data, isStored('hotel')]).toEqual([expect.stringContaining('<html'), false]);
  await next({ drop: true, after: true });
  await expect(comment('dropped')).rejects.toThrow();
  expect(isStored('dropped')).toBe(true);
});

test('a deleted account takes along all that names it', async () => {
  const { world } = service;
  const { id, email } = world.students.get(2);
  await client.send('DELETE', '/api/student/delete', { token: await client.signIn(email) });
  const named = Object.entries(world).flatMap(([area, { world: _, ...records }]) =>
    [...JSON.stringify(records ?? null).matchAll(/"(\w*[sS]tudentIds?)":(\[[^\]]*\]|\d+)/g)]
      .filter(([, , ids]) => [JSON.parse(ids)].flat().includes(id))
      .map(([, field]) => `${area}.${field}`),
  );
  expect(named).toEqual([]);
  expect(world.students.find(id)).toBeUndefined();
});

test('a membership is paid once the sheet has said so, and never twice', async () => {
  const { world } = service;
  const member = world.memberships.members.find(({ status }) => status === 'PENDING_PAYMENT')!;
  const token = await client.signIn(world.students.get(member.studentId).email);
  const post = (path: string, body: unknown = {}) => client.send('POST', path, { token, body });
  const create = async (optionId: number) => {
    const { data } = await post('/api/membership/zelMemberPayment/create', {
      zelMember: { zelMemberId: member.id },
      paymentOption: { paymentOptionId: optionId },
    });
    expect(data).toMatchObject({ stripeAccountId: expect.any(String) });
    return { zelMemberPaymentId: data.zelMemberPaymentId };
  };
  const openSheet = async (payment: object) => {
    const { status, data } = await post('/api/stripe/zelMemberPayment/createPaymentIntent', payment);
    return status === 200 ? `/till/payments/${JSON.parse(data.paymentIntent).client_secret}` : status;
  };
  const confirm = async (payment: object) => (await post('/api/membership/zelMemberPayment/paid', payment)).status;

  const [cheap, dear] = [await create(1), await create(2)];
  const abandoned = await openSheet(dear);
  const sheet = await openSheet(cheap);
  expect([await confirm(cheap), member.status]).toEqual([409, 'PENDING_PAYMENT']);
  expect((await post(`${abandoned}/paid`)).status).toBe(404);

  expect((await client.send('GET', `${sheet}`)).data).toMatchObject({ amount: 450 });
  expect((await post(`${sheet}/paid`)).status).toBe(200);
  expect([await confirm(dear), member.status]).toEqual([409, 'PENDING_PAYMENT']);
  expect([await openSheet(cheap), (await post(`${sheet}/paid`)).status]).toEqual([409, 404]);
  expect([await confirm(cheap), member.status]).toEqual([200, 'MEMBER']);
  expect(await confirm(cheap)).toBe(200);

  const { data } = await client.send('GET', '/api/transaction/loggedInUser', { token });
  expect(data.content).toMatchObject([{ transactionAmount: 450, entityType: 'ZEL_MEMBER', entityId: member.id }]);
});

test('a saved card is charged once the bank knows it, unless it is empty', async () => {
  const { world } = service;
  const [subscription] = world.subscriptions.all;
  const token = await client.signIn(world.students.get(subscription.studentId).email);
  const post = (path: string, body: unknown = {}) => client.send('POST', path, { token, body });
  const saveCard = async (hasMoney: boolean) => {
    const { checkoutId } = (await post('/api/sumUp/createAddCardCheckout')).data;
    expect((await post('/api/order/cardSaved', { checkoutId })).status).toBe(404);
    await post(`/till/cards/${checkoutId}/saved`, { hasMoney });
    const { data } = await post('/api/order/cardSaved', { checkoutId });
    return data;
  };
  const renewWith = async ({ savedCardId }: { savedCardId: number }) => {
    Object.assign(subscription, { status: 'CANCELLED', validTo: '2025-01-01 12:00:00' });
    await post('/api/subscription/update', { subscriptionId: subscription.id, savedCard: { savedCardId } });
    return (await post('/api/subscription/reactivate', { subscriptionId: subscription.id })).data;
  };

  const [empty, full] = [await saveCard(false), await saveCard(true)];
  expect(full.savedCardStatus).not.toBe('ACTIVE');
  expect(await renewWith(full)).toBe('TRANSACTION_ERROR');
  const { data } = await client.send('GET', '/api/order/savedCards', { token });
  expect(data.content.map((card: typeof full) => card.savedCardStatus)).toEqual(['ACTIVE', 'ACTIVE', 'ACTIVE']);
  expect(await renewWith(empty)).toBe('TRANSACTION_ERROR');
  expect(await renewWith(full)).toMatchObject({ subscriptionStatus: 'ACTIVE', savedCard: full.savedCardId && {} });
});

test('a name is changed once, and again only under a sponsor membership', async () => {
  const statuses = async (id: number) => {
    const token = await client.signIn(service.world.students.get(id).email);
    const body = { firstName: 'Ny', lastName: 'Namn', personOfficialId: '', allowedToChangeRestrictedFields: true };
    const change = async () => (await client.send('POST', '/api/student/setRestrictedFields', { token, body })).status;
    return [await change(), await change()];
  };
  expect(await statuses(1)).toEqual([200, 403]);
  expect(await statuses(2)).toEqual([200, 200]);
});

test('a request waits for other memberships, then for the club, which alone may decide', async () => {
  const { world } = service;
  const owner = await client.signIn(world.students.get(1).email);
  const { id: studentId, email } = world.students.get(35);
  const token = await client.signIn(email);
  const apply = (...offers: [id: number, more?: object][]) =>
    client.send('POST', '/api/zelClub/becomeMembers', {
      token,
      body: offers.map(([membershipOfferId, more]) => ({ membershipOffer: { membershipOfferId }, ...more })),
    });
  const review = async (as: string, zelMemberId: number, zelMemberStatus: string) => {
    const body = { zelMemberId, zelMemberStatus, feedbackReason: 'Vilken stämma?' };
    const { status, data } = await client.send('POST', '/api/zelClub/updateMemberStatusAndReason', { token: as, body });
    return data.zelMemberStatus ?? status;
  };
  const statuses = () => world.memberships.of(studentId).map(({ offerId, status }) => [offerId, status]);

  expect((await apply([7], [6, { inputMembershipCode: 'fel' }])).status).toBe(403);
  expect((await apply([7], [10])).status).toBe(409);
  expect(statuses()).toEqual([]);
  const [, { zelMemberId }] = (await apply([7], [1, { email }])).data;
  expect(statuses()).toEqual([
    [7, 'PENDING_REQUIRED_MEMBERSHIP'],
    [1, 'PENDING_APPROVAL'],
  ]);
  await apply([3]);
  expect(statuses()[0]).toEqual([7, 'MEMBER']);

  expect(await review(token, zelMemberId, 'MEMBER')).toBe(403);
  expect(await review(owner, zelMemberId, 'PENDING_USER_FEEDBACK')).toBe('PENDING_USER_FEEDBACK');
  await apply([1, { email }]);
  expect(await review(owner, zelMemberId, 'MEMBER')).toBe('MEMBER');
  expect((await apply([1])).status).toBe(409);
});

test('a private club shows outsiders that it is there, and lets the invited in', async () => {
  const { world } = service;
  const club = world.clubs.find(6)!;
  const token = await client.signIn(world.students.get(35).email);
  const ask = (method: string, path: string, body?: unknown) =>
    client.send(method, `/api/zelClub/${path}`, { token, body });
  const seen = async () => Object.keys((await ask('GET', '6')).data).filter((key) => /Users|Events|under/.test(key));

  expect(await seen()).toEqual([]);
  expect((await ask('GET', '6/allZelMembers')).status).toBe(403);
  expect((await ask('POST', 'becomeMemberInvite', 'fel')).status).toBe(404);
  expect((await ask('POST', 'becomeMemberInvite', club.inviteHash)).data).toMatchObject({ zelClubId: 6 });
  expect(await seen()).toContain('zelClubUsers');
  expect((await ask('GET', '6/allZelMembers')).data).toMatchObject({ totalElements: 1 });
  expect((await ask('POST', '6/addZelClubUser', { studentId: 35 })).status).toBe(403);
});
