/*
 * Runs the user and buddy reducers together over short sequences of actions and checks the state,
 * or what the selectors make of it. `after` plays the actions, from the start or from an earlier
 * result, so a test can look at the state between a request and its success. Nothing is fetched:
 * requests, answers and failures are all built by hand. Student 1 is the signed-in one throughout.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { failure, request, success } from '#/core/requests/actions';
import { COURSE, FEED, ZELCLUB, ZELEVENT } from '#/core/requests/actionTypes';
import { RequestError } from '#/core/requests/RequestError';
import { buddiesSelector, selectCardClubs, selectCurrentUserClubMemberStatus } from '#/core/selectors';
import { ZelClubActions } from '#/features/clubs/actions';
import type { ZelMemberDTO, ZelMemberStatus } from '#/features/memberships/types';
import type { SavedCardDTO } from '#/features/wallet/types';
import { BuddyActions, UserActions } from './actions';
import { buddyReducer } from './buddySlice';
import type { BuddyRelation, StudentDTO, StudentSmallDTO } from './types';
import { userReducer } from './userSlice';

/**
 * Both reducers see each action, since one answer can fill both slices: the own record goes to
 * `user`, the students named in it to `buddy`.
 */
const reducer = combineReducers({
  user: userReducer,
  buddy: buddyReducer,
  // Gives the same answer whatever the action, so student 1 is signed in even in tests that never
  // load the own record.
  authentication: () => ({ instance: { studentId: 1 } }),
});
type State = ReturnType<typeof reducer>;
/**
 * Without a state, reduce starts from undefined, and the reducers then supply their initial state.
 */
const after = (actions: UnknownAction[], state?: State) => actions.reduce(reducer, state) as State;
/**
 * The selectors are typed for the state of the whole app. The cast also silences the compiler if a
 * selector reads a slice that isn't set up here.
 */
const selectable = (state: State) => state as unknown as Parameters<typeof buddiesSelector>[0];

const refused = new RequestError('refused');
/**
 * `id` and `studentId` are the same number here, so these tests can't tell which of the two a
 * reducer uses.
 */
const small = (id: number, fields: Partial<StudentSmallDTO> = {}): StudentSmallDTO => ({
  id,
  studentId: id,
  ...fields,
});
const own = (fields: Partial<StudentDTO> = {}): StudentDTO => ({
  id: 1,
  studentId: 1,
  fullName: 'Åsa Öberg',
  ...fields,
});
const signedIn = (fields?: Partial<StudentDTO>) => UserActions.onGetCurrentUserSuccess(own(fields));

describe('a change of relation shows at once', () => {
  // Student 1 is the requester and student 2 the target in each case, also when approving.
  const change = (from: BuddyRelation, to: BuddyRelation) => ({
    targetStudentId: 2,
    requesterStudentId: 1,
    currentBuddyRelation: from,
    expectedBuddyRelation: to,
  });

  // The last column is the change in the number of buddies, expected on both sides. Only becoming
  // buddies or ceasing to be so moves it: approving turns 10 and 5 into 11 and 6, ending turns
  // them into 9 and 4.
  test.each([
    ['asking', change('NOT_BUDDY', 'PENDING_REQUEST'), 'AddBuddy', 0],
    ['withdrawing', change('PENDING_REQUEST', 'NOT_BUDDY'), 'UnBuddy', 0],
    ['approving', change('PENDING_RESPONSE', 'BUDDY'), 'ApproveBuddy', 1],
    ['ending', change('BUDDY', 'NOT_BUDDY'), 'UnBuddy', -1],
  ] as const)('%s', (_, params, name, buddies) => {
    // Student 2 is put into both `user.items` and `buddy.list`, because each keeps the relation
    // and they have to change together.
    const before = after([
      signedIn({ numberOfBuddies: 10 }),
      UserActions.onGetUserSuccess({ ...small(2), buddyRelation: params.currentBuddyRelation, numberOfBuddies: 5 }),
      BuddyActions.onGetBuddiesSuccess({ 2: small(2, { buddyRelation: params.currentBuddyRelation }) }),
    ]);
    // Only the request is played, so what is checked below stands before any answer. The name from
    // the table picks the action: 'AddBuddy' gives `onAddBuddyRequest`.
    const during = after([UserActions[`on${name}Request`](params)], before);
    expect(during.user.items[2]).toMatchObject({
      buddyRelation: params.expectedBuddyRelation,
      numberOfBuddies: 5 + buddies,
    });
    expect(during.user.current.numberOfBuddies).toBe(10 + buddies);
    expect(during.buddy.list[2].buddyRelation).toBe(params.expectedBuddyRelation);
  });
});

