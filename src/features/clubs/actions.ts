/*
 * Builds the action creators through which the app asks about clubs, their members and those who
 * run them, and hears the answers. They mostly come in threes: a request, then either a success or
 * a failure. A success carries the answer as `payload` and what was asked as `params`, and the
 * club reducers read both: the payload for new data, the params to know which club or student was
 * meant. Some reducers already act on the request, so its params must be enough to show the change
 * before the service has answered. The last two creators are successes without a request beside
 * them.
 */
import { failure, request, success } from '#/core/requests/actions';
import { ZELCLUB } from '#/core/requests/actionTypes';
import type { Page } from '#/core/usePages';
import type { FeedPageParams } from '#/features/feed/types';
import type { MemberParameter, MembershipOfferDTO, ZelMemberDTO, ZelMemberStatus } from '#/features/memberships/types';
import type { StudentSmallDTO } from '#/features/profile/types';
import type { ClubFormValues } from './editing/clubForm';
import type {
  ActivationCodeParams,
  ActivationCodeResult,
  ClubFeedPage,
  ClubOwner,
  ClubPage,
  ClubRole,
  MemberAnswers,
  MembershipApplication,
  MembershipReviewAnswer,
  UserClubs,
  UserEvents,
  ZelClubDTO,
  ZelClubUserDTO,
} from './types';

/** Ids from links arrive as texts. */
type ClubId = { zelClubId: number | string };
/**
 * Both may be left out, so whoever sends the request has to settle on a page and a size.
 */
type PageParams = { page?: number; size?: number };
/** A sub-club names the one that it stands under. */
export type NewClub = ClubFormValues & { parentZelClubId?: number };
/**
 * Takes the same form values as `NewClub`, but names the club itself in place of a parent.
 */
type UpdatedClub = ClubFormValues & { zelClubId: number };
/**
 * Serves as question and as answer alike, so a reducer finds the deleted club's id in the payload
 * as well as in the params.
 */
type DeletedClub = { zelClubId: number };
/** Statuses joined by commas; none for all members. */
type MembersByStatus = ClubPage & { zelMemberStatuses?: string };
/**
 * The club's list of users changes as soon as the request is made, and for that `zelClubId` and
 * `studentId` are enough. `userObject` is extra and may be missing.
 */
type NewOwner = ClubOwner & { userObject?: StudentSmallDTO };
/** `loggedInUserIsZelClubUser`: the signed-in student still runs the club afterwards. */
type RemovedOwner = ClubOwner & { loggedInUserIsZelClubUser: boolean };
/**
 * One application for one offer, answered with one member. Several at once go through
 * `onBecomeClubMembersRequest`, which takes a list of `MembershipApplication` and is answered with
 * a list of members.
 */
type SingleApplication = {
  /**
   * No club id goes along, so the club has to follow from the offer.
   */
  membershipOfferId: number;
  /**
   * Must be given, so each caller decides between true and false instead of leaving it open.
   */
  manual: boolean;
  /**
   * The answers may come with the application or later: `CompletedMember` carries the same type
   * for a membership that already exists.
   */
  memberParameters?: MemberAnswers;
  /**
   * Not to be mixed up with the activation code, which has a request, parameters and a result of
   * its own.
   */
  inputMembershipCode?: string;
};
/**
 * `personOfficialId` is a text, unlike the two ids beside it, so zeros at its start survive. The
 * check is answered with a list of member parameters, not with a plain yes or no.
 */
type LadokCheck = { personOfficialId: string; zelClubId: number; membershipOfferId: number };
/**
 * Shared by the actions that delete or complete a membership. The failure of an activation code
 * takes it as `Partial`, because there the id may be unknown.
 */
type MemberId = { zelMemberId: number };
/**
 * Belongs to a success without a request, so these fields arrive as its payload and there are no
 * params to read. The club's id may be missing, and if it is there it may be a number or a text.
 */
