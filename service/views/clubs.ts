import type { Club } from '../world/clubs';
import { metadata } from '../world/lists';
import { drawn } from '../world/pictures';
import type { Student } from '../world/students';
import { serverTime } from '../world/time';
import type { World } from '../world/world';
import { eventView } from './events';
import { offerView } from './memberships';
import { clubSummary, companySummary, studentSummary } from './summaries';

export function clubView(world: World, viewer: Student, club: Club): Record<string, unknown> {
  const target = { entityType: 'ZEL_CLUB', entityId: club.id };
  const parent = world.clubs.find(club.parentId);
  const upcoming = world.events.all.filter(({ clubId, end }) => clubId === club.id && end > serverTime());
  const offers = world.memberships.offers.filter(({ clubId }) => clubId === club.id);
  return {
    ...clubSummary(club),
    about: club.about,
    headerLogo: drawn('photo', 900 + club.id),
    metadatas: metadata.filter(({ id }) => club.metadataIds.includes(id)),
    parentClub: parent && clubSummary(parent),
    underClubs: world.clubs.all
      .filter(({ parentId }) => parentId === club.id)
      .map((underClub) => clubView(world, viewer, underClub)),
    zelEvents: upcoming.map((event) => eventView(world, viewer, event)),
    companies: world.companies.all.filter(({ id }) => club.companyIds.includes(id)).map(companySummary),
    zelClubUsers: club.users.map(({ id, studentId, role }) => ({
      id,
      zelClubUserId: id,
      student: studentSummary(world, viewer, studentId),
      role,
    })),
    hasMembershipOffers: offers.length > 0,
    membershipOffers: offers.map((offer) => offerView(world, offer)),
    numberOfMembers: world.memberships.members.filter(({ clubId, status }) => clubId === club.id && status === 'MEMBER')
      .length,
    numberOfFollowing: world.reactions.marksOn(world.reactions.follows, target).length,
    numberOfUpcomingZelEvents: upcoming.length,
    loggedInUserIsZelClubUser: world.clubs.isRunBy(viewer.id, club.id),
    loggedInUserFollows: world.reactions.hasMark(world.reactions.follows, viewer.id, target),
    loggedInUserHasUserProducts: false,
  };
}