test('answers of any completeness leave the own record whole', () => {
  // The later answers are poorer than the first: one has related students but neither visits nor
  // boards, another little more than the names.
  const state = after([
    signedIn({
      relatedHobbyStudents: [small(4, { fullName: 'Bo' })],
      studentVisits: [{ visitor: small(5) }, { visitor: null }],
      inspirationCollections: [{ id: 7, title: 'Sea', inspirations: [{ id: 70 }] }],
    }),
    UserActions.onSetUserInfoSuccess({ ...own(), phone: '070', relatedHobbyStudents: [small(6)] }),
    UserActions.onSetUserRestrictedInfoSuccess({ firstName: 'Eva', lastName: 'Ek', personOfficialId: '' }),
    UserActions.onGetCurrentUserSuccess('' as never),
  ]);
  // Related students were in the second answer and are replaced, 4 by 6. Visits and boards were
  // not, so they stay, and the visit without a visitor is gone. The full name is put together from
  // the new first and last name.
  expect(state.user.current).toMatchObject({
    phone: '070',
    fullName: 'Eva Ek',
    relatedHobbyStudents: [6],
    studentVisits: [5],
    inspirationCollections: [{ id: 7, inspirations: [{ id: 70 }] }],
  });
  // The own record keeps only ids, so the name of student 4 has to be found here.
  expect(state.buddy.list[4].fullName).toBe('Bo');
});

test('one course changes at once, many only when they are saved', () => {
  const flags = (state: State) => state.user.current.studentCourses?.map(({ important }) => important);
  const update = request<object>(COURSE.UPDATE_STUDENT_COURSES_REQUEST);
  // A single change carries the course under `next`; its `studentCourseId` says which one to
  // replace.
  const single = { next: { studentCourseId: 1, important: true } };
  const before = after([
    signedIn({
      studentCourses: [
        { studentCourseId: 1, important: false },
        { studentCourseId: 2, important: false },
      ],
    }),
  ]);
  const during = after([update(single)], before);
  expect(flags(during)).toEqual([true, false]);

  // The request leaves both flags alone. The answer itself is empty, so the success must take the
  // courses from the request's params, its second argument.
  const many = { isMultipleEdit: true, courses: [{ studentCourseId: 2, important: true }] };
  expect(flags(after([update(many)], before))).toEqual([false, false]);
  expect(flags(after([success(COURSE.UPDATE_STUDENT_COURSES_SUCCESS)({}, many)], before))).toEqual([false, true]);
});

test('the newest summary of a student holds, but not one from the phone’s memory', () => {
  // A page of the feed holds students as the objects of a post; `fromCache` marks one that was
  // read from the phone.
  const page = (fields: object, fromCache = false) =>
    success(FEED.GET_SUCCESS)({ fromCache, list: [{ feedPostType: 'courseBuddies', objects: [small(2, fields)] }] });
  // The club names student 2 without a full name, the fresh page adds 'Bo Ek', and the remembered
  // page comes last with 'Bo', which must not win. The null student checks that such entries are
  // skipped.
  const state = after([
    success(ZELCLUB.GET_SUCCESS)({ id: 7, zelClubUsers: [{ student: small(2) }, { student: null }] }),
    page({ fullName: 'Bo Ek' }),
    page({ fullName: 'Bo' }, true),
  ]);
  expect(state.buddy.list[2]).toMatchObject({ fullName: 'Bo Ek' });
});

// Clubs and events hold these people under different fields, so each action comes with its own.
test.each([
  ['a new club', ZELCLUB.CREATE_SUCCESS, 'zelClubUsers'],
  ['a changed club', ZELCLUB.UPDATE_SUCCESS, 'zelClubUsers'],
  ['a new event', ZELEVENT.CREATE_SUCCESS, 'zelEventPromoters'],
  ['a changed event', ZELEVENT.UPDATE_SUCCESS, 'zelEventPromoters'],
])('who runs %s is known by name', (_, type, field) => {
  const state = after([success(type)({ id: 7, [field]: [{ student: small(2, { fullName: 'Bo Ek' }) }] })]);
  expect(state.buddy.list[2].fullName).toBe('Bo Ek');
});

test('a list of students may name the signed-in one, and some who are not known yet', () => {
  const state = selectable(after([signedIn(), BuddyActions.onGetBuddiesSuccess({ 2: small(2) })]));
  const buddyIdList = [1, 2, 3];
  const students = buddiesSelector(state, { buddyIdList });
  // Student 1 isn't among the loaded buddies and is built from the own record. Student 3 is
  // unknown and gets a bare entry, so the result keeps the length and order of the ids.
  expect(students).toEqual([
    small(1, { fullName: 'Åsa Öberg', pictureUrl: undefined, buddyRelation: null, userType: 'STUDENT' }),
    small(2),
    small(3),
  ]);
  // A new state object with the same slices must give the very same array, or lists would render
  // again for nothing.
  expect(buddiesSelector({ ...state }, { buddyIdList })).toBe(students);
});

test('a list that was read earlier shows the signed-in student by the newest name', () => {
  // The list brings an older name along with a count that the own record lacks. The name must come
  // from the own record, the count from the list.
  const listed = BuddyActions.onGetBuddiesSuccess({
    1: small(1, { fullName: 'Åsa Sjöberg', numberOfCommonBuddies: 3 }),
  });
  const [own] = buddiesSelector(selectable(after([signedIn(), listed])), { buddyIdList: [1] });
  expect(own).toMatchObject({ fullName: 'Åsa Öberg', numberOfCommonBuddies: 3 });
});

