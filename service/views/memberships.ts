import type { Member, MembershipOffer } from '../world/memberships';
import { drawn } from '../world/pictures';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { clubSummary, studentSummary } from './summaries';

export function offerView(world: World, { id, clubId, paymentOptions, ...offer }: MembershipOffer) {
  const club = world.clubs.find(clubId);
  return {
    ...offer,
    id,
    membershipOfferId: id,
    logo: drawn('photo', 970 + id),
    zelClub: club && clubSummary(club),
    membershipIsFree: paymentOptions.length === 0,
    paymentOptions: paymentOptions.map((option) => ({ ...option, paymentOptionId: option.id })),
    memberParameters: [],
    onlyForMembershipOffers: [],
    andOnlyForMembershipOffers: [],
    onlyForAssociatedMembershipOffers: [],
  };
}

export function memberView(world: World, viewer: Student, member: Member) {
  const club = world.clubs.find(member.clubId);
  const offer = world.memberships.offers.find(({ id }) => id === member.offerId);
  return {
    id: member.id,
    zelMemberId: member.id,
    zelMemberStatus: member.status,
    zelClubId: member.clubId,
    membershipOfferId: member.offerId,
    zelClub: club && clubSummary(club),
    membershipOffer: offer && offerView(world, offer),
    membershipIsFree: offer?.paymentOptions.length === 0,
    approvedDate: member.approvedDate,
    expireDate: member.expireDate,
    student: studentSummary(world, viewer, member.studentId),
    hasApp: true,
  };
}
