import { findById, page } from '../http';
import type { Router } from '../router';
import { clubView } from '../views/clubs';
import { eventView } from '../views/events';
import { memberView } from '../views/memberships';
import { studentSummary } from '../views/summaries';

/** Clubs and events, to look at: what one can do with them is still to come. */
export function clubRoutes({ get }: Router) {
  get('/api/zelClub/:id(^\\d+$)', ({ world, student, params }) =>
    clubView(world, student, findById(world.clubs.all, params.id)),
  );
  get('/api/zelClub/zelClubsRecommendation', ({ world, student, query }) =>
    page(
      world.clubs.all
        .filter(({ id }) => !world.memberships.isMember(student.id, id) && !world.clubs.isRunBy(student.id, id))
        .map((club) => clubView(world, student, club)),
      query,
    ),
  );
  get('/api/zelClub/userZelClubs', ({ world, student }) => {
    const follows = (id: number) =>
      world.reactions.hasMark(world.reactions.follows, student.id, { entityType: 'ZEL_CLUB', entityId: id });
    const isOwner = (id: number) => world.clubs.isRunBy(student.id, id);
    const isNear = (id: number) => !isOwner(id) && (world.memberships.isMember(student.id, id) || follows(id));
    const list = (isListed: (id: number) => boolean) =>
      world.clubs.all.filter(({ id }) => isListed(id)).map((club) => clubView(world, student, club));
    return {
      zelClubOwner: list(isOwner),
      zelClubMemberAndFollowing: list(isNear),
      zelClubRecommendation: list((id) => !isOwner(id) && !isNear(id)),
    };
  });
  get('/api/zelClub/loggedInZelMembers', ({ world, student }) =>
    world.memberships.members
      .filter(({ studentId }) => studentId === student.id)
      .map((member) => memberView(world, student, member)),
  );
  get('/api/zelClub/:id/loggedInZelMember', ({ world, student, params }) => {
    const own = world.memberships.members.find(
      ({ studentId, clubId }) => studentId === student.id && clubId === Number(params.id),
    );
    return own && memberView(world, student, own);
  });
  get('/api/membership/zelCardAndMembers', ({ world, student }) => {
    const members = world.memberships.members
      .filter(({ studentId }) => studentId === student.id)
      .map((member) => memberView(world, student, member));
    const { firstName, lastName, info } = student;
    return {
      zelMembers: members,
      zelCard: {
        student: studentSummary(world, student, student.id),
        firstName,
        lastName,
        personOfficialId: info.personOfficialId,
        activeZelClubs: members.map(({ zelClub }) => zelClub),
      },
    };
  });

  get('/api/zelEvent/:id(^\\d+$)', ({ world, student, params }) =>
    eventView(world, student, findById(world.events.all, params.id)),
  );
  get('/api/zelEvent/recommendations', ({ world, student, query }) =>
    page(
      world.events.all.map((event) => eventView(world, student, event)),
      query,
    ),
  );
  get('/api/zelEvent/loggedInZelEventPromoters', ({ world, student }) =>
    world.events.all
      .filter(({ promoterStudentIds }) => promoterStudentIds.includes(student.id))
      .map((event) => ({ id: event.id, zelEvent: eventView(world, student, event) })),
  );
  get('/api/zelClub/userZelEvents', ({ world, student }) => {
    const events = world.events.all.map((event) => eventView(world, student, event));
    return {
      zelEventFollowing: events.filter(({ loggedInUserFollows }) => loggedInUserFollows),
      zelEventAttending: [],
      zelEventPromoting: events.filter(({ loggedInUserIsPromoter }) => loggedInUserIsPromoter),
      zelEventsRecommendation: events.filter((event) => !event.loggedInUserFollows && !event.loggedInUserIsPromoter),
    };
  });
  get('/api/zelClub/:id/allZelEvents', ({ world, student, params, query }) =>
    page(
      world.events.all
        .filter(({ clubId }) => clubId === Number(params.id))
        .map((event) => eventView(world, student, event)),
      query,
    ),
  );
}
