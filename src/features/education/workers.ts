/*
 * Ties each request action of courses, universities, companies and search to the call that answers
 * it. A plain function just sends; an entry with a payload function also reshapes the answer
 * before it is passed on. The reading calls hand on the abort signal, while the posts leave it
 * out, so an abort does not break off a change on its way.
 */
import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { orAgain } from '#/core/requests/lostAnswers';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import type { Page } from '#/core/usePages';
import type { CompanyPostDTO } from '#/features/feed/types';
import { CompanyActions, CourseActions, SearchActions, UniversityActions } from './actions';
import type { CompanyDTO, CourseDTO, InstitutionDTO, SearchResultDTO } from './types';

export const educationWorkers = [
  ...workers(CourseActions, {
    onGetCourseRequest: ({ courseId }, { signal }) =>
      apiClient.get<CourseDTO>(url`/api/course/${courseId}`, { signal }),
    onGetCourseEventsRequest: {
      send: ({ courseId }, { signal }) => apiClient.get(url`/api/course/${courseId}/events`, { signal }),
      // The answer may be an empty text where a list is expected, and listOf turns it into one.
      payload: (rounds: [] | '') => listOf(rounds),
    },
    onRateCourseRequest: (rating) => orAgain(() => apiClient.post('/api/course/rate', rating)),
    // A single changed course is wrapped in a list, as the service takes several at once; without
    // one, the given courses are sent as they are.
    onUpdateStudentCoursesRequest: ({ next, courses }) =>
      orAgain(() => apiClient.post('/api/student/updateStudentCourses', next ? [next] : courses)),
  }),
  ...workers(UniversityActions, {
    onGetUniversityRequest: ({ universityId }, { signal }) =>
      apiClient.get<InstitutionDTO>(url`/api/institution/${universityId}`, { signal }),
    onRateUniversityRequest: (rating) => orAgain(() => apiClient.post('/api/institution/rate', rating)),
    // Without a page or size the first ten clubs are asked for.
    onGetUniversityClubsRequest: ({ institutionId, page = 0, size = 10 }, { signal }) =>
      apiClient.get(url`/api/institution/${institutionId}/zelClubs?page=${page}&size=${size}`, { signal }),
  }),
  ...workers(CompanyActions, {
    onGetCompanyRequest: ({ companyId }, { signal }) =>
      apiClient.get<CompanyDTO>(url`/api/company/${companyId}`, { signal }),
    onFollowCompanyRequest: {
      send: ({ companyId, next: { following, genuineInterest } }) =>
        // A link gives the id as text, which the service refuses.
        apiClient.post('/api/company/follow', {
          company: { companyId: Number(companyId) },
          following,
          genuineInterest,
        }),
      policy: 'wish',
    },
    onGetCompanyFeedRequest: {
      send: ({ companyId, size, page = 0 }, { signal }) =>
        apiClient.get(url`/api/company/feed/posts/${companyId}?size=${size}&page=${page}`, { signal }),
      // What was asked for travels with the posts, so the receiver knows which company and page
      // they belong to. The default page 0 is repeated from send, and the two must agree:
      // otherwise the first page would be filed under another number.
      payload: (posts: [] | '', { companyId, size, page = 0 }) => ({ res: listOf(posts), companyId, size, page }),
    },
    onGetCompanyPostRequest: ({ companyPostId }, { signal }) =>
      apiClient.get<CompanyPostDTO>(url`/api/companyPost/${companyPostId}`, { signal }),
  }),
  ...workers(SearchActions, {
    onSearchRequest: {
      // The default size of 12 matches PAGE_SIZE in SearchResultList, whose fade starts over with
      // each page. An empty list of entity types asks for all kinds.
      send: ({ searchValue: q, entityTypes, page = 0, size = 12 }, { signal }) =>
        apiClient.get<Page<SearchResultDTO>>(url`/api/search/v4/?${{ q, size, page, entityTypes }}`, { signal }),
      policy: 'search',
    },
  }),
];
