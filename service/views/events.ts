import type { CampusEvent } from '../world/events';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { ticketAccessView } from './shop';
import { clubSummary, companySummary, eventSummary, studentSummary } from './summaries';

export function eventView(world: World, viewer: Student, event: CampusEvent) {
  const target = { entityType: 'ZEL_EVENT', entityId: event.id };
  const tickets = world.orders.soldFor(event);
  return {
    ...eventSummary(world, event),
    ...world.shop.saleOf(event),
    ...ticketAccessView(world, viewer, event),
    description: event.description,
    additionalZelClubs: world.clubs.all.filter(({ id }) => event.otherClubIds.includes(id)).map(clubSummary),
    additionalCompanies: world.companies.all.filter(({ id }) => event.otherCompanyIds.includes(id)).map(companySummary),
    zelEventPromoters: event.promoterStudentIds.map((id) => ({ student: studentSummary(world, viewer, id), role: '' })),
    totalNumberOfTickets: event.totalNumberOfTickets,
    ticketsHandledByZeltora: event.ticketsHandledByZeltora,
    numberOfSoldTickets: tickets.length,
    loggedInUserIsPromoter: event.promoterStudentIds.includes(viewer.id),
    loggedInUserFollows: world.reactions.hasMark(world.reactions.follows, viewer.id, target),
    loggedInUserHasUserProducts: tickets.some(({ studentId }) => studentId === viewer.id),
    numberOfVoters: event.voting && world.elections.ballots.filter(({ eventId }) => eventId === event.id).length,
    loggedInUserHasVoted: world.elections.ballotOf(viewer.id, event.id) !== undefined,
  };
}

/** What those may know who may not see the event: why, and whom to ask. */
export function closedEventView(world: World, event: CampusEvent) {
  const { id, zelEventId, visible, membersExclusive, zelClub } = eventSummary(world, event);
  return { id, zelEventId, visible, membersExclusive, zelClub, loggedInUserIsPromoter: false };
}
