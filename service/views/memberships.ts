import type { Club } from '../world/clubs';
import type { Member } from '../world/memberships';
import { drawn } from '../world/pictures';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { clubSummary, studentSummary } from './summaries';

/** Each club has one offer, free of charge. */
export const offerView = (club: Club) => ({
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

export function memberView(world: World, viewer: Student, member: Member) {
  const club = world.clubs.find(member.clubId);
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
