import type { MEMBER_PARAMETERS_ARRAY } from '#/core/constants';
import type { ZelClubDTO } from '#/features/clubs/types';

/** What a club asks its applicants for. */
export type MemberParameter = (typeof MEMBER_PARAMETERS_ARRAY)[number];

/** For how long a membership is good. The dates are Stockholm's wall clock, "yyyy-MM-dd HH:mm:ss". */
export interface MembershipValidity {
  typeOfValid?: 'fromTo' | 'semesters' | 'unlimited';
  memberValidFromDate?: string | null;
  memberValidToDate?: string | null;
  numberOfSemesters?: number | null;
}

/** One way to pay for an offer, with what it buys. */
export interface PaymentOptionDTO extends MembershipValidity {
  paymentOptionId: number;
  description?: string;
  /** In whole kronor. */
  price?: number | string | null;
}

/** A way to become a member of a club. Its own validity counts only where it is free. */
export interface MembershipOfferDTO extends MembershipValidity {
  id: number;
  /** The same number as `id`. */
  membershipOfferId: number;
  name?: string;
  description?: string;
  logo?: { default?: string } | null;
  zelClub?: ZelClubDTO | null;
  /** Either may be missing, and then never closes the offer. */
  salesFromDate?: string | null;
  salesToDate?: string | null;
  membershipIsFree?: boolean;
  paymentOptions?: PaymentOptionDTO[];
  memberParameters?: MemberParameter[];
  /** "MEMBER_APPROVAL": somebody at the club looks at every request. */
  memberSetting?: string;
  /** Only the code of the club's QR code unlocks it. */
  membershipCodeNeeded?: boolean;
  /** The applicant needs one of these, */
  onlyForMembershipOffers?: MembershipOfferDTO[];
  /** one of these as well, */
  andOnlyForMembershipOffers?: MembershipOfferDTO[];
  /** and one of these, from other clubs, which can be skipped unless it is required. */
  onlyForAssociatedMembershipOffers?: MembershipOfferDTO[];
  associatedMembershipOfferRequired?: boolean;
}
