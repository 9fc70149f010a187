import { failure, request, success } from '#/core/requests/actions';
import { BUDDY, METADATA, USER } from '#/core/requests/actionTypes';
import type { Ask } from '#/core/requests/askTogether';
import type { Page } from '#/core/usePages';
import type { CourseMarks } from '#/features/auth/courseMarks';
import type { AuthInstance, BaseInfo, SyncCoursesParams } from '#/features/auth/types';
import type { CompanyDTO } from '#/features/education/types';
import type { CreateStudentPostParams } from '#/features/feed/types';
import type { ZelCardInfo, ZelMemberDTO } from '#/features/memberships/types';
import type { TransactionDTO } from '#/features/shop/types';
import type { SavedCardDTO, SubscriptionDTO } from '#/features/wallet/types';
import type {
  BuddyFriendshipDTO,
  BuddyRelationChange,
  CharacteristicDTO,
  CountyDTO,
  HobbyDTO,
  MetadataDTO,
  RestrictedInfo,
  SetNameParams,
  SetUserInfoParams,
  StudentDTO,
  StudentSmallDTO,
  WorkExperienceDTO,
} from './types';

interface PageParams {
  page?: number;
  size?: number;
}
type StudentId = { studentId: number };
type SubscriptionId = { subscriptionId: number };
type CharacteristicIds = { characteristicId: number }[];
type GivenCharacteristics = { toStudent: StudentId; characteristics: CharacteristicIds };
type TakenTours = { next: number };
type BuddiesParams = PageParams & { studentId?: number | null; userId?: number | null };
type SyncCoursesAnswer = { data?: StudentDTO; params: SyncCoursesParams };
type MembershipsAnswer = { zelMembers?: ZelMemberDTO[]; zelCard?: ZelCardInfo };
type DeleteStudentPostParams = { studentPostId: number; zelClubId?: number; zelEventId?: number };

