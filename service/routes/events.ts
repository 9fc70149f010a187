import { findById, page } from '../http';
import type { Router } from '../router';
import { eventView } from '../views/events';

export function eventRoutes({ get }: Router) {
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
