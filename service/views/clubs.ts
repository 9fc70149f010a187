import type { Club, ClubUser } from '../world/clubs';
import { metadata } from '../world/lists';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { eventView } from './events';
import { offerView } from './memberships';
import { clubSummary, companySummary, studentSummary } from './summaries';

export const clubUserView = (world: World, viewer: Student, { id: zelClubId }: Club, user: ClubUser) => ({
  id: user.id,
  zelClubUserId: user.id,
  student: studentSummary(world, viewer, user.studentId),
  role: user.role,
  fromDate: user.fromDate,
  toDate: user.toDate,
  zelClub: { id: zelClubId },
});

/** What a members-only club keeps to itself. */
function insideView(world: World, viewer: Student, club: Club) {
  const upcoming = world.events.listedFor(viewer.id).filter(({ clubId }) => clubId === club.id);
  return {
    headerLogo: club.headerLogo,
    underClubs: world.clubs
      .listedFor(viewer.id)
      .filter(({ parentId }) => parentId === club.id)
      .map((underClub) => clubView(world, viewer, underClub)),
    zelEvents: upcoming.slice(0, 10).map((event) => eventView(world, viewer, event)),
    numberOfUpcomingZelEvents: upcoming.length,
    companies: world.companies.all.filter(({ id }) => club.companyIds.includes(id)).map(companySummary),
    zelClubUsers: club.users.map((user) => clubUserView(world, viewer, club, user)),
  };
}

export function clubView(world: World, viewer: Student, club: Club): Record<string, unknown> {
  const target = { entityType: 'ZEL_CLUB', entityId: club.id };
  const parent = world.clubs.find(club.parentId);
  const offers = world.memberships.offers.filter(({ clubId }) => clubId === club.id);
  return {
    ...clubSummary(club),
    about: club.about,
    metadatas: metadata.filter(({ id }) => club.metadataIds.includes(id)),
    parentClub: parent && clubSummary(parent),
    ladokVerification: club.ladokVerification,
    hasMembershipOffers: offers.length > 0,
    membershipOffers: offers.map((offer) => offerView(world, offer)),
    numberOfMembers: world.memberships.members.filter(({ clubId, status }) => clubId === club.id && status === 'MEMBER')
      .length,
    numberOfFollowing: world.reactions.marksOn(world.reactions.follows, target).length,
    loggedInUserIsZelClubUser: world.clubs.isRunBy(viewer.id, club.id),
    loggedInUserFollows: world.reactions.hasMark(world.reactions.follows, viewer.id, target),
    loggedInUserHasUserProducts: world.orders.hasBoughtFrom(target, viewer.id),
    ...(world.clubs.isOpenTo(viewer.id, club.id) && insideView(world, viewer, club)),
  };
}