export const UserActions = {
  onGetUserRequest: request<{ userId: number | string }, StudentDTO>(USER.GET_REQUEST),
  onGetUserSuccess: success<StudentDTO>(USER.GET_SUCCESS),
  onGetUserFailure: failure(USER.GET_FAILURE),

  onGetUserSubscriptionsRequest: request<PageParams, Page<SubscriptionDTO>>(USER.GET_SUBSCRIPTIONS_REQUEST),
  onGetUserSubscriptionsSuccess: success<Page<SubscriptionDTO>>(USER.GET_SUBSCRIPTIONS_SUCCESS),
  onGetUserSubscriptionsFailure: failure(USER.GET_SUBSCRIPTIONS_FAILURE),

  onGetUserSubscriptionRequest: request<SubscriptionId, SubscriptionDTO>(USER.GET_SUBSCRIPTION_REQUEST),
  onGetUserSubscriptionSuccess: success<SubscriptionDTO>(USER.GET_SUBSCRIPTION_SUCCESS),
  onGetUserSubscriptionFailure: failure(USER.GET_SUBSCRIPTION_FAILURE),

  onUpdateUserSubscriptionRequest: request<SubscriptionId & { savedCardId?: number }, SubscriptionDTO>(
    USER.UPDATE_SUBSCRIPTION_REQUEST,
  ),
  onUpdateUserSubscriptionSuccess: success<SubscriptionDTO>(USER.UPDATE_SUBSCRIPTION_SUCCESS),
  onUpdateUserSubscriptionFailure: failure(USER.UPDATE_SUBSCRIPTION_FAILURE),

  onRenewUserSubscriptionRequest: request<SubscriptionId, SubscriptionDTO>(USER.RENEW_SUBSCRIPTION_REQUEST),
  onRenewUserSubscriptionSuccess: success<SubscriptionDTO>(USER.RENEW_SUBSCRIPTION_SUCCESS),
  onRenewUserSubscriptionFailure: failure(USER.RENEW_SUBSCRIPTION_FAILURE),

  onCancelUserSubscriptionRequest: request<SubscriptionId, SubscriptionDTO>(USER.CANCEL_SUBSCRIPTION_REQUEST),
  onCancelUserSubscriptionSuccess: success<SubscriptionDTO>(USER.CANCEL_SUBSCRIPTION_SUCCESS),
  onCancelUserSubscriptionFailure: failure(USER.CANCEL_SUBSCRIPTION_FAILURE),

  /** Lets the service ask the partner for news first. */
  onGetUserSubscriptionAndSyncRequest: request<SubscriptionId, SubscriptionDTO>(USER.GET_SUBSCRIPTION_AND_SYNC_REQUEST),
  onGetUserSubscriptionAndSyncSuccess: success<SubscriptionDTO>(USER.GET_SUBSCRIPTION_AND_SYNC_SUCCESS),
  onGetUserSubscriptionAndSyncFailure: failure(USER.GET_SUBSCRIPTION_AND_SYNC_FAILURE),

  onGetUserSavedCardsRequest: request<Record<string, never>, Page<SavedCardDTO>>(USER.GET_SAVED_CARDS_REQUEST),
  onGetUserSavedCardsSuccess: success<Page<SavedCardDTO>>(USER.GET_SAVED_CARDS_SUCCESS),
  onGetUserSavedCardsFailure: failure(USER.GET_SAVED_CARDS_FAILURE),

  onSetCardSavedRequest: request<{ checkoutId: string }, SavedCardDTO>(USER.SET_CARD_SAVED_REQUEST),
  onSetCardSavedSuccess: success<SavedCardDTO>(USER.SET_CARD_SAVED_SUCCESS),
  onSetCardSavedFailure: failure(USER.SET_CARD_SAVED_FAILURE),

  onSelectUserSavedCardRequest: request<{ savedCardId: number }, SavedCardDTO>(USER.SELECT_SAVED_CARD_REQUEST),
  onSelectUserSavedCardSuccess: success<SavedCardDTO>(USER.SELECT_SAVED_CARD_SUCCESS),
  onSelectUserSavedCardFailure: failure(USER.SELECT_SAVED_CARD_FAILURE),

  onGetUserTransactionsRequest: request<PageParams, Page<TransactionDTO>>(USER.GET_TRANSACTIONS_REQUEST),
  onGetUserTransactionsSuccess: success<Page<TransactionDTO>, PageParams>(USER.GET_TRANSACTIONS_SUCCESS),
  onGetUserTransactionsFailure: failure(USER.GET_TRANSACTIONS_FAILURE),

  onGetZelCardInfoRequest: request<Record<string, never>, ZelCardInfo>(USER.GET_ZELCARD_INFO_REQUEST),
  onGetZelCardInfoSuccess: success<ZelCardInfo>(USER.GET_ZELCARD_INFO_SUCCESS),
  onGetZelCardInfoFailure: failure(USER.GET_ZELCARD_INFO_FAILURE),

  onGetCurrentUserRequest: request<Record<string, never>, StudentDTO>(USER.GET_CURRENT_REQUEST),
  onGetCurrentUserSuccess: success<StudentDTO>(USER.GET_CURRENT_SUCCESS),
  onGetCurrentUserFailure: failure(USER.GET_CURRENT_FAILURE),

  /** Only for the caller: the store keeps the full record. */
  onGetCurrentUserMinimalRequest: request<Record<string, never>, Pick<StudentDTO, 'studentStatus'>>(
    USER.GET_CURRENT_MINIMAL_REQUEST,
  ),
  onGetCurrentUserMinimalSuccess: success<Pick<StudentDTO, 'studentStatus'>>(USER.GET_CURRENT_MINIMAL_SUCCESS),
  onGetCurrentUserMinimalFailure: failure(USER.GET_CURRENT_MINIMAL_FAILURE),

  onGetCurrentUserMembershipsRequest: request<Record<string, never>, ZelMemberDTO[]>(
    USER.GET_CURRENT_USER_MEMBERSHIPS_REQUEST,
  ),
  onGetCurrentUserMembershipsSuccess: success<ZelMemberDTO[]>(USER.GET_CURRENT_USER_MEMBERSHIPS_SUCCESS),
  onGetCurrentUserMembershipsFailure: failure(USER.GET_CURRENT_USER_MEMBERSHIPS_FAILURE),

  onGetCurrentUserPromotersRequest: request<Record<string, never>, object[]>(USER.GET_CURRENT_USER_PROMOTERS_REQUEST),
  onGetCurrentUserPromotersSuccess: success<object[]>(USER.GET_CURRENT_USER_PROMOTERS_SUCCESS),
  onGetCurrentUserPromotersFailure: failure(USER.GET_CURRENT_USER_PROMOTERS_FAILURE),

  /** Answered with an empty record by a club that the student has nothing to do with. */
  onGetCurrentUserClubMembershipRequest: request<{ zelClubId: number | string }, Partial<ZelMemberDTO>>(
    USER.GET_CURRENT_USER_CLUB_MEMBERSHIP_REQUEST,
  ),
  onGetCurrentUserClubMembershipSuccess: success<Partial<ZelMemberDTO>>(USER.GET_CURRENT_USER_CLUB_MEMBERSHIP_SUCCESS),
  onGetCurrentUserClubMembershipFailure: failure(USER.GET_CURRENT_USER_CLUB_MEMBERSHIP_FAILURE),

  onGetCurrentUserOwnerClubsRequest: request<Record<string, never>, object[]>(
    USER.GET_CURRENT_USER_OWNER_CLUBS_REQUEST,
  ),
  onGetCurrentUserOwnerClubsSuccess: success<object[]>(USER.GET_CURRENT_USER_OWNER_CLUBS_SUCCESS),
  onGetCurrentUserOwnerClubsFailure: failure(USER.GET_CURRENT_USER_OWNER_CLUBS_FAILURE),

  onUpdateHobbiesRequest: request<{ hobbyId: number }[], HobbyDTO[]>(USER.UPDATE_HOBBIES_REQUEST),
  onUpdateHobbiesSuccess: success<HobbyDTO[]>(USER.UPDATE_HOBBIES_SUCCESS),
  onUpdateHobbiesFailure: failure(USER.UPDATE_HOBBIES_FAILURE),

  onSetCharacteristicsRequest: request<CharacteristicIds, StudentDTO>(USER.SET_CHARACTERISTICS_REQUEST),
  onSetCharacteristicsSuccess: success<StudentDTO>(USER.SET_CHARACTERISTICS_SUCCESS),
  onSetCharacteristicsFailure: failure(USER.SET_CHARACTERISTICS_FAILURE),

  /** Answered with the record of the student who was given them. */
  onAddGivenCharacteristicsRequest: request<GivenCharacteristics, StudentDTO>(USER.ADD_GIVEN_CHARACTERISTICS_REQUEST),
  onAddGivenCharacteristicsSuccess: success<StudentDTO>(USER.ADD_GIVEN_CHARACTERISTICS_SUCCESS),
  onAddGivenCharacteristicsFailure: failure(USER.ADD_GIVEN_CHARACTERISTICS_FAILURE),

  onGetCharacteristicGiversRequest: request<PageParams & StudentId, Page<StudentSmallDTO>>(
    USER.GET_CHARACTERISTIC_GIVERS_REQUEST,
  ),
  onGetCharacteristicGiversSuccess: success<Page<StudentSmallDTO>>(USER.GET_CHARACTERISTIC_GIVERS_SUCCESS),
  onGetCharacteristicGiversFailure: failure(USER.GET_CHARACTERISTIC_GIVERS_FAILURE),

  onCreateExperienceRequest: request<Record<string, unknown>, WorkExperienceDTO>(USER.CREATE_EXPERIENCE_REQUEST),
  onCreateExperienceSuccess: success<WorkExperienceDTO>(USER.CREATE_EXPERIENCE_SUCCESS),
  onCreateExperienceFailure: failure(USER.CREATE_EXPERIENCE_FAILURE),

  onUpdateExperienceRequest: request<{ workExperienceId: number; [field: string]: unknown }, WorkExperienceDTO>(
    USER.UPDATE_EXPERIENCE_REQUEST,
  ),
  onUpdateExperienceSuccess: success<WorkExperienceDTO>(USER.UPDATE_EXPERIENCE_SUCCESS),
  onUpdateExperienceFailure: failure(USER.UPDATE_EXPERIENCE_FAILURE),

  onDeleteExperienceRequest: request<{ workExperienceId: number }>(USER.DELETE_EXPERIENCE_REQUEST),
  onDeleteExperienceSuccess: success(USER.DELETE_EXPERIENCE_SUCCESS),
  onDeleteExperienceFailure: failure<{ workExperienceId: number }>(USER.DELETE_EXPERIENCE_FAILURE),

  onAddBuddyRequest: request<BuddyRelationChange>(USER.ADD_BUDDY_REQUEST),
  onAddBuddySuccess: success<unknown, BuddyRelationChange>(USER.ADD_BUDDY_SUCCESS),
  onAddBuddyFailure: failure<BuddyRelationChange>(USER.ADD_BUDDY_FAILURE),

  /** Ends a relation, withdraws a request or declines one. */
  onUnBuddyRequest: request<BuddyRelationChange>(USER.UN_BUDDY_REQUEST),
  onUnBuddySuccess: success<unknown, BuddyRelationChange>(USER.UN_BUDDY_SUCCESS),
  onUnBuddyFailure: failure<BuddyRelationChange>(USER.UN_BUDDY_FAILURE),

  onApproveBuddyRequest: request<BuddyRelationChange>(USER.APPROVE_BUDDY_REQUEST),
  onApproveBuddySuccess: success<unknown, BuddyRelationChange>(USER.APPROVE_BUDDY_SUCCESS),
  onApproveBuddyFailure: failure<BuddyRelationChange>(USER.APPROVE_BUDDY_FAILURE),

  /** The buddies of `studentId`, or of the signed-in student, `userId`, without one. */
  onGetApprovedBuddiesRequest: request<BuddiesParams, Page<BuddyFriendshipDTO>>(USER.GET_APPROVED_BUDDIES_REQUEST),
  onGetApprovedBuddiesSuccess: success<Page<BuddyFriendshipDTO>, BuddiesParams>(USER.GET_APPROVED_BUDDIES_SUCCESS),
  onGetApprovedBuddiesFailure: failure(USER.GET_APPROVED_BUDDIES_FAILURE),

  onGetRelatedStudentsRequest: request<PageParams, Page<StudentSmallDTO>>(USER.GET_RELATED_STUDENTS_REQUEST),
  onGetRelatedStudentsSuccess: success<Page<StudentSmallDTO>>(USER.GET_RELATED_STUDENTS_SUCCESS),
  onGetRelatedStudentsFailure: failure(USER.GET_RELATED_STUDENTS_FAILURE),

  onDeleteCurrentUserRequest: request<{ reason?: string }>(USER.DELETE_CURRENT_REQUEST),
  onDeleteCurrentUserSuccess: success(USER.DELETE_CURRENT_SUCCESS),
  onDeleteCurrentUserFailure: failure(USER.DELETE_CURRENT_FAILURE),

  onSyncCoursesRequest: request<SyncCoursesParams, SyncCoursesAnswer>(USER.SYNC_COURSES_REQUEST),
  onSyncCoursesSuccess: success<SyncCoursesAnswer>(USER.SYNC_COURSES_SUCCESS),
  onSyncCoursesFailure: failure(USER.SYNC_COURSES_FAILURE),

  onSetUserInfoRequest: request<SetUserInfoParams, StudentDTO>(USER.SET_INFO_REQUEST),
  onSetUserInfoSuccess: success<StudentDTO>(USER.SET_INFO_SUCCESS),
  onSetUserInfoFailure: failure(USER.SET_INFO_FAILURE),

  onSetUserBaseInfoRequest: request<BaseInfo, StudentDTO>(USER.SET_BASE_INFO_REQUEST),
  onSetUserBaseInfoSuccess: success<StudentDTO>(USER.SET_BASE_INFO_SUCCESS),
  onSetUserBaseInfoFailure: failure(USER.SET_BASE_INFO_FAILURE),

  onSetTakenToursRequest: request<TakenTours>(USER.SET_TAKEN_TOURS_REQUEST),
  onSetTakenToursSuccess: success(USER.SET_TAKEN_TOURS_SUCCESS),
  onSetTakenToursFailure: failure<TakenTours>(USER.SET_TAKEN_TOURS_FAILURE),

  onKeepCourseMarksRequest: request<{ marks: CourseMarks }>(USER.KEEP_COURSE_MARKS_REQUEST),

  onCreateStudentPostRequest: request<CreateStudentPostParams>(USER.CREATE_STUDENT_POST_REQUEST),
  onCreateStudentPostSuccess: success<unknown, CreateStudentPostParams>(USER.CREATE_STUDENT_POST_SUCCESS),
  onCreateStudentPostFailure: failure<CreateStudentPostParams>(USER.CREATE_STUDENT_POST_FAILURE),

  onDeleteStudentPostRequest: request<DeleteStudentPostParams>(USER.DELETE_STUDENT_POST_REQUEST),
  onDeleteStudentPostSuccess: success<unknown, DeleteStudentPostParams>(USER.DELETE_STUDENT_POST_SUCCESS),
  onDeleteStudentPostFailure: failure<DeleteStudentPostParams>(USER.DELETE_STUDENT_POST_FAILURE),

  onGetStudentPostRequest: request<{ studentPostId: number | string }>(USER.GET_STUDENT_POST_REQUEST),
  onGetStudentPostSuccess: success(USER.GET_STUDENT_POST_SUCCESS),
  onGetStudentPostFailure: failure(USER.GET_STUDENT_POST_FAILURE),

  onSetExpectedExamRequest: request<{ expectedExam: string }, StudentDTO>(USER.SET_EXPECTED_EXAM_REQUEST),
  onSetExpectedExamSuccess: success<StudentDTO>(USER.SET_EXPECTED_EXAM_SUCCESS),
  onSetExpectedExamFailure: failure(USER.SET_EXPECTED_EXAM_FAILURE),

  onSetNameRequest: request<SetNameParams, Partial<StudentDTO>>(USER.SET_NAME_REQUEST),
  onSetNameSuccess: success<Partial<StudentDTO>, SetNameParams>(USER.SET_NAME_SUCCESS),
  onSetNameFailure: failure(USER.SET_NAME_FAILURE),

  onGetAllStudentInCourseRequest: request<PageParams & { courseId: number | string }, Page<StudentSmallDTO>>(
    USER.GET_ALL_STUDENTS_IN_COURSE_REQUEST,
  ),
  onGetAllStudentInCourseSuccess: success<Page<StudentSmallDTO>>(USER.GET_ALL_STUDENTS_IN_COURSE_SUCCESS),
  onGetAllStudentInCourseFailure: failure(USER.GET_ALL_STUDENTS_IN_COURSE_FAILURE),

  onGetAllStudentInInstitutionRequest: request<PageParams & { universityId: number | string }, Page<StudentSmallDTO>>(
    USER.GET_ALL_STUDENTS_IN_INSTITUTION_REQUEST,
  ),
  onGetAllStudentInInstitutionSuccess: success<Page<StudentSmallDTO>>(USER.GET_ALL_STUDENTS_IN_INSTITUTION_SUCCESS),
  onGetAllStudentInInstitutionFailure: failure(USER.GET_ALL_STUDENTS_IN_INSTITUTION_FAILURE),

  onSetLanguageRequest: request<string, AuthInstance>(USER.SET_LANGUAGE_REQUEST),
  onSetLanguageSuccess: success<AuthInstance, string>(USER.SET_LANGUAGE_SUCCESS),
  onSetLanguageFailure: failure<string>(USER.SET_LANGUAGE_FAILURE),

  /** All memberships and the member card. */
  onGetCurrentMembershipsRequest: request<Record<string, never>, MembershipsAnswer>(
    USER.GET_CURRENT_MEMBERSHIPS_REQUEST,
  ),
  onGetCurrentMembershipsSuccess: success<MembershipsAnswer>(USER.GET_CURRENT_MEMBERSHIPS_SUCCESS),
  onGetCurrentMembershipsFailure: failure(USER.GET_CURRENT_MEMBERSHIPS_FAILURE),

  onGetMemberObjectRequest: request(USER.GET_MEMBER_OBJECT_REQUEST),
  onGetMemberObjectSuccess: success(USER.GET_MEMBER_OBJECT_SUCCESS),
  onGetMemberObjectFailure: failure(USER.GET_MEMBER_OBJECT_FAILURE),

  /** Employers that the student follows or shows interest in. */
  onGetUserCompaniesRequest: request<Record<string, never>, CompanyDTO[]>(USER.GET_COMPANIES_REQUEST),
  onGetUserCompaniesSuccess: success<CompanyDTO[]>(USER.GET_COMPANIES_SUCCESS),
  onGetUserCompaniesFailure: failure(USER.GET_COMPANIES_FAILURE),

  onSetUserRestrictedInfoRequest: request<RestrictedInfo, RestrictedInfo>(USER.SET_RESTRICTED_INFO_REQUEST),
  onSetUserRestrictedInfoSuccess: success<RestrictedInfo>(USER.SET_RESTRICTED_INFO_SUCCESS),
  onSetUserRestrictedInfoFailure: failure(USER.SET_RESTRICTED_INFO_FAILURE),
};

