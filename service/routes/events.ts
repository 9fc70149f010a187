/*
 * Shows events to students and lets those who run them create, change and remove them. Reading
 * starts from the events listed for the student, turns them into views, and sorts them into lists
 * by how the student stands to each. Writing passes through ownEvent, or through the club's own
 * check for a new event, and both form routes share saveForm. What has been sold or reserved
 * limits the changes: seats, visibility and removal are each checked against the shop or the
 * orders first.
 */
import * as v from 'valibot';
import { badRequest, conflict, forbidden, notFound } from '../errors';
import { type Asking, type Call, type Form, findById, idsIn, page } from '../http';
import type { Router } from '../router';
import { id } from '../schemas';
import { closedEventView, eventView } from '../views/events';
import type { CampusEvent } from '../world/events';
import { sized } from '../world/pictures';

/**
 * Returns the stored event and not a copy, so what the callers assign to it is at once the state
 * of the world.
 */
function ownEvent({ world, student }: Asking, eventId: unknown) {
  const event = findById(world.events.all, eventId);
  if (!world.events.isRunBy(student.id, event)) throw forbidden();
  return event;
}

/**
 * The fixed width, with the largest unit first, lets dates be compared as text: '2030-10-01
 * 10:00:00' sorts before '2030-10-01 15:00:00'. The check of end against start below relies on
 * that.
 */
const DATE_TIME = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/;

/** A text that is missing has been emptied; a picture that is missing stays. */
async function saveForm({ world, student, body: form }: Call<Form>, event: CampusEvent) {
  // Every refusal is thrown before the first assignment to the event, so a form that is turned
  // down leaves it as it was.
  const [name, start, end] = [form.text('name').trim(), form.text('eventDate'), form.text('eventEndDate')];
  if (!name) throw badRequest('NAME');
  if (!DATE_TIME.test(start) || !DATE_TIME.test(end) || end < start) throw badRequest('DATES');
  // An empty or unreadable number becomes 0, which is refused below as soon as one seat is taken.
  const totalNumberOfTickets = Number(form.text('totalNumberOfTickets')) || 0;
  // As many tickets as there are taken seats is allowed: with 3 taken, 3 passes and 2 is a
  // conflict.
  if (totalNumberOfTickets < world.shop.seatsTaken(event)) throw conflict('TICKETS_SOLD');
  const visible = form.text('visible') === 'true';
  const club = world.clubs.find(event.clubId);
  // Only the step from hidden to visible is stopped by a hidden club. An event that is already
  // visible can still be saved.
  if (visible && !event.visible && club?.visible === false) throw conflict('CLUB_NOT_PUBLISHED');
  // The opposite step, from visible to hidden, is refused once something has been sold for the
  // event.
  if (!visible && event.visible && world.orders.soldFor(event).length > 0) throw conflict('TICKETS_SOLD');
  // Ids that match no student are dropped without an error. If none is left, the student who saves
  // becomes the promoter.
  const promoterStudentIds = idsIn(form, 'promoterIds').filter((studentId) => world.students.find(studentId));
  Object.assign(event, {
    name,
    start,
    end,
    totalNumberOfTickets,
    description: form.text('description'),
    place: form.text('eventPlaceDescription'),
    visible,
    // The form sends the place of a choice: 0 sells in the app, 1 elsewhere.
    ticketsHandledByZeltora: form.text('ticketsHandledByZeltora') === '0',
    hobbyIds: idsIn(form, 'hobbyIds'),
    otherClubIds: idsIn(form, 'additionalZelClubIds'),
    otherCompanyIds: idsIn(form, 'additionalCompanyIds'),
    // An event without a promoter would be out of everybody's hands.
    promoterStudentIds: promoterStudentIds.length ? promoterStudentIds : [student.id],
  });
  // Only the first file counts. It is kept after the fields have been assigned, so the event
  // already has its new texts while the upload is awaited.
  const [picture] = form.files('image');
  if (picture) event.picture = sized(await world.uploads.keep(picture));
}

