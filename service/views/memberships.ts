/*
 * Turns membership offers and members into the objects that the app receives. offerView looks up
 * the offer's club and resolves offer ids into nested offer views; memberView builds on it to show
 * one member with club, offer and student. An id that matches nothing leaves its nested part
 * undefined or drops out of its list.
 */
import type { Member, MembershipOffer } from '../world/memberships';
import { drawn } from '../world/pictures';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { clubSummary, studentSummary } from './summaries';

export function offerView(world: World, offer: MembershipOffer): Record<string, unknown> {
  const { id, clubId, paymentOptions } = offer;
  const club = world.clubs.find(clubId);
  // Nested offers are expanded in full, so offers must not refer to each other in a circle, or the
  // recursion would not end. Results follow the world's order, not that of the ids, and a repeated
  // id gives one view.
  const named = (ids: number[]) =>
    world.memberships.offers.filter((other) => ids.includes(other.id)).map((other) => offerView(world, other));
  return {
    id,
    membershipOfferId: id,
    name: offer.name,
    description: offer.description,
    logo: drawn('photo', 970 + id),
    zelClub: club && clubSummary(club),
    salesFromDate: offer.salesFromDate,
    salesToDate: offer.salesToDate,
    typeOfValid: offer.typeOfValid,
    numberOfSemesters: offer.numberOfSemesters,
    memberValidFromDate: offer.memberValidFromDate,
    memberValidToDate: offer.memberValidToDate,
    membershipIsFree: paymentOptions.length === 0,
    paymentOptions: paymentOptions.map((option) => ({ ...option, paymentOptionId: option.id })),
    memberParameters: offer.memberParameters,
    memberSetting: offer.needsApproval ? 'MEMBER_APPROVAL' : 'AUTOMATIC',
    membershipCodeNeeded: offer.code !== undefined,
    onlyForMembershipOffers: named(offer.onlyForOfferIds),
    andOnlyForMembershipOffers: named(offer.andOnlyForOfferIds),
    onlyForAssociatedMembershipOffers: named(offer.associatedOfferIds),
    associatedMembershipOfferRequired: offer.associatedRequired,
  };
}

export function memberView(world: World, viewer: Student, member: Member) {
  const club = world.clubs.find(member.clubId);
  const offer = world.memberships.offers.find(({ id }) => id === member.offerId);
  // Answers and reasons go only to the member and to those who run the club; for others the spread
  // below adds nothing. The answers come first so that one named like a fixed field, say price,
  // cannot replace it.
  const mayRead = viewer.id === member.studentId || world.clubs.isRunBy(viewer.id, member.clubId);
  return {
    ...(mayRead && {
      ...member.answers,
      feedbackReason: member.feedbackReason,
      cancelledReason: member.cancelledReason,
    }),
    id: member.id,
    zelMemberId: member.id,
    zelMemberStatus: member.status,
    zelClubId: member.clubId,
    membershipOfferId: member.offerId,
    zelClub: club && clubSummary(club),
    membershipOffer: offer && offerView(world, offer),
    membershipIsFree: offer?.paymentOptions.length === 0,
    price: member.price,
    approvedDate: member.approvedDate,
    expireDate: member.expireDate,
    student: studentSummary(world, viewer, member.studentId),
    hasApp: member.studentId !== undefined,
  };
}