test('buddies are known whoever of the two asked', () => {
  const [me, bo, eva] = [1, 2, 3].map((id) => small(id));
  // Student 1 is the friend in the first pair and the requester in the second. In both the other
  // one is stored, never student 1.
  const content = [
    { friend: me, requester: bo },
    { friend: eva, requester: me },
  ];
  const page = { content, number: 0, last: true };
  const state = after([UserActions.onGetApprovedBuddiesSuccess(page, { studentId: null, userId: 1 })]);
  expect(Object.keys(state.buddy.list)).toEqual(['2', '3']);
});

test('of the saved cards only one is selected, also when it is new', () => {
  const card = (savedCardId: number, selected: boolean): SavedCardDTO => ({
    savedCardId,
    selected,
    last4Digits: '4242',
    type: 'VISA',
  });
  // Card 2 arrives selected and takes the selection from card 1. Card 3 arrives unselected and
  // leaves it where it is.
  const state = after(
    [card(1, true), card(2, true), card(3, false)].map((saved) => UserActions.onSetCardSavedSuccess(saved)),
  );
  expect(state.user.savedCards).toEqual([card(1, false), card(2, true), card(3, false)]);
});

describe('memberships', () => {
  // The offer's id is ten times the member's, so the expected 30 shows that record 3 was chosen.
  const member = (id: number, zelMemberStatus: ZelMemberStatus, zelClubId = 7): ZelMemberDTO => ({
    id,
    zelMemberId: id,
    zelMemberStatus,
    zelClub: { zelClubId },
    membershipOffer: { id: id * 10, membershipOfferId: id * 10 },
  });

  test('the best of a club’s records says how the student stands to it', () => {
    const members = [member(1, 'CANCELLED_EXPIRED'), member(2, 'PENDING_PAYMENT'), member(3, 'MEMBER')];
    const state = after([UserActions.onGetCurrentUserMembershipsSuccess(members)]);
    const statusIn = (zelClubId: number | string, shown = state) =>
      selectCurrentUserClubMemberStatus(selectable(shown), { zelClubId });
    // A club id given as text finds its records too. A club without any gives a full answer with
    // nulls, not undefined.
    expect(statusIn('7')).toEqual({ zelMemberStatus: 'MEMBER', membershipOfferId: 30, zelMemberId: 3 });
    expect(statusIn(8)).toEqual({ zelMemberStatus: 'NOT_MEMBER', membershipOfferId: null, zelMemberId: null });

    // Once the best record is cancelled, the next best one counts: the pending payment, not the
    // cancellation that came last.
    const left = success(ZELCLUB.DELETE_MEMBER_SUCCESS)({
      ...members[2],
      zelMemberStatus: 'CANCELLED_TERMINATED_BY_USER',
    });
    expect(statusIn(7, after([left], state)).zelMemberStatus).toBe('PENDING_PAYMENT');
  });

  test('an activation code brings its records, and a wrong one changes nothing', () => {
    const answered = success(ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_SUCCESS);
    const before = after([
      UserActions.onGetCurrentUserMembershipsSuccess([member(1, 'MEMBER'), member(2, 'MEMBER', 8)]),
    ]);
    const ids = (state: State) => state.user.memberships.map(({ id }) => id);
    // This answer carries no member records, so the list must stay as it was.
    expect(ids(after([answered({ status: 'WRONG_CODE' })], before))).toEqual([1, 2]);
    // Record 3 is new and goes to the front; record 1 is known already and must not appear twice.
    const duplicate = { newZelMember: member(3, 'MEMBER'), existingZelMember: member(1, 'MEMBER') };
    const both = after([answered(duplicate)], before);
    expect(ids(both)).toEqual([3, 1, 2]);
    // The failure names the record in its params, and that one is taken out again.
    const dropped = failure(ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_FAILURE)(refused, { zelMemberId: 1 });
    expect(ids(after([dropped], both))).toEqual([3, 2]);
  });
});

test('the card has a club that was joined since it came', () => {
  // Club and member share one number here, so the ids expected below are those of clubs.
  const member = (id: number): ZelMemberDTO => ({
    id,
    zelMemberId: id,
    zelMemberStatus: 'MEMBER',
    zelClub: { id, zelClubId: id },
  });
  // The card lists only club 3, and club 4 is joined later without a new card. The selector has to
  // add it, and club 3 may appear only once although a membership names it too.
  const state = after([
    UserActions.onGetCurrentMembershipsSuccess({
      zelMembers: [member(3)],
      zelCard: { activeZelClubs: [{ id: 3, zelClubId: 3 }] },
    }),
    ZelClubActions.onBecomeZelClubMemberSuccess(member(4)),
  ]);
  expect(selectCardClubs(selectable(state)).map(({ id }) => id)).toEqual([3, 4]);
});
