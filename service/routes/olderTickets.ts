/*
 * Handles ticket types that belong directly to an event: organisers list, create and change them,
 * and students see their tickets and pass them on. Organiser routes go through ownEvent, which
 * finds the event and refuses students who don't run it. save writes the form into a type, for
 * creating and updating alike, and typeView builds the answer. Searching for a new holder and
 * sharing a ticket both ask mayHold, so the same club rule applies in both places.
 */
import * as v from 'valibot';
import { conflict, forbidden } from '../errors';
import { type Asking, findById, page } from '../http';
import type { Router } from '../router';
import { filledText, id, text } from '../schemas';
import { eventView } from '../views/events';
import { offerView as membershipOfferView } from '../views/memberships';
import { seatsLeft } from '../views/shop';
import { clubSummary, studentSummaries, studentSummary } from '../views/summaries';
import { OLDER_QR_CODE, type OlderTicketType } from '../world/olderTickets';
import type { World } from '../world/world';

/**
 * Looks the type up once and returns a test for student ids, which suits a filter. An empty club
 * list admits anybody; with clubs [1, 4], membership in either one is enough.
 */
const mayHold = (world: World, typeId: number) => {
  const { onlyForClubIds } = findById(world.olderTickets.types, typeId);
  return (studentId: number) =>
    onlyForClubIds.length === 0 || onlyForClubIds.some((clubId) => world.memberships.isMember(studentId, clubId));
};

/**
 * Unlike the count in the offer routes, this takes real numbers only, so the text '2' is refused.
 */
const count = v.pipe(v.number(), v.integer(), v.minValue(0));
const form = {
  name: filledText,
  description: filledText,
  ticketTypeType: v.picklist(['FIXED', 'FLOATING']),
  totalNumberOfTickets: count,
  maxTicketsPerUser: count,
  ticketDate: text,
  ticketEndDate: text,
  ticketHasAPrice: v.boolean(),
  ticketPrice: v.optional(count, 0),
  ticketCodeNeeded: v.boolean(),
  ticketCode: text,
  hasCustomStripe: v.boolean(),
  stripeText: text,
  stripeColor: text,
  onlyForMembershipOffers: v.optional(v.array(v.object({ membershipOfferId: id })), []),
  dynamicInfo: v.nullable(v.object({ description: text, questions: v.array(v.looseObject({ questionText: text })) })),
};

/**
 * Takes the event id and the raw limits out of the type and puts views in their place. The sold
 * and used numbers are counted from the tickets on each call, so there is no stored total to keep
 * in step.
 */
function typeView(world: World, { eventId, onlyForClubIds, onlyForMembershipOfferIds, ...type }: OlderTicketType) {
  const tickets = world.olderTickets.tickets.filter(({ typeId }) => typeId === type.id);
  return {
    ...type,
    zelEvent: { id: eventId },
    numberOfSoldTickets: tickets.length,
    numberOfUsedTickets: tickets.filter(({ isUsed }) => isUsed).length,
    onlyForZelClubs: world.clubs.all.filter((club) => onlyForClubIds.includes(club.id)).map(clubSummary),
    onlyForMembershipOffers: world.memberships.offers
      .filter((offer) => onlyForMembershipOfferIds?.includes(offer.id))
      .map((offer) => membershipOfferView(world, offer)),
  };
}

function ownEvent({ world, student }: Asking, eventId: unknown) {
  const event = findById(world.events.all, eventId);
  if (!world.events.isRunBy(student.id, event)) throw forbidden();
  return event;
}

type Sent = v.InferOutput<v.ObjectSchema<typeof form, undefined>>;

/**
 * Changes the given type in place and returns that same object, so an update needs no further
 * step, while a new type still has to be pushed by the caller.
 */
function save(world: World, type: OlderTicketType, { onlyForMembershipOffers, ...fields }: Sent) {
  // A type being created has no price yet, so any price sent with ticketHasAPrice counts as new.
  // Saving an existing type at an unchanged price doesn't run the payment check.
  const isNewPrice = fields.ticketHasAPrice && fields.ticketPrice !== type.ticketPrice;
  const seller = { entityType: 'ZEL_EVENT', entityId: type.eventId };
  // Thrown before the assignment, so a refused change leaves the type as it was.
  if (isNewPrice && !world.shop.takesPayments(seller)) throw conflict('NO_PAYMENTS');
  const onlyForMembershipOfferIds = onlyForMembershipOffers.map(({ membershipOfferId }) => membershipOfferId);
  return Object.assign(type, fields, { onlyForMembershipOfferIds });
}

