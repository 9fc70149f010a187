import { createReducer } from '@reduxjs/toolkit';
import { request, success } from '#/core/requests/actions';
import { COURSE, FEED, FOLLOW, UNIVERSITY, ZELCLUB, ZELEVENT } from '#/core/requests/actionTypes';
import { BuddyActions, UserActions } from './actions';
import { handleRelationChanges } from './relationChanges';
import type { BuddyFriendshipDTO, BuddyRelation, StudentDTO, StudentSmallDTO } from './types';

export interface BuddyState {
  /** Every student that a list has shown, by id, with how the signed-in student stands to them. */
  list: Record<string, StudentSmallDTO>;
}

declare module '#/core/rootState' {
  interface RootState {
    buddy: BuddyState;
  }
}

type Student = StudentSmallDTO | null | undefined;

/** Whatever wraps a student: a member, a follower, who runs a club or promotes an event. */
interface StudentHolder {
  student?: Student;
}

interface StudentPage {
  content?: StudentSmallDTO[];
}

interface HolderPage {
  content?: StudentHolder[];
}

interface FeedPage {
  list?: { feedPostType?: string; objects?: unknown }[];
  /** Shown again from the phone's memory, so older than what is known of the students by now. */
  fromCache?: boolean;
}

const STUDENTS_IN_FEED = ['relatedStudents', 'courseBuddies'];

function keep(state: BuddyState, students: Student[] | undefined) {
  for (const student of students ?? []) if (student?.id) state.list[student.id] = student;
}

const keepPage = (state: BuddyState, { payload }: { payload: StudentPage }) => keep(state, payload.content);

const keepStudentsOf = (state: BuddyState, holders: StudentHolder[] | undefined) =>
  keep(
    state,
    holders?.map(({ student }) => student),
  );

const keepHolders = (state: BuddyState, { payload }: { payload: HolderPage }) => keepStudentsOf(state, payload.content);

function keepNamedBy(state: BuddyState, { payload }: { payload: StudentDTO }) {
  if (payload.buddyRelation) relate(state, payload.id, payload.buddyRelation);
  keep(state, payload.relatedHobbyStudents);
  keep(
    state,
    payload.studentVisits?.map(({ visitor }) => visitor),
  );
  keep(
    state,
    payload.notApprovedBuddiesResponses?.map(({ requester }) => requester),
  );
}

const keepOwners = (state: BuddyState, { payload }: { payload: { zelClubUsers?: StudentHolder[] } }) =>
  keepStudentsOf(state, payload.zelClubUsers);

const keepPromoters = (state: BuddyState, { payload }: { payload: { zelEventPromoters?: StudentHolder[] } }) =>
  keepStudentsOf(state, payload.zelEventPromoters);

interface NewAdmin {
  studentId: number;
  userObject?: StudentSmallDTO;
}

const keepNewAdmin = (state: BuddyState, { params: { studentId, userObject } }: { params: NewAdmin }) =>
  keep(state, userObject && [{ ...userObject, id: studentId }]);

function relate(state: BuddyState, studentId: number, relation: BuddyRelation) {
  const student = state.list[studentId];
  if (student) student.buddyRelation = relation;
}

/** The one of two buddies who is not `ownerId`, whoever of them asked. */
export const buddyOf = ({ friend, requester }: BuddyFriendshipDTO, ownerId: number | string | null | undefined) =>
  String(friend.id) === String(ownerId) ? requester : friend;

const INITIAL_STATE: BuddyState = { list: {} };

export const buddyReducer = createReducer(INITIAL_STATE, (builder) =>
  handleRelationChanges(builder, relate)
    .addCase(UserActions.onGetCurrentUserSuccess, keepNamedBy)
    .addCase(UserActions.onGetUserSuccess, keepNamedBy)
    .addCase(UserActions.onGetRelatedStudentsSuccess, keepPage)
    .addCase(UserActions.onGetCharacteristicGiversSuccess, keepPage)
    .addCase(UserActions.onGetAllStudentInCourseSuccess, keepPage)
    .addCase(UserActions.onGetAllStudentInInstitutionSuccess, keepPage)
    .addCase(UserActions.onGetApprovedBuddiesSuccess, (state, { payload, params }) => {
      const owner = params.studentId ?? params.userId;
      keep(
        state,
        payload.content?.map((friendship) => buddyOf(friendship, owner)),
      );
    })
    .addCase(BuddyActions.onGetBuddiesSuccess, (state, { payload }) => keep(state, Object.values(payload)))
    .addCase(success<FeedPage>(FEED.GET_SUCCESS), (state, { payload }) => {
      const students = (payload.list ?? [])
        .filter(({ feedPostType }) => STUDENTS_IN_FEED.includes(feedPostType ?? ''))
        .flatMap(({ objects }) => (objects ?? []) as StudentSmallDTO[]);
      keep(state, payload.fromCache ? students.filter((student) => !state.list[student?.id]) : students);
    })
    .addCase(success<{ relatedStudents?: StudentSmallDTO[] }>(COURSE.GET_SUCCESS), (state, { payload }) =>
      keep(state, payload.relatedStudents),
    )
    .addCase(success<{ relatedStudents?: StudentSmallDTO[] }>(UNIVERSITY.GET_SUCCESS), (state, { payload }) =>
      keep(state, payload.relatedStudents),
    )
    .addCase(success<HolderPage>(FOLLOW.GET_ENTITY_FOLLOWERS_SUCCESS), keepHolders)
    .addCase(success<HolderPage>(ZELCLUB.GET_MEMBERS_SUCCESS), keepHolders)
    .addCase(success<HolderPage>(ZELCLUB.GET_PENDING_MEMBERS_SUCCESS), keepHolders)
    .addCase(success<object>(ZELCLUB.GET_SUCCESS), keepOwners)
    .addCase(success<object>(ZELCLUB.CREATE_SUCCESS), keepOwners)
    .addCase(success<object>(ZELCLUB.UPDATE_SUCCESS), keepOwners)
    .addCase(success<object>(ZELCLUB.ADD_OWNER_SUCCESS), keepOwners)
    .addCase(request<NewAdmin>(ZELCLUB.ADD_OWNER_REQUEST), keepNewAdmin)
    .addCase(success<StudentHolder>(ZELCLUB.UPDATE_USER_SUCCESS), (state, { payload }) =>
      keep(state, [payload.student]),
    )
    .addCase(success<object>(ZELEVENT.GET_SUCCESS), keepPromoters)
    .addCase(success<object>(ZELEVENT.CREATE_SUCCESS), keepPromoters)
    .addCase(success<object>(ZELEVENT.UPDATE_SUCCESS), keepPromoters)
    .addCase(success<object>(ZELEVENT.ADD_PROMOTER_SUCCESS), keepPromoters)
    .addCase(request<NewAdmin>(ZELEVENT.ADD_PROMOTER_REQUEST), keepNewAdmin),
);