/** Events: to look at, and to arrange. */
export function eventRoutes({ get, post, upload, delete: remove }: Router) {
  // The pattern takes digits only, so words such as recommendations in the same place are left to
  // their own routes.
  get('/api/zelEvent/:id(^\\d+$)', ({ world, student, params }) => {
    const event = findById(world.events.all, params.id);
    // An event that is not open to the student still answers, but with the closed view instead of
    // an error.
    return world.events.isOpenTo(student.id, event) ? eventView(world, student, event) : closedEventView(world, event);
  });

  /** What is coming, and how the student stands to each. */
  const listFor = ({ world, student }: Asking) =>
    world.events.listedFor(student.id).map((event) => eventView(world, student, event));
  type EventView = ReturnType<typeof eventView>;
  // Suggested means visible and still without any tie: not followed, not promoted, and no ticket
  // held.
  const isSuggested = (event: EventView) =>
    event.visible && !event.loggedInUserFollows && !event.loggedInUserIsPromoter && !event.loggedInUserHasUserProducts;
  const KINDS: Record<string, (event: EventView) => boolean> = {
    RECOMMENDATIONS: isSuggested,
    HAS_PRODUCTS: (event) => event.loggedInUserHasUserProducts,
    PROMOTER: (event) => event.loggedInUserIsPromoter,
  };
  // A missing or unknown type falls back to Boolean, which lets every event through. Without a
  // type the answer is thus everything listed for the student, also what is already followed.
  get('/api/zelEvent/recommendations', (call) =>
    page(listFor(call).filter(KINDS[call.query.recommendationType ?? ''] ?? Boolean), call.query),
  );
  get('/api/zelClub/userZelEvents', (call) => {
    const events = listFor(call);
    return {
      // Who has a ticket is more than interested.
      zelEventFollowing: events.filter((event) => event.loggedInUserFollows && !event.loggedInUserHasUserProducts),
      zelEventAttending: events.filter(KINDS.HAS_PRODUCTS),
      zelEventPromoting: events.filter(KINDS.PROMOTER),
      zelEventsRecommendation: events.filter(isSuggested),
    };
  });
  // Starts from all events rather than the listed ones, so promoters also find those that
  // listedFor leaves out.
  get('/api/zelEvent/loggedInZelEventPromoters', ({ world, student }) =>
    world.events.all
      .filter(({ promoterStudentIds }) => promoterStudentIds.includes(student.id))
      .map((event) => ({ id: event.id, zelEvent: eventView(world, student, event) })),
  );

  // Filters before paging, so pages are counted over the events of this club or company alone.
  // Views are made by the function given to page.
  const listOf = (path: string, isListed: (event: CampusEvent, id: number) => boolean) =>
    get(path, ({ world, student, params, query }) =>
      page(
        world.events.listedFor(student.id, query.fromDate ?? '').filter((event) => isListed(event, Number(params.id))),
        query,
        (event) => eventView(world, student, event),
      ),
    );
  listOf('/api/zelClub/:id/allZelEvents', ({ clubId }, id) => clubId === id);
  listOf('/api/company/:id/allZelEvents', ({ companyId }, id) => companyId === id);

  upload('/api/zelClub/v2/createZelEvent', async (call) => {
    const { world, student, body: form } = call;
    const club = findById(world.clubs.all, form.text('zelClubId'));
    if (!world.clubs.isRunBy(student.id, club.id)) throw forbidden();
    // The new event joins the world only after saveForm has succeeded. If the form is refused, no
    // half-filled event remains.
    const event = world.events.create(club.id);
    await saveForm(call, event);
    world.events.all.push(event);
    return eventView(world, student, event);
  });
  upload('/api/zelClub/v2/updateZelEvent', async (call) => {
    const event = ownEvent(call, call.body.text('zelEventId'));
    await saveForm(call, event);
    return eventView(call.world, call.student, event);
  });
  // The same count that saveForm compares with, so the form can show the lowest number that will
  // be accepted. Only those who run the event may ask.
  get('/api/zelClub/editZelEventData/:id', (call) => ({
    minNumberOfAllowedTickets: call.world.shop.seatsTaken(ownEvent(call, call.params.id)),
  }));
  // One taken offer is enough to keep the event. Taken is more than sold: a ticket reserved in
  // somebody's cart counts too, until it is released.
  remove('/api/zelClub/deleteZelEvent', v.object({ zelEventId: id }), (call) => {
    const { world, body } = call;
    const gone = ownEvent(call, body.zelEventId);
    if (world.shop.offersOf({ entityType: 'ZEL_EVENT', entityId: gone.id }).some(world.shop.isTaken))
      throw conflict('TICKETS_SOLD');
    world.events.remove(gone);
  });

  // An empty list is refused by the schema, so both routes below have at least one student to work
  // with.
  const students = v.pipe(v.array(v.object({ studentId: id })), v.minLength(1));
  post('/api/zelClub/zelEvent/:id/addPromoters', students, (call) => {
    const { world, student, params, body } = call;
    const event = ownEvent(call, params.id);
    const added = body.map(({ studentId }) => world.students.get(studentId).id);
    // The set removes duplicates and keeps the order: [3] with 30 and 3 added becomes [3, 30].
    event.promoterStudentIds = [...new Set([...event.promoterStudentIds, ...added])];
    return eventView(world, student, event);
  });
  remove('/api/zelClub/zelEvent/:id/deletePromoters', students, (call) => {
    const event = ownEvent(call, call.params.id);
    const gone = call.body.map(({ studentId }) => studentId);
    const left = event.promoterStudentIds.filter((studentId) => !gone.includes(studentId));
    // Nothing was removed, so none of the named students is a promoter. If at least one is, the
    // unknown ones are ignored.
    if (left.length === event.promoterStudentIds.length) throw notFound();
    // Checked before the assignment, so the list is never empty, not even for a moment. Removing 3
    // from [3] is a conflict; removing 3 from [3, 30] leaves [30].
    if (left.length === 0) throw conflict('LAST_PROMOTER');
    event.promoterStudentIds = left;
  });
}
