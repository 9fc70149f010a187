import type { ClubEvent } from '../world/events';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { eventSummary, studentSummary } from './summaries';

export function eventView(world: World, viewer: Student, event: ClubEvent) {
  const target = { entityType: 'ZEL_EVENT', entityId: event.id };
  return {
    ...eventSummary(world, event),
    description: event.description,
    additionalZelClubs: [],
    additionalCompanies: [],
    zelEventPromoters: event.promoterStudentIds.map((id) => ({ student: studentSummary(world, viewer, id), role: '' })),
    hasTickets: false,
    soldOut: false,
    numberOfSoldTickets: 0,
    loggedInUserIsPromoter: event.promoterStudentIds.includes(viewer.id),
    loggedInUserFollows: world.reactions.hasMark(world.reactions.follows, viewer.id, target),
    loggedInUserHasUserProducts: false,
    numberOfVoters: event.voting && world.elections.ballots.filter(({ eventId }) => eventId === event.id).length,
    loggedInUserHasVoted: world.elections.ballotOf(viewer.id, event.id) !== undefined,
  };
}
