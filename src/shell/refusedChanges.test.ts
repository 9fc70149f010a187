/*
 * Checks that a request alters the store the moment it is dispatched, and that the store is back
 * to an equal state once the service has refused it. Every case loads the same records by
 * dispatching the success actions in LOADED, keeps the state as it then is, sends one request and
 * compares twice, before and after the refusal. The ids in the requests have to match those loaded
 * records, since a request for something that isn't there could leave nothing to compare.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { ZelClubActions } from '#/features/clubs/actions';
import { CompanyActions, CourseActions, UniversityActions } from '#/features/education/actions';
import { ZelEventActions } from '#/features/events/actions';
import {
  CommentActions,
  FeedActions,
  FollowActions,
  InspirationActions,
  LikeActions,
  ZelNowActions,
} from '#/features/feed/actions';
import { UserActions } from '#/features/profile/actions';
import type { BuddyRelation } from '#/features/profile/types';
import { slowService } from './testing/slowService';

/**
 * The same number serves as id and studentId, so the two can't disagree between a loaded record
 * and a request.
 */
const student = (id: number) => ({ id, studentId: id });
const user = (id: number) => ({ id, student: student(id) });
const post = { entityType: 'STUDENT_POST', entityId: 1 };
/**
 * Picture ids follow from the board: board 7 holds 70 and 71, board 8 holds 80 and 81. That is why
 * the case that takes out a picture names collection 7 with inspiration 70.
 */
const boards = [7, 8].map((id) => ({ id, title: `Board ${id}`, inspirations: [{ id: id * 10 }, { id: id * 10 + 1 }] }));
/**
 * Kept in order of id from 2 without gaps, because relation() finds an entry by its place.
 */
const buddies: [number, BuddyRelation][] = [
  [2, 'NOT_BUDDY'],
  [3, 'PENDING_RESPONSE'],
  [4, 'BUDDY'],
];

/**
 * Student 1 is the one logged in, and also sits in the club and among the event's promoters, so
 * both can be left. Starting values must differ from what the requests ask for: takenTours is 3
 * here and 7 in the request, and with equal numbers the first expectation would fail.
 */
const LOADED = [
  FeedActions.onGetFeedSuccess({
    list: [
      {
        feedPostType: 'studentPost',
        object: { id: 1, studentPostId: 1, targetEntityType: 'STUDENT_POST', numberOfLikes: 4, numberOfComments: 1 },
      },
    ],
    page: 0,
    timestamp: '',
  }),
  UserActions.onGetCurrentUserSuccess({
    ...student(1),
    numberOfBuddies: 10,
    takenTours: 3,
    workExperiences: [{ id: 1 }, { id: 2 }, { id: 3 }],
    studentCourses: [{ studentCourseId: 1, important: false }],
    inspirationCollections: boards,
  }),
  ...buddies.map(([id, buddyRelation]) =>
    UserActions.onGetUserSuccess({ ...student(id), buddyRelation, numberOfBuddies: 5 }),
  ),
  ZelClubActions.onGetZelClubSuccess({
    id: 7,
    zelClubId: 7,
    zelClubUsers: [user(1), user(2)],
    loggedInUserIsZelClubUser: true,
  }),
  ZelEventActions.onGetZelEventSuccess({ id: 5, zelEventPromoters: [user(1), user(2)] } as never, { zelEventId: 5 }),
  CourseActions.onGetCourseSuccess({ id: 6, numberOfCourseRatings: 4, averageTeacherScore: 4.25 }),
  UniversityActions.onGetUniversitySuccess({ id: 6, institutionName: 'Uppsala' }),
  CompanyActions.onGetCompanySuccess({ id: 3, numberOfFollowers: 10 }, { companyId: 3 }),
] as UnknownAction[];

/**
 * Takes the current relation from the loaded buddies, so the request agrees with the store. For
 * student 3 the index is 3 - 2 = 1, which gives PENDING_RESPONSE. Only ids 2 to 4 work; another
 * one finds no entry and throws.
 */