type MemberStatusChange = Partial<ClubId> & {
  /**
   * May be missing like the club's id, so a reducer can't count on finding the member by way of
   * the offer.
   */
  membershipOfferId?: number;
  /**
   * The same kind of id is called `zelMemberId` in `MemberId`, so the two types can't stand in for
   * each other.
   */
  memberId: number;
  /**
   * Exactly one status, unlike the joined text in `MembersByStatus`.
   */
  memberStatus: ZelMemberStatus;
};
/**
 * The id is required and the answers are not, so a membership can be completed without sending
 * any.
 */
type CompletedMember = MemberId & { memberParameters?: MemberAnswers };

/**
 * Mind the order of the types: a request names the question first and the answer second, a success
 * the other way round. For one club that is `request<ClubId, ZelClubDTO>` and then
 * `success<ZelClubDTO, ClubId>`. Each creator needs a constant of its own, because Redux Toolkit
 * matches cases by the action's type and throws when one builder gets two cases for the same type.
 * `Record<string, never>` marks a request that takes no parameters, just an empty object.
 */
export const ZelClubActions = {
  onGetZelClubRequest: request<ClubId, ZelClubDTO>(ZELCLUB.GET_REQUEST),
  onGetZelClubSuccess: success<ZelClubDTO, ClubId>(ZELCLUB.GET_SUCCESS),
  onGetZelClubFailure: failure<ClubId>(ZELCLUB.GET_FAILURE),

  onGetUserClubsRequest: request<Record<string, never>, UserClubs>(ZELCLUB.GET_USER_REQUEST),
  onGetUserClubsSuccess: success<UserClubs>(ZELCLUB.GET_USER_SUCCESS),
  onGetUserClubsFailure: failure(ZELCLUB.GET_USER_FAILURE),

  onGetRecommendedClubsRequest: request<PageParams, Page<ZelClubDTO>>(ZELCLUB.GET_RECOMMENDATIONS_REQUEST),
  onGetRecommendedClubsSuccess: success<Page<ZelClubDTO>, PageParams>(ZELCLUB.GET_RECOMMENDATIONS_SUCCESS),
  onGetRecommendedClubsFailure: failure<PageParams>(ZELCLUB.GET_RECOMMENDATIONS_FAILURE),

  onGetClubsAndEventsDataRequest: request<Record<string, never>, UserClubs & UserEvents>(
    ZELCLUB.GET_CLUBS_EVENTS_DATA_REQUEST,
  ),
  onGetClubsAndEventsDataSuccess: success<UserClubs & UserEvents>(ZELCLUB.GET_CLUBS_EVENTS_DATA_SUCCESS),
  onGetClubsAndEventsDataFailure: failure(ZELCLUB.GET_CLUBS_EVENTS_DATA_FAILURE),

  onCreateZelClubRequest: request<NewClub, ZelClubDTO>(ZELCLUB.CREATE_REQUEST),
  onCreateZelClubSuccess: success<ZelClubDTO, NewClub>(ZELCLUB.CREATE_SUCCESS),
  onCreateZelClubFailure: failure<NewClub>(ZELCLUB.CREATE_FAILURE),

  onUpdateZelClubRequest: request<UpdatedClub, ZelClubDTO>(ZELCLUB.UPDATE_REQUEST),
  onUpdateZelClubSuccess: success<ZelClubDTO, UpdatedClub>(ZELCLUB.UPDATE_SUCCESS),
  onUpdateZelClubFailure: failure<UpdatedClub>(ZELCLUB.UPDATE_FAILURE),

  onDeleteZelClubRequest: request<DeletedClub, DeletedClub>(ZELCLUB.DELETE_REQUEST),
  onDeleteZelClubSuccess: success<DeletedClub, DeletedClub>(ZELCLUB.DELETE_SUCCESS),
  onDeleteZelClubFailure: failure<DeletedClub>(ZELCLUB.DELETE_FAILURE),

  onGetZelClubFeedRequest: request<ClubPage & FeedPageParams, ClubFeedPage>(ZELCLUB.GET_FEED_REQUEST),
  onGetZelClubFeedSuccess: success<ClubFeedPage, ClubPage>(ZELCLUB.GET_FEED_SUCCESS),
  onGetZelClubFeedFailure: failure<ClubPage>(ZELCLUB.GET_FEED_FAILURE),

  onGetZelClubMembersRequest: request<ClubPage, Page<ZelMemberDTO>>(ZELCLUB.GET_MEMBERS_REQUEST),
  onGetZelClubMembersSuccess: success<Page<ZelMemberDTO>, ClubPage>(ZELCLUB.GET_MEMBERS_SUCCESS),
  onGetZelClubMembersFailure: failure<ClubPage>(ZELCLUB.GET_MEMBERS_FAILURE),

  onGetPendingZelClubMembersRequest: request<MembersByStatus, Page<ZelMemberDTO>>(ZELCLUB.GET_PENDING_MEMBERS_REQUEST),
  onGetPendingZelClubMembersSuccess: success<Page<ZelMemberDTO>, MembersByStatus>(ZELCLUB.GET_PENDING_MEMBERS_SUCCESS),
  onGetPendingZelClubMembersFailure: failure<MembersByStatus>(ZELCLUB.GET_PENDING_MEMBERS_FAILURE),

  onAddZelClubOwnerRequest: request<NewOwner, ZelClubDTO>(ZELCLUB.ADD_OWNER_REQUEST),
  onAddZelClubOwnerSuccess: success<ZelClubDTO, NewOwner>(ZELCLUB.ADD_OWNER_SUCCESS),
  onAddZelClubOwnerFailure: failure<NewOwner>(ZELCLUB.ADD_OWNER_FAILURE),

  onRemoveZelClubOwnerRequest: request<RemovedOwner, unknown>(ZELCLUB.REMOVE_OWNER_REQUEST),
  onRemoveZelClubOwnerSuccess: success<unknown, RemovedOwner>(ZELCLUB.REMOVE_OWNER_SUCCESS),
  onRemoveZelClubOwnerFailure: failure<RemovedOwner>(ZELCLUB.REMOVE_OWNER_FAILURE),

  onUpdateZelClubUserRequest: request<ClubRole, ZelClubUserDTO>(ZELCLUB.UPDATE_USER_REQUEST),
  onUpdateZelClubUserSuccess: success<ZelClubUserDTO, ClubRole>(ZELCLUB.UPDATE_USER_SUCCESS),
  onUpdateZelClubUserFailure: failure<ClubRole>(ZELCLUB.UPDATE_USER_FAILURE),

  onJoinZelClubRequest: request<{ hash: string }, ZelClubDTO>(ZELCLUB.JOIN_CLUB_REQUEST),
  onJoinZelClubSuccess: success<ZelClubDTO, { hash: string }>(ZELCLUB.JOIN_CLUB_SUCCESS),
  onJoinZelClubFailure: failure<{ hash: string }>(ZELCLUB.JOIN_CLUB_FAILURE),

  onGetClubMembershipOffersRequest: request<ClubId, MembershipOfferDTO[]>(ZELCLUB.GET_MEMBERSHIP_OFFERS_REQUEST),
  onGetClubMembershipOffersSuccess: success<MembershipOfferDTO[], ClubId>(ZELCLUB.GET_MEMBERSHIP_OFFERS_SUCCESS),
  onGetClubMembershipOffersFailure: failure<ClubId>(ZELCLUB.GET_MEMBERSHIP_OFFERS_FAILURE),

  onBecomeClubMembersRequest: request<MembershipApplication[], ZelMemberDTO[]>(ZELCLUB.BECOME_MEMBERS_REQUEST),
  onBecomeClubMembersSuccess: success<ZelMemberDTO[], MembershipApplication[]>(ZELCLUB.BECOME_MEMBERS_SUCCESS),
  onBecomeClubMembersFailure: failure<MembershipApplication[]>(ZELCLUB.BECOME_MEMBERS_FAILURE),

  onBecomeZelClubMemberRequest: request<SingleApplication, ZelMemberDTO>(ZELCLUB.BECOME_MEMBER_REQUEST),
  onBecomeZelClubMemberSuccess: success<ZelMemberDTO, SingleApplication>(ZELCLUB.BECOME_MEMBER_SUCCESS),
  onBecomeZelClubMemberFailure: failure<SingleApplication>(ZELCLUB.BECOME_MEMBER_FAILURE),

  onVerifyLadokMemberRequest: request<LadokCheck, MemberParameter[]>(ZELCLUB.VERIFY_LADOK_MEMBER_REQUEST),
  onVerifyLadokMemberSuccess: success<MemberParameter[], LadokCheck>(ZELCLUB.VERIFY_LADOK_MEMBER_SUCCESS),
  onVerifyLadokMemberFailure: failure<LadokCheck>(ZELCLUB.VERIFY_LADOK_MEMBER_FAILURE),

  onBecomeZelClubMemberActivationCodeRequest: request<ActivationCodeParams, ActivationCodeResult>(
    ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_REQUEST,
  ),
  onBecomeZelClubMemberActivationCodeSuccess: success<ActivationCodeResult, ActivationCodeParams>(
    ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_SUCCESS,
  ),
  /** Also put by the screen that lets the student choose which of two memberships to keep: it drops the other one. */
  onBecomeZelClubMemberActivationCodeFailure: failure<Partial<MemberId>>(ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_FAILURE),

  onDeleteZelClubMemberRequest: request<MemberId, ZelMemberDTO>(ZELCLUB.DELETE_MEMBER_REQUEST),
  onDeleteZelClubMemberSuccess: success<ZelMemberDTO, MemberId>(ZELCLUB.DELETE_MEMBER_SUCCESS),
  onDeleteZelClubMemberFailure: failure<MemberId>(ZELCLUB.DELETE_MEMBER_FAILURE),

  onUnBecomeZelClubMemberRequest: request<ClubId>(ZELCLUB.UNBECOME_MEMBER_REQUEST),
  onUnBecomeZelClubMemberSuccess: success<unknown, ClubId>(ZELCLUB.UNBECOME_MEMBER_SUCCESS),
  onUnBecomeZelClubMemberFailure: failure<ClubId>(ZELCLUB.UNBECOME_MEMBER_FAILURE),

  onCompleteMembershipInfoRequest: request<CompletedMember, unknown>(ZELCLUB.COMPLETE_MEMBERSHIP_INFO_REQUEST),
  onCompleteMembershipInfoSuccess: success<unknown, CompletedMember>(ZELCLUB.COMPLETE_MEMBERSHIP_INFO_SUCCESS),
  onCompleteMembershipInfoFailure: failure<CompletedMember>(ZELCLUB.COMPLETE_MEMBERSHIP_INFO_FAILURE),

  onUpdateMemberStatusAndReasonRequest: request<MembershipReviewAnswer, ZelMemberDTO>(
    ZELCLUB.UPDATE_MEMBER_STATUS_AND_REASON_REQUEST,
  ),
  onUpdateMemberStatusAndReasonSuccess: success<ZelMemberDTO, MembershipReviewAnswer>(
    ZELCLUB.UPDATE_MEMBER_STATUS_AND_REASON_SUCCESS,
  ),
  onUpdateMemberStatusAndReasonFailure: failure<MembershipReviewAnswer>(
    ZELCLUB.UPDATE_MEMBER_STATUS_AND_REASON_FAILURE,
  ),

  /** The club whose card payments come next: the payment provider takes its account from here. */
  onSetCurrentStripeAccountIdSuccess: success<{ stripeAccountId?: string }>(ZELCLUB.SET_CURRENT_STRIPE_ID_SUCCESS),

  onSetZelClubMemberStatusSuccess: success<MemberStatusChange>(ZELCLUB.SET_MEMBER_STATUS_SUCCESS),
};
