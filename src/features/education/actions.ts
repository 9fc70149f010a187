/*
 * Defines the actions that load and change courses, universities, companies and search results.
 * Apart from the search reset, they come in threes of request, success and failure under matching
 * action types. A request names its parameters first and then the type of the answer, success
 * takes the same two in the opposite order, and failure takes the parameters alone. Since success
 * carries the parameters too, a reducer can file an answer under the id that was asked for, as the
 * company reducer does.
 */
import { failure, request, success } from '#/core/requests/actions';
import { COMPANY, COURSE, SEARCH, UNIVERSITY } from '#/core/requests/actionTypes';
import type { Page } from '#/core/usePages';
import type { ZelClubDTO } from '#/features/clubs/types';
import type { CompanyPostDTO } from '#/features/feed/types';
import type { UpdateStudentCoursesParams } from '#/features/profile/types';
import type {
  CompanyDTO,
  CompanyFeedPage,
  CompanyInterest,
  CourseDTO,
  CourseEventDTO,
  Id,
  InstitutionDTO,
  RatingDTO,
  SearchEntityType,
  SearchResultDTO,
} from './types';

type CourseId = { courseId: Id };
type UniversityId = { universityId: Id };
/**
 * The id is called institutionId here, while the other university requests call it universityId,
 * so the two parameter types can't stand in for each other.
 */
type ClubsOfUniversity = { institutionId: Id; page?: number; size?: number };
type CompanyId = { companyId: Id };
/**
 * Holds the whole state wanted afterwards, not a toggle, so sending the same request twice asks
 * for the same result.
 */
type FollowCompany = CompanyId & { next: CompanyInterest };
/**
 * The size is required, unlike the page, because whether more posts can be loaded is judged by
 * comparing the number of results with the size.
 */
type CompanyPosts = CompanyId & { size: number; page?: number };
type CompanyPostId = { companyPostId: Id };
/** Without types of results it finds all. */
type SearchParams = { searchValue: string; entityTypes?: SearchEntityType[]; page?: number; size?: number };

/**
 * Rating a course and updating a student's courses have an answer typed unknown, so a reducer has
 * to take what changed from the parameters.
 */
export const CourseActions = {
  onGetCourseRequest: request<CourseId, CourseDTO>(COURSE.GET_REQUEST),
  onGetCourseSuccess: success<CourseDTO, CourseId>(COURSE.GET_SUCCESS),
  onGetCourseFailure: failure<CourseId>(COURSE.GET_FAILURE),

  onGetCourseEventsRequest: request<CourseId, CourseEventDTO[]>(COURSE.GET_EVENTS_REQUEST),
  onGetCourseEventsSuccess: success<CourseEventDTO[], CourseId>(COURSE.GET_EVENTS_SUCCESS),
  onGetCourseEventsFailure: failure<CourseId>(COURSE.GET_EVENTS_FAILURE),

  onRateCourseRequest: request<RatingDTO>(COURSE.RATE_REQUEST),
  onRateCourseSuccess: success<unknown, RatingDTO>(COURSE.RATE_SUCCESS),
  onRateCourseFailure: failure<RatingDTO>(COURSE.RATE_FAILURE),

  onUpdateStudentCoursesRequest: request<UpdateStudentCoursesParams>(COURSE.UPDATE_STUDENT_COURSES_REQUEST),
  onUpdateStudentCoursesSuccess: success<unknown, UpdateStudentCoursesParams>(COURSE.UPDATE_STUDENT_COURSES_SUCCESS),
  onUpdateStudentCoursesFailure: failure<UpdateStudentCoursesParams>(COURSE.UPDATE_STUDENT_COURSES_FAILURE),
};

/**
 * The clubs come as a Page, so their three actions carry page and size beside the id; the
 * parameters tell which page an answer belongs to.
 */
export const UniversityActions = {
  onGetUniversityRequest: request<UniversityId, InstitutionDTO>(UNIVERSITY.GET_REQUEST),
  onGetUniversitySuccess: success<InstitutionDTO, UniversityId>(UNIVERSITY.GET_SUCCESS),
  onGetUniversityFailure: failure<UniversityId>(UNIVERSITY.GET_FAILURE),

  onRateUniversityRequest: request<RatingDTO>(UNIVERSITY.RATE_REQUEST),
  onRateUniversitySuccess: success<unknown, RatingDTO>(UNIVERSITY.RATE_SUCCESS),
  onRateUniversityFailure: failure<RatingDTO>(UNIVERSITY.RATE_FAILURE),

  onGetUniversityClubsRequest: request<ClubsOfUniversity, Page<ZelClubDTO>>(UNIVERSITY.GET_CLUBS_REQUEST),
  onGetUniversityClubsSuccess: success<Page<ZelClubDTO>, ClubsOfUniversity>(UNIVERSITY.GET_CLUBS_SUCCESS),
  onGetUniversityClubsFailure: failure<ClubsOfUniversity>(UNIVERSITY.GET_CLUBS_FAILURE),
};

/**
 * The company reducer applies a follow already at the request, before there is an answer. The feed
 * and the single post have separate parameters: the feed goes by company, the post by its own id
 * alone.
 */
export const CompanyActions = {
  onGetCompanyRequest: request<CompanyId, CompanyDTO>(COMPANY.GET_REQUEST),
  onGetCompanySuccess: success<CompanyDTO, CompanyId>(COMPANY.GET_SUCCESS),
  onGetCompanyFailure: failure<CompanyId>(COMPANY.GET_FAILURE),

  onFollowCompanyRequest: request<FollowCompany>(COMPANY.FOLLOW_REQUEST),
  onFollowCompanySuccess: success<unknown, FollowCompany>(COMPANY.FOLLOW_SUCCESS),
  onFollowCompanyFailure: failure<FollowCompany>(COMPANY.FOLLOW_FAILURE),

  onGetCompanyFeedRequest: request<CompanyPosts, CompanyFeedPage>(COMPANY.GET_FEED_REQUEST),
  onGetCompanyFeedSuccess: success<CompanyFeedPage, CompanyPosts>(COMPANY.GET_FEED_SUCCESS),
  onGetCompanyFeedFailure: failure<CompanyPosts>(COMPANY.GET_FEED_FAILURE),

  onGetCompanyPostRequest: request<CompanyPostId, CompanyPostDTO>(COMPANY.GET_POST_REQUEST),
  onGetCompanyPostSuccess: success<CompanyPostDTO, CompanyPostId>(COMPANY.GET_POST_SUCCESS),
  onGetCompanyPostFailure: failure<CompanyPostId>(COMPANY.GET_POST_FAILURE),
};

/**
 * The reset stands alone: it takes no parameters and has neither success nor failure.
 */
export const SearchActions = {
  onSearchRequest: request<SearchParams, Page<SearchResultDTO>>(SEARCH.SEARCH_REQUEST),
  onSearchSuccess: success<Page<SearchResultDTO>, SearchParams>(SEARCH.SEARCH_SUCCESS),
  onSearchFailure: failure<SearchParams>(SEARCH.SEARCH_FAILURE),
  onResetSearchRequest: request(SEARCH.RESET_SEARCH_REQUEST),
};
