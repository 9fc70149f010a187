import type { MemberRecord, MembershipOfferDTO, ZelMemberStatus } from './types';

/** The student's own record of an offer in that status. One that names no offer stands for any of its club's. */
export const recordFor = (
  memberships: MemberRecord[],
  { membershipOfferId, zelClub }: Pick<MembershipOfferDTO, 'membershipOfferId' | 'zelClub'>,
  status: ZelMemberStatus,
) => {
  const inStatus = memberships.filter(({ zelMemberStatus }) => zelMemberStatus === status);
  return (
    inStatus.find((member) => member.membershipOfferId === membershipOfferId) ??
    inStatus.find((member) => !member.membershipOfferId && member.zelClubId === zelClub?.zelClubId)
  );
};
