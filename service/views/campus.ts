import { metadata } from '../world/lists';
import { drawn } from '../world/pictures';
import { serverTime } from '../world/time';
import type { Club, ClubEvent, Company, Member, Student } from '../world/types';
import type { World } from '../world/world';
import { boardView } from './posts';
import { clubSummary, companySummary, eventSummary, studentSummary } from './summaries';

export function eventView(world: World, viewer: Student, event: ClubEvent) {
  const target = { entityType: 'ZEL_EVENT', entityId: event.id };
  return {
    ...eventSummary(world, event),
    description: event.description,
    additionalZelClubs: [],
    additionalCompanies: [],
    zelEventPromoters: event.promoterIds.map((id) => ({ student: studentSummary(world, viewer, id), role: '' })),
    hasTickets: false,
    soldOut: false,
    numberOfSoldTickets: 0,
    loggedInUserIsPromoter: event.promoterIds.includes(viewer.id),
    loggedInUserFollows: world.hasMark(world.follows, viewer.id, target),
    loggedInUserHasUserProducts: false,
  };
}

/** Each club has one offer, free of charge. */
const offerView = (club: Club) => ({
  id: club.id,
  membershipOfferId: club.id,
  name: 'Medlemskap',
  description: `Medlemskap i ${club.name} för ett läsår.`,
  logo: drawn('photo', 970 + club.id),
  zelClub: clubSummary(club),
  membershipIsFree: true,
  paymentOptions: [],
  typeOfValid: 'semesters',
  numberOfSemesters: 2,
  memberParameters: [],
  onlyForMembershipOffers: [],
  andOnlyForMembershipOffers: [],
  onlyForAssociatedMembershipOffers: [],
});

export function clubView(world: World, viewer: Student, club: Club): Record<string, unknown> {
  const target = { entityType: 'ZEL_CLUB', entityId: club.id };
  const parent = world.clubs.find(({ id }) => id === club.parentId);
  const upcoming = world.events.filter(({ clubId, end }) => clubId === club.id && end > serverTime());
  return {
    ...clubSummary(club),
    about: club.about,
    headerLogo: drawn('photo', 900 + club.id),
    metadatas: metadata.filter(({ id }) => club.metadataIds.includes(id)),
    parentClub: parent && clubSummary(parent),
    underClubs: world.clubs
      .filter(({ parentId }) => parentId === club.id)
      .map((underClub) => clubView(world, viewer, underClub)),
    zelEvents: upcoming.map((event) => eventView(world, viewer, event)),
    companies: world.companies.filter(({ id }) => club.companyIds.includes(id)).map(companySummary),
    zelClubUsers: club.users.map(({ id, studentId, role }) => ({
      id,
      zelClubUserId: id,
      student: studentSummary(world, viewer, studentId),
      role,
    })),
    hasMembershipOffers: true,
    membershipOffers: [offerView(club)],
    numberOfMembers: world.members.filter(({ clubId, status }) => clubId === club.id && status === 'MEMBER').length,
    numberOfFollowing: world.marksOn(world.follows, target).length,
    numberOfUpcomingZelEvents: upcoming.length,
    loggedInUserIsZelClubUser: world.runsClub(viewer.id, club.id),
    loggedInUserFollows: world.hasMark(world.follows, viewer.id, target),
    loggedInUserHasUserProducts: false,
  };
}

export function memberView(world: World, viewer: Student, member: Member) {
  const club = world.clubs.find(({ id }) => id === member.clubId);
  return {
    id: member.id,
    zelMemberId: member.id,
    zelMemberStatus: member.status,
    zelClubId: member.clubId,
    membershipOfferId: member.clubId,
    zelClub: club && clubSummary(club),
    membershipOffer: club && offerView(club),
    membershipIsFree: true,
    approvedDate: member.approvedDate,
    expireDate: member.expireDate,
    student: studentSummary(world, viewer, member.studentId),
    hasApp: true,
  };
}

export function companyView(world: World, viewer: Student, company: Company) {
  const interests = world.companyInterests.filter(({ companyId }) => companyId === company.id);
  const own = interests.find(({ studentId }) => studentId === viewer.id);
  return {
    ...companySummary(company),
    about: company.about,
    numberOfEmployees: company.employees,
    headquarters: company.headquarters,
    founded: company.founded,
    homepage: 'www.foretaget.example',
    numberOfFollowers: interests.filter(({ following }) => following).length,
    numberOfZelPosts: world.posts.filter((post) => post.kind === 'COMPANY_POST' && post.companyId === company.id)
      .length,
    loggedInStudentFollowing: own?.following ?? false,
    loggedInStudentGenuineInterest: own?.genuineInterest ?? false,
    inspirationCollections: world.boards
      .filter(({ companyId }) => companyId === company.id)
      .map((board) => boardView(world, viewer, board)),
  };
}
