import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import type { SelectedMembershipOffer } from '#/core/navigation/routes';
import type { RootState } from '#/core/rootState';
import { selectCurrentUserClubMemberStatus } from '#/core/selectors';
import type { TextKey } from '#/i18n';
import { openDemands } from './application/application';
import { type MemberStanding, statusRules } from './memberStatus';
import type { MembershipOfferDTO } from './types';

/** Before, within or after the time in which the offer can be had. */
export function salesStateOf({
  salesFromDate,
  salesToDate,
}: Pick<MembershipOfferDTO, 'salesFromDate' | 'salesToDate'>) {
  if (getDateDiffFromNow(salesToDate) < 0) return 'closed';
  return getDateDiffFromNow(salesFromDate) > 0 ? 'notOpen' : 'open';
}

/** The one thing that an offer's card has at its foot. */
export type OfferControl =
  | { shows: 'status'; status: MemberStanding }
  /** A dimmed button that says why. */
  | { shows: 'refusal'; reason: TextKey }
  | { shows: 'nothing' | 'loading' | 'unlock' }
  /** The next thing to do about a membership. What the offer itself demands comes before all other steps. */
  | { shows: 'button'; status: MemberStanding; isRenewal: boolean; demands?: 'REQUIRED_OFFERS' | 'ASSOCIATED_OFFERS' };

interface Card {
  membershipOfferId: number;
  application: SelectedMembershipOffer[];
  /** What the club's QR code said, once the service has accepted it. */
  code?: string | null;
}

export function offerControl(state: RootState, { membershipOfferId, application, code }: Card): OfferControl {
  const offer = state.membership.items[membershipOfferId];
  const zelClubId = offer?.zelClub?.zelClubId;
  const standing = selectCurrentUserClubMemberStatus(state, { zelClubId });
  const status: MemberStanding = standing.zelMemberStatus;
  const { step, canWithdraw, isRequested } = statusRules(status);
  const isThis = standing.membershipOfferId === membershipOfferId;

  if (application.some((chosen) => chosen.membershipOfferId === membershipOfferId)) {
    return { shows: 'status', status: 'OFFER_IS_SELECTED' };
  }
  if (isThis && (status === 'MEMBER' || isRequested)) return { shows: 'status', status };

  const sales = salesStateOf(offer ?? {});
  if (sales === 'closed') return { shows: 'refusal', reason: 'membershipOffers.offerHasClosed' };
  if (!isThis && status === 'MEMBER') return { shows: 'refusal', reason: 'membershipOffers.otherActiveMembership' };
  if (!isThis && canWithdraw) {
    return { shows: 'refusal', reason: 'membershipOffers.otherActiveMembershipProcess' };
  }
  if (sales === 'notOpen') return { shows: 'refusal', reason: 'membershipOffers.offerHasNotOpen' };

  if (!step) return { shows: 'nothing' };
  // What it demands is not known yet.
  if (!offer) return { shows: 'loading' };
  if (step !== 'become') return { shows: 'button', status, isRenewal: false };
  if (offer.membershipCodeNeeded && !code) return { shows: 'unlock' };

  const { required, associated } = openDemands(state, membershipOfferId, application);
  if (required) return { shows: 'button', status, isRenewal: false, demands: 'REQUIRED_OFFERS' };
  if (associated) return { shows: 'button', status, isRenewal: false, demands: 'ASSOCIATED_OFFERS' };
  return { shows: 'button', status, isRenewal: isThis };
}