const relation = (targetStudentId: number, expectedBuddyRelation: BuddyRelation) => ({
  targetStudentId,
  requesterStudentId: 1,
  currentBuddyRelation: buddies[targetStudentId - 2][1],
  expectedBuddyRelation,
});
/**
 * Positions count from 1: order(8, 7) puts board 8 at 1 and board 7 at 2, the reverse of how they
 * were loaded.
 */
const order = (...ids: number[]) => ids.map((id, index) => ({ inspirationCollectionId: id, position: index + 1 }));
const interest = (following: boolean) => ({ following, genuineInterest: following });

test.each([
  ['a like', LikeActions.onCreateLikeRequest(post)],
  ['a comment', CommentActions.onCreateCommentRequest({ ...post, content: 'Hej' })],
  ['a pin', ZelNowActions.onSetZelNowImportantRequest({ ...post, important: true })],
  ['asking to be buddies', UserActions.onAddBuddyRequest(relation(2, 'PENDING_REQUEST'))],
  ['becoming buddies', UserActions.onApproveBuddyRequest(relation(3, 'BUDDY'))],
  ['parting', UserActions.onUnBuddyRequest(relation(4, 'NOT_BUDDY'))],
  ['a tour', UserActions.onSetTakenToursRequest({ next: 7 })],
  ['an experience taken out', UserActions.onDeleteExperienceRequest({ workExperienceId: 2 })],
  [
    'a mark on a course',
    CourseActions.onUpdateStudentCoursesRequest({ next: { studentCourseId: 1, important: true } }),
  ],
  ['a picture taken out', InspirationActions.onDeleteInspirationRequest({ collectionId: 7, inspirationId: 70 })],
  [
    'texts of a board',
    InspirationActions.onUpdateInspirationCollectionRequest({ collectionId: 7, title: 'Lake', hobbyId: 1 }),
  ],
  ['an order of boards', InspirationActions.onSetInspirationCollectionPositionRequest({ newOrder: order(8, 7) })],
  ['a board taken out', InspirationActions.onDeleteInspirationCollectionRequest({ inspirationCollectionId: 7 })],
  ['another owner of a club', ZelClubActions.onAddZelClubOwnerRequest({ zelClubId: 7, studentId: 3 })],
  [
    'leaving a club’s owners',
    ZelClubActions.onRemoveZelClubOwnerRequest({ zelClubId: 7, studentId: 1, loggedInUserIsZelClubUser: false }),
  ],
  ['following a club', FollowActions.onCreateFollowRequest({ entityType: 'ZEL_CLUB', entityId: 7 })],
  ['following an event', FollowActions.onCreateFollowRequest({ entityType: 'ZEL_EVENT', entityId: 5 })],
  ['another promoter', ZelEventActions.onAddZelEventPromoterRequest({ zelEventId: 5, studentId: 3 })],
  ['a promoter taken out', ZelEventActions.onRemoveZelEventPromoterRequest({ zelEventId: 5, studentId: 1 })],
  ['a rated course', CourseActions.onRateCourseRequest({ course: { courseId: 6 }, teacher: 5 } as never)],
  [
    'a rated university',
    UniversityActions.onRateUniversityRequest({ institution: { institutionId: 6 }, teacher: 5 } as never),
  ],
  ['interest in an employer', CompanyActions.onFollowCompanyRequest({ companyId: 3, next: interest(true) })],
] as [string, UnknownAction][])('%s shows at once, and is undone when it is refused', async (_, request) => {
  const { store, calls } = slowService();
  for (const action of LOADED) store.dispatch(action);
  // Keeping the reference is enough, as Redux reducers return new state instead of altering the
  // old one.
  const before = store.getState();
  store.dispatch(request);
  // Nothing is awaited since the dispatch, so the change has to be there before any answer from
  // the service.
  expect(store.getState()).not.toEqual(before);
  // Some look for what was meant before they give up.
  for (const { refuse } of calls) await refuse(403);
  // Compares by value, so rebuilt objects pass. A key left behind as undefined passes too, because
  // toEqual ignores it.
  expect(store.getState()).toEqual(before);
});
