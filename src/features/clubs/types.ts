import type { FeedItemOf } from '#/features/feed/types';
import type { MembershipOfferDTO, ZelMemberDTO } from '#/features/memberships/types';
import type { InstitutionSummary, MetadataDTO, StudentSmallDTO } from '#/features/profile/types';

interface ClubImage {
  default?: string;
  medium?: string;
  small?: string;
}

/** Somebody who runs a club. */
export interface ZelClubUserDTO {
  id: number;
  zelClubUserId?: number;
  student?: StudentSmallDTO | null;
  /** In the person's own words; empty until told. */
  role?: string;
  fromDate?: string | null;
  toDate?: string | null;
  zelClub?: { id: number };
}

/** A club, or as much of one as an answer tells. */
export interface ZelClubDTO {
  /** The same number as `zelClubId`; some answers carry only one of them. */
  id?: number;
  zelClubId?: number;
  zelClubName?: string;
  about?: string;
  logo?: ClubImage | null;
  headerLogo?: ClubImage | null;
  /** Its categories. */
  metadatas?: MetadataDTO[];
  institution?: InstitutionSummary | null;
  parentClub?: ZelClubDTO | null;
  underClubs?: ZelClubDTO[] | null;
  zelEvents?: { id: number; zelEventId?: number }[] | null;
  /** Its sponsors. */
  companies?: { id: number; companyId?: number; companyName?: string; pictureUrl?: string | null }[];
  zelClubUsers?: ZelClubUserDTO[];
  zelProducts?: object[];
  /** Only its members and those who run it may see it. */
  membersExclusive?: boolean;
  /** It is published. */
  visible?: boolean;
  active?: boolean;
  hasMembershipOffers?: boolean;
  membershipOffers?: MembershipOfferDTO[];
  /** Its applicants are checked with the national student records. */
  ladokVerification?: boolean;
  /** Where card payments to it go. */
  currentStripeAccountId?: string;
  chargesEnabled?: boolean;
  numberOfMembers?: number;
  numberOfFollowing?: number;
  numberOfUpcomingZelEvents?: number;
  loggedInUserIsZelClubUser?: boolean;
  loggedInUserFollows?: boolean;
  loggedInUserHasUserProducts?: boolean;
}

/** A club as the store holds it: sub-clubs and events lie with all others, so that each is known only once. */
export interface StoredClub extends Omit<ZelClubDTO, 'underClubs' | 'zelEvents'> {
  underClubs?: number[];
  zelEvents?: number[];
  /** By kind and number ("STUDENT_POST-12"), the pinned ones first. */
  zelClubPosts?: string[];
  zelClubPostsCanLoad?: boolean;
  zelClubPostsPage?: number;
  numberOfPinnedPosts?: number;
  /** The categories of its shop. */
  productGroupIds?: number[];
}

export interface ClubPage {
  zelClubId: number | string;
  page?: number;
  size?: number;
}

/** The clubs tab. */
export interface UserClubs {
  zelClubOwner?: ZelClubDTO[];
  zelClubMemberAndFollowing?: ZelClubDTO[];
  zelClubRecommendation?: ZelClubDTO[];
}

export interface UserEvents {
  zelEventFollowing?: { id: number }[];
  zelEventAttending?: { id: number }[];
  zelEventPromoting?: { id: number }[];
  zelEventsRecommendation?: { id: number }[];
}

export interface ClubFeedPage {
  zelClubPosts: FeedItemOf<'studentPost' | 'instagramPost'>[];
  zelClubId: number | string;
  size: number;
  page: number;
}

export interface ClubRole {
  zelClubUserId: number;
  role: string;
  fromDate?: string;
  toDate?: string;
  /** Also shows it among the student's experiences. */
  addToPortfolio?: boolean;
}

export interface ClubOwner {
  zelClubId: number;
  studentId: number;
}

/** What an applicant tells of oneself, by the fields of the member record. */
export type MemberAnswers = Partial<
  Pick<
    ZelMemberDTO,
    | 'firstName'
    | 'lastName'
    | 'email'
    | 'personOfficialId'
    | 'phoneNumber'
    | 'studyPlace'
    | 'studyPacePercentage'
    | 'program'
    | 'addressStreet'
    | 'addressCity'
    | 'addressPostCode'
    | 'sex'
    | 'associatedZelClub'
  >
>;

/** One offer of an application. */
export interface MembershipApplication extends MemberAnswers {
  membershipOffer: { membershipOfferId: number };
  inputMembershipCode: string | null;
  /** The national student records did not approve the applicant, so the club has to look. */
  forceManualApproval: boolean;
}

/** What a club decides on a request. */
export interface MembershipReviewAnswer {
  zelClubId: number;
  zelMemberId: number;
  zelMemberStatus: 'MEMBER' | 'PENDING_USER_FEEDBACK' | 'CANCELLED_DECLINED';
  feedbackReason?: string;
  cancelledReason?: string;
}

export interface ActivationCodeParams {
  activationCode: string;
  /** Replaces a membership that the student has already. */
  forceReplace?: boolean;
}

export interface ActivationCodeResult {
  /** "ACTIVATED", "WRONG_CODE", "ALREADY_USED", "DUPLICATE_EXISTS" or another. */
  status: string;
  newZelMember?: ZelMemberDTO | null;
  existingZelMember?: ZelMemberDTO | null;
  /** The student's record. */
  data?: unknown;
}
