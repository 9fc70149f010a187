/*
 * Checks the course, university and company reducers together by replaying actions and comparing
 * the resulting state. No store, network or component takes part: the after helper folds the
 * actions in the order given, so that order is what many tests are about. They cover ratings
 * counted on request, lists that survive a fresh record, paging that restarts at the first page,
 * and follower counts.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { UserActions } from '#/features/profile/actions';
import { CompanyActions, CourseActions, UniversityActions } from './actions';
import { companyReducer } from './companySlice';
import { courseReducer } from './courseSlice';
import type { CompanyInterest, CourseDTO } from './types';
import { universityReducer } from './universitySlice';

const reducer = combineReducers({ course: courseReducer, university: universityReducer, company: companyReducer });
/**
 * The first call has an undefined state, which makes each reducer return its initial one, and no
 * case matches its action. Every use starts from there, so tests share no state.
 */
const after = (...actions: UnknownAction[]) => actions.reduce(reducer, reducer(undefined, { type: 'start' }));

/**
 * Five scores that add up to 15, so that as a first rating they average 3.
 */
const rating = {
  course: { courseId: 7 },
  extraInfo: 'Läs boken först',
  difficulty: 1,
  teacher: 5,
  whatLearnt: 3,
  tempo: 2,
  funny: 4,
};

// In the later case four ratings averaging 4.25 become (4 x 4.25 + 1) / 5 = 3.6 for difficulty,
// and likewise 4.6 for the teacher. The two averages left out count as 0, giving 2/5 = 0.4 and 4/5
// = 0.8. The overall figure is then (3.6 + 4.6 + 3 + 0.4 + 0.8) / 5 = 2.48.
test.each([
  // difficulty, teacher, all five; how many
  ['the first', {}, [1, 5, 3, 1]],
  [
    'a later',
    { numberOfCourseRatings: 4, averageDifficultyScore: 4.25, averageTeacherScore: 4.5, averageWhatLearntScore: 3 },
    [3.6, 4.6, 2.48, 5],
  ],
])('%s rating counts at once', (_, known: Partial<CourseDTO>, rated) => {
  // Loads the course with the known figures first, then applies the given actions, and returns
  // only what the test compares.
  const figures = (...actions: UnknownAction[]) => {
    const course = after(CourseActions.onGetCourseSuccess({ id: 7, hasRated: false, ...known }), ...actions).course
      .items[7];
    const { averageDifficultyScore, averageTeacherScore, averageScore, numberOfCourseRatings } = course;
    const comments = course.courseRatings?.map(({ id, extraInfo }) => [id, extraInfo]);
    return [
      [averageDifficultyScore, averageTeacherScore, averageScore, numberOfCourseRatings],
      course.hasRated,
      comments,
    ];
  };
  const sent = CourseActions.onRateCourseRequest(rating);
  // The comment is expected at once under the id -1, as the request itself carries no id for it.
  expect(figures(sent)).toEqual([rated, true, [[-1, 'Läs boken först']]]);
});

test('a university keeps its clubs when its record comes anew, and the first page of them begins afresh', () => {
  // The id is the string '35' here and the number 35 in the record; as object keys they are the
  // same entry.
  const clubs = (page: number, ...ids: number[]) =>
    UniversityActions.onGetUniversityClubsSuccess(
      { content: ids.map((id) => ({ id })), number: page, last: false, totalElements: 12 },
      { institutionId: '35', page },
    );
  const record = UniversityActions.onGetUniversitySuccess({
    id: 35,
    institutionName: 'Uppsala',
    zelEvents: [{ id: 4 }],
  });
  const university = (...actions: UnknownAction[]) => after(...actions).university.items[35];
  // Club 2 is on both pages but is kept once. The record arrives last and must not clear the
  // clubs, and its events are stored as ids.
  expect(university(clubs(0, 1, 2), clubs(1, 2, 3), record)).toMatchObject({
    institutionName: 'Uppsala',
    zelClubIds: [1, 2, 3],
    totalZelClubsCount: 12,
    zelEvents: [4],
  });
  // A second page 0 replaces the list instead of adding to it, so clubs 1 and 2 are gone.
  expect(university(clubs(0, 1, 2), clubs(0, 3)).zelClubIds).toEqual([3]);
});

describe('an employer', () => {
  // An employer with 10 followers; the argument says whether the student is already one of them.
  const loaded = (following = false) =>
    CompanyActions.onGetCompanySuccess(
      { id: 3, numberOfFollowers: 10, loggedInStudentFollowing: following, loggedInStudentGenuineInterest: false },
      { companyId: '3' },
    );
  const interest = (following: boolean, genuineInterest: boolean) => ({ following, genuineInterest });
  // The three states used below. Interest comes with following here.
  const [none, follows, interested] = [interest(false, false), interest(true, false), interest(true, true)];
  const change = (next: CompanyInterest) => ({ companyId: 3, next });
  const shown = (...actions: UnknownAction[]) => {
    const company = after(...actions).company.list[3];
    return [company.numberOfFollowers, company.loggedInStudentFollowing, company.loggedInStudentGenuineInterest];
  };

  test('counts a follower once', () => {
    const [toInterest, toNone] = [change(interested), change(none)];
    // From no tie straight to interest is one new follower, 10 to 11, although two flags change.
    expect(shown(loaded(), CompanyActions.onFollowCompanyRequest(toInterest))).toEqual([11, true, true]);
    // The student was already counted, so adding interest leaves the number at 10.
    expect(shown(loaded(true), CompanyActions.onFollowCompanyRequest(change(interested)))[0]).toBe(10);
    // Withdrawing everything takes one follower away and clears both flags.
    expect(shown(loaded(true), CompanyActions.onFollowCompanyRequest(toNone))).toEqual([9, false, false]);
  });

  test('is among the student’s own as soon as it is followed', () => {
    const own = UserActions.onGetUserCompaniesSuccess([{ id: 5, companyName: 'Lingon & Co' }]);
    const state = after(loaded(), own, CompanyActions.onFollowCompanyRequest(change(follows)));
    // The newly followed employer goes after those already loaded.
    expect(state.company.userCompanyIds).toEqual([5, 3]);
  });

  test('shows its posts in the service’s order, begun anew by the first page', () => {
    // Builds one page of the feed with a page size of 2. Posts are later named by their type and
    // id joined with a hyphen.
    const page = (number: number, ...ids: number[]) =>
      CompanyActions.onGetCompanyFeedSuccess({
        res: ids.map((id) => ({ feedPostType: 'companyPost', object: { id, targetEntityType: 'COMPANY_POST' } })),
        companyId: '3',
        size: 2,
        page: number,
      });
    const posts = (...actions: UnknownAction[]) => after(...actions).company.list[3];
    // Post 1 comes on both pages and is listed once. The second page holds one post against a size
    // of 2, and loading more is then expected to be off. The employer's record, applied last,
    // leaves the posts alone.
    expect(posts(page(0, 2, 1), page(1, 1), loaded())).toMatchObject({
      companyPosts: ['COMPANY_POST-2', 'COMPANY_POST-1'],
      companyPostsCanLoad: false,
      companyPostsPage: 1,
    });
    // Page 0 once more starts the list over: post 3 leads, and post 1, which is no longer on the
    // page, drops out.
    expect(posts(page(0, 2, 1), page(0, 3, 2)).companyPosts).toEqual(['COMPANY_POST-3', 'COMPANY_POST-2']);
  });
});
