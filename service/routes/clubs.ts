import { findById, page } from '../http';
import type { Router } from '../router';
import { clubView } from '../views/clubs';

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
}
