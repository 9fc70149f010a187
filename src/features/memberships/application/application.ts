import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import type { RootState } from '#/core/rootState';
import type { MemberAnswers, MembershipApplication } from '#/features/clubs/types';

/** What has to happen before an application can be sent; the last step sends it. */
export type BecomeMemberStep =
  | { action: 'REQUIRED_OFFERS' | 'ASSOCIATED_OFFERS' | 'LADOK_VERIFICATION'; membershipOfferId: number }
  | { action: 'MEMBER_PARAMETERS'; membershipOfferId?: undefined }
  | { action: 'REQUEST'; membershipOfferId?: undefined };

type Offers = { membershipOfferId: number }[];

const idsOf = (offers: Offers = []) => offers.map(({ membershipOfferId }) => membershipOfferId);

const offerAndClub = ({ membership, zelClub }: RootState, membershipOfferId: number) => {
  const offer = membership.items[membershipOfferId];
  return { offer, club: zelClub.items[offer?.zelClub?.zelClubId ?? 0] };
};

/** Whether the student has one of these memberships, or applies for one now. Where none is demanded all is well. */
export const isMember = ({ user }: RootState, demandedIds: number[] = [], chosenIds: number[] = []) =>
  demandedIds.length === 0 ||
  demandedIds.some(
    (id) =>
      chosenIds.includes(id) ||
      user.memberships.some((member) => member.membershipOfferId === id && member.zelMemberStatus === 'MEMBER'),
  );

/** Which of an offer's demands are still open, with what the application holds. */
export function openDemands(state: RootState, membershipOfferId: number, application: Offers) {
  const offer = state.membership.items[membershipOfferId];
  const isOpen = (group?: Offers) => !isMember(state, idsOf(group), idsOf(application));
  return {
    required: isOpen(offer?.onlyForMembershipOffers) || isOpen(offer?.andOnlyForMembershipOffers),
    associated: isOpen(offer?.onlyForAssociatedMembershipOffers),
  };
}

/** The rules of the whole road: first what the offers demand of each other, then the student records, then the form. */
export function getNextBecomeMemberStep(state: RootState, application: SelectedMembershipOffer[]): BecomeMemberStep {
  for (const { membershipOfferId, skippedAssociated } of application) {
    const { required, associated } = openDemands(state, membershipOfferId, application);
    if (associated && !skippedAssociated) return { action: 'ASSOCIATED_OFFERS', membershipOfferId };
    if (required) return { action: 'REQUIRED_OFFERS', membershipOfferId };
  }
  const unchecked = application.find(
    ({ membershipOfferId, ladokApproved, ladokDeclined }) =>
      offerAndClub(state, membershipOfferId).club?.ladokVerification === true && !ladokApproved && !ladokDeclined,
  );
  if (unchecked) return { action: 'LADOK_VERIFICATION', membershipOfferId: unchecked.membershipOfferId };
  const asksAnything = application.some(
    ({ membershipOfferId, memberParameters }) =>
      memberParameters?.length || state.membership.items[membershipOfferId]?.memberParameters?.length,
  );
  return { action: asksAnything ? 'MEMBER_PARAMETERS' : 'REQUEST' };
}

/** What each offer of an application asks for and costs, and how its club decides. */
export const getMembershipOffersSettings = ({
  state,
  membershipOffers = [],
}: {
  state: RootState;
  membershipOffers?: SelectedMembershipOffer[];
}) =>
  membershipOffers.map(({ membershipOfferId, memberParameters = [], ...settled }) => {
    const { offer, club } = offerAndClub(state, membershipOfferId);
    // What the student records know already is not asked for again.
    const isSettled = memberParameters.length > 0 || settled.ladokApproved;
    return {
      membershipOfferId: offer?.membershipOfferId,
      memberParameters: isSettled ? memberParameters : (offer?.memberParameters ?? []),
      memberSetting: offer?.memberSetting,
      membershipIsFree: offer?.membershipIsFree,
      zelClubId: club?.zelClubId,
      ladokVerification: club?.ladokVerification,
      inputMembershipCode: settled.inputMembershipCode,
      ladokApproved: settled.ladokApproved,
      ladokDeclined: settled.ladokDeclined,
    };
  });

/** An offer as it is applied for; `answers` are those that this offer asks for, and no others. */
export const toApplication = (
  { membershipOfferId, inputMembershipCode, ladokDeclined, personOfficialId }: SelectedMembershipOffer,
  answers?: MemberAnswers,
): MembershipApplication => ({
  membershipOffer: { membershipOfferId },
  inputMembershipCode: inputMembershipCode || null,
  forceManualApproval: ladokDeclined === true,
  ...(personOfficialId && { personOfficialId }),
  ...answers,
});
