/** @jest-environment node */
import { serveTests } from '../serveTests';

const app = serveTests();

test('what is not for everybody shows nothing to others, wherever they look', async () => {
  const [promoter, outsider] = [await app.signIn(6), await app.signIn(35)];
  const [unpublished, membersOnly] = [12, 6];
  const event = async (as: typeof outsider, id: number) => (await as.get(`/api/zelEvent/${id}`)).data;

  // The promoter does see the name, so the undefined that the outsider gets below comes from the
  // access rule and not from an event without a name.
  expect((await event(promoter, membersOnly)).name).toBe('Sittning');
  for (const id of [unpublished, membersOnly]) {
    expect((await event(outsider, id)).name).toBeUndefined();
    // The three ways in refuse differently: the event answers without its name, the feed with an
    // empty list, and following with 404.
    expect((await outsider.get(`/api/zelClub/feed/posts/zelEvent/${id}`)).data).toEqual([]);
    expect((await outsider.post('/api/follow/create', { entityType: 'ZEL_EVENT', entityId: id })).status).toBe(404);
  }
  const { content } = (await outsider.get('/api/zelEvent/recommendations?size=100')).data;
  const ids = content.map(({ zelEventId }: { zelEventId: number }) => zelEventId);
  // Event 1 must be there, or the two checks after it would also pass on an empty list. The size
  // of 100 is meant to keep the events from hiding on a later page.
  expect(ids).toContain(1);
  expect(ids).not.toContain(unpublished);
  expect(ids).not.toContain(membersOnly);
});

test('promoters change who arranges an event, but never to nobody', async () => {
  const [promoter, other] = [await app.signIn(3), await app.signIn(30)];
  // One helper for both directions: isAdded picks the verb together with its path, and the body
  // has the same form for both.
  const change = async (as: typeof promoter, studentId: number, isAdded: boolean) => {
    const [method, path] = isAdded ? (['post', 'addPromoters'] as const) : (['delete', 'deletePromoters'] as const);
    return (await as[method](`/api/zelClub/zelEvent/3/${path}`, [{ studentId }])).status;
  };
  // The order of these steps matters. Student 30 is refused at first, and student 3 cannot leave
  // as the only promoter. Once 30 has been added, 30 may remove 3, which leaves exactly [30].
  expect(await change(other, 30, true)).toBe(403);
  expect(await change(promoter, 3, false)).toBe(409);
  expect(await change(promoter, 30, true)).toBe(200);
  expect(await change(other, 3, false)).toBe(200);
  expect(app.world.events.find(3)?.promoterStudentIds).toEqual([30]);
});

test('an event keeps what is sold: its seats, its being public, and itself', async () => {
  const [promoter, outsider] = [await app.signIn(5), await app.signIn(30)];
  const id = { zelEventId: 5 };
  // Valid as it stands, so each refusal below comes from the one field that save overrides.
  const form = {
    ...id,
    name: 'Skogsloppet',
    eventDate: '2030-10-01 10:00:00',
    eventEndDate: '2030-10-01 15:00:00',
    visible: true,
    totalNumberOfTickets: 3,
  };
  const save = async (as: typeof promoter, change = {}) =>
    (await as.upload('/api/zelClub/v2/updateZelEvent', { ...form, ...change })).status;

  // Three seats are taken. The form's 3 tickets are therefore just enough, while 2 gives a
  // conflict.
  expect((await promoter.get('/api/zelClub/editZelEventData/5')).data).toEqual({ minNumberOfAllowedTickets: 3 });
  expect(await save(outsider)).toBe(403);
  expect(await save(promoter, { totalNumberOfTickets: 2 })).toBe(409);
  expect(await save(promoter, { visible: false })).toBe(409);
  expect(await save(promoter)).toBe(200);
  expect((await promoter.delete('/api/zelClub/deleteZelEvent', id)).status).toBe(409);
  // Event 12 is not run by this student, so the answer is 403: ownership is checked before
  // tickets.
  expect((await promoter.delete('/api/zelClub/deleteZelEvent', { zelEventId: 12 })).status).toBe(403);
});

test('an event stays while somebody is at the till with its ticket, and later leaves no cart with a ticket to it', async () => {
  const { orders, events } = app.world;
  const offer = orders.offer(3)!;
  const cart = orders.cartFor(2, offer);
  // Filling the cart comes first, since it is the cart's content that reserve holds. Nothing has
  // been paid here: the reservation alone must block the removal.
  orders.setQuantity(cart, offer, 1);
  offer.productSalesFromDate = undefined;
  orders.reserve(cart);
  // The promoter is read from the event itself, so a 409 or 200 below never depends on a fixed
  // student.
  const [promoterId] = events.find(offer.entityId)!.promoterStudentIds;
  const promoter = await app.signIn(promoterId);
  const remove = async () =>
    (await promoter.delete('/api/zelClub/deleteZelEvent', { zelEventId: offer.entityId })).status;
  expect(await remove()).toBe(409);
  // Releasing ends the hold but is not what empties the cart; the line must be gone because the
  // event was removed.
  orders.release(cart);
  expect([await remove(), cart.lines]).toEqual([200, []]);
});