export function olderTicketRoutes({ get, post }: Router) {
  /** For organisers: the types tell the codes that unlock them. */
  get('/api/zelEvent/:id/ticketTypes', (call) => {
    const event = ownEvent(call, call.params.id);
    const types = call.world.olderTickets.types.filter(({ eventId }) => eventId === event.id);
    return types.map((type) => typeView(call.world, type));
  });
  // The id in this path is an event's, although the path speaks of a club.
  get('/api/zelClub/createTicketTypeData/:id', (call) => ({
    maxNumberOfAllowedTickets: seatsLeft(call.world, ownEvent(call, call.params.id).id),
  }));
  get('/api/zelClub/editTicketTypeData/:id', (call) => {
    const type = findById(call.world.olderTickets.types, call.params.id);
    const left = seatsLeft(call.world, ownEvent(call, type.eventId).id);
    const { numberOfSoldTickets: sold } = typeView(call.world, type);
    // The total can't go below what is sold, and the sold tickets are added back on top of the
    // free seats. With 3 sold and 10 left, the form may choose from 3 to 13.
    return { minNumberOfAllowedTickets: sold, maxNumberOfAllowedTickets: left + sold };
  });
  post('/api/zelClub/v2/createTicketType', v.object({ ...form, zelEvent: v.object({ zelEventId: id }) }), (call) => {
    const { zelEvent, ...fields } = call.body;
    const eventId = ownEvent(call, zelEvent.zelEventId).id;
    // The form has no field for clubs, so a new type starts open to anybody. The empty name is
    // overwritten by the form's required one.
    const type = save(call.world, { id: call.world.nextId(), eventId, name: '', onlyForClubIds: [] }, fields);
    // Pushed only after save has succeeded, so a refused type never gets into the list.
    call.world.olderTickets.types.push(type);
    return typeView(call.world, type);
  });
  post('/api/zelClub/v2/updateTicketType', v.object({ ...form, ticketTypeId: id }), (call) => {
    const { ticketTypeId, ...fields } = call.body;
    const type = findById(call.world.olderTickets.types, ticketTypeId);
    // The event comes from the stored type, as the form doesn't name one, and it is checked before
    // save touches the type.
    ownEvent(call, type.eventId);
    return typeView(call.world, save(call.world, type, fields));
  });

  get('/api/ticket/current', ({ world, student, query }) =>
    world.olderTickets.tickets.flatMap(({ id: ticketId, typeId, studentId, isUsed, answers }) => {
      const type = findById(world.olderTickets.types, typeId);
      const event = world.events.find(type.eventId);
      // Returning an empty list makes flatMap drop the ticket. That happens for other students'
      // tickets, for an event that can't be found, and for one other than the zelEventId asked
      // for.
      if (studentId !== student.id || !event || (query.zelEventId && Number(query.zelEventId) !== event.id)) return [];
      return {
        id: ticketId,
        ticketStatus: isUsed ? 'USED' : 'PAID',
        qrCode: OLDER_QR_CODE,
        student: studentSummary(world, student, studentId),
        ticketType: { ...typeView(world, type), zelEvent: eventView(world, student, event) },
        studentDynamicInfo: { answers },
      };
    }),
  );
  get('/api/student/search/ticketType/:id', ({ world, student, params, query }) => {
    // Filtering comes before paging, so students who may not hold the ticket don't take up places
    // on a page.
    const ids = world.students
      .search(query.q)
      .map((entry) => entry.id)
      .filter(mayHold(world, Number(params.id)));
    return page(studentSummaries(world, student, ids), query);
  });
  post('/api/ticket/shareTicket', v.object({ ticketId: id, studentId: id }), ({ world, student, body }) => {
    const ticket = findById(world.olderTickets.tickets, body.ticketId);
    if (ticket.studentId !== student.id) throw forbidden();
    if (ticket.isUsed) throw conflict('USED');
    // The receiver is looked up and tested against the type's clubs before the ticket moves.
    if (!mayHold(world, ticket.typeId)(world.students.get(body.studentId).id)) throw forbidden();
    // A ticket has one holder, so this single change takes it from the giver as it gives it to the
    // receiver.
    ticket.studentId = body.studentId;
  });
}