/** Before something of the own record is sent whole: other phones may have changed it. */
export const askForCurrent: Ask<StudentDTO> = (cb) => UserActions.onGetCurrentUserRequest({}, cb);

/** Lists that are the same for everybody. They are kept, so a screen asks only for one that is still empty. */
export const MetadataActions = {
  onGetCharacteristicsRequest: request<Record<string, never>, CharacteristicDTO[]>(
    METADATA.GET_CHARACTERISTICS_REQUEST,
  ),
  onGetCharacteristicsSuccess: success<CharacteristicDTO[]>(METADATA.GET_CHARACTERISTICS_SUCCESS),
  onGetCharacteristicsFailure: failure(METADATA.GET_CHARACTERISTICS_FAILURE),

  onGetHobbiesRequest: request<Record<string, never>, HobbyDTO[]>(METADATA.GET_HOBBIES_REQUEST),
  onGetHobbiesSuccess: success<HobbyDTO[]>(METADATA.GET_HOBBIES_SUCCESS),
  onGetHobbiesFailure: failure(METADATA.GET_HOBBIES_FAILURE),

  /** The areas of expertise. */
  onGetAllMetadataRequest: request<Record<string, never>, MetadataDTO[]>(METADATA.GET_ALL_REQUEST),
  onGetAllMetadataSuccess: success<MetadataDTO[]>(METADATA.GET_ALL_SUCCESS),
  onGetAllMetadataFailure: failure(METADATA.GET_ALL_FAILURE),

  onGetCountiesRequest: request<Record<string, never>, CountyDTO[]>(METADATA.GET_COUNTIES_REQUEST),
  onGetCountiesSuccess: success<CountyDTO[]>(METADATA.GET_COUNTIES_SUCCESS),
  onGetCountiesFailure: failure(METADATA.GET_COUNTIES_FAILURE),
};

export const BuddyActions = {
  /** No worker answers it: students come with the records of others. */
  onGetBuddiesRequest: request<object[], Record<string, StudentSmallDTO>>(BUDDY.GET_REQUEST),
  onGetBuddiesFailure: failure(BUDDY.GET_FAILURE),
  /** Students that a screen was handed, by their ids. */
  onGetBuddiesSuccess: success<Record<string, StudentSmallDTO>>(BUDDY.GET_SUCCESS),
};
