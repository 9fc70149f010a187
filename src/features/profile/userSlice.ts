import { createReducer } from '@reduxjs/toolkit';
import { mergeRecord } from '#/core/mergeRecord';
import { request, success } from '#/core/requests/actions';
import { COURSE, ZELCLUB } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import { STORE_RESTORED } from '#/core/store';
import { marksOf } from '#/features/auth/courseMarks';
import { handleOwnMemberships } from '#/features/memberships/ownMembershipHandlers';
import { handleOwnWallet } from '#/features/wallet/ownWalletHandlers';
import { UserActions } from './actions';
import { handleOwnBoards } from './ownBoards';
import { handleRelationChanges } from './relationChanges';
import { readTraits, toCurrentStudent, toVisitedStudent, withAnswer } from './studentRecords';
import type {
  BuddyRelation,
  StudentCourseDTO,
  StudentDTO,
  StudentSmallDTO,
  UpdateStudentCoursesParams,
  WorkExperienceDTO,
} from './types';
import { INITIAL_STATE, type UserState } from './userState';

export type { UserState } from './userState';

declare module '#/core/rootState' {
  interface RootState {
    user: UserState;
  }
}

const startLoading = (state: UserState) => {
  state.loading = true;
};
const stopLoading = (state: UserState) => {
  state.loading = false;
};

/** An answer without a student in it must not wipe the one who is signed in. */
function keepCurrent(state: UserState, student: StudentDTO | undefined) {
  state.loading = false;
  if (student?.id) state.current = toCurrentStudent(student);
}

function keepVisited(state: UserState, { payload }: { payload: StudentDTO }) {
  state.loading = false;
  if (payload.id) state.items[payload.id] = toVisitedStudent(payload);
}

const countBuddies = counter('numberOfBuddies');

function relate(state: UserState, studentId: number, relation: BuddyRelation, buddies: number) {
  const student = state.items[studentId];
  if (student) student.buddyRelation = relation;
  if (!buddies) return;
  if (student) countBuddies(student, buddies);
  countBuddies(state.current, buddies);
}

function changeCourse(state: UserState, change: Partial<StudentCourseDTO> | undefined) {
  const course = state.current.studentCourses?.find(
    ({ studentCourseId }) => studentCourseId === change?.studentCourseId,
  );
  if (course) Object.assign(course, change);
}

/** Only a single course shows its change before the service has agreed. */
const isSingle = ({ isOnBoarding, isMultipleEdit }: UpdateStudentCoursesParams) => !isOnBoarding && !isMultipleEdit;

const experienceOf =
  (id: number) =>
  (experience: WorkExperienceDTO): boolean =>
    String(experience.id) === String(id);

export const userReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(STORE_RESTORED, (state) => {
      state.current = readTraits(state.current);
    })
    .addCase(UserActions.onGetUserRequest, startLoading)
    .addCase(UserActions.onGetUserFailure, stopLoading)
    .addCase(UserActions.onGetUserSuccess, keepVisited)
    .addCase(UserActions.onAddGivenCharacteristicsSuccess, keepVisited)
    .addCase(UserActions.onGetCurrentUserRequest, startLoading)
    .addCase(UserActions.onGetCurrentUserFailure, stopLoading)
    .addCase(UserActions.onGetCurrentUserSuccess, (state, { payload }) => keepCurrent(state, payload))
    .addCase(UserActions.onSetCharacteristicsSuccess, (state, { payload }) => keepCurrent(state, payload))
    .addCase(UserActions.onSetExpectedExamSuccess, (state, { payload }) => keepCurrent(state, payload))
    .addCase(UserActions.onSyncCoursesSuccess, (state, { payload }) => keepCurrent(state, payload.data))
    .addCase(UserActions.onSetUserInfoSuccess, (state, { payload }) => {
      state.current = withAnswer(state.current, payload);
    })
    .addCase(UserActions.onSetNameSuccess, (state, { payload, params }) => {
      // Only an uploaded picture is answered with the student's record.
      if (params.image?.uri) state.current = withAnswer(state.current, payload);
    })
    .addCase(UserActions.onSetUserRestrictedInfoSuccess, (state, { payload }) => {
      Object.assign(state.current, payload, {
        fullName: `${payload.firstName} ${payload.lastName}`,
        hasChangedRestrictedFields: !payload.allowedToChangeRestrictedFields,
      });
    })
    .addCase(UserActions.onUpdateHobbiesSuccess, (state, { payload }) => {
      state.current.studentHobbies = payload || [];
    })
    .addCase(UserActions.onSetTakenToursRequest, (state, { params }) => {
      state.current.takenTours = params.next;
    })
    .addCase(UserActions.onGetCurrentUserPromotersSuccess, (state, { payload }) => {
      state.promoters = payload;
    })
    .addCase(UserActions.onGetCurrentUserOwnerClubsSuccess, (state, { payload }) => {
      state.ownerClubs = payload;
    })
    .addCase(
      success<{ content?: { student?: StudentSmallDTO | null }[] }>(ZELCLUB.GET_PENDING_MEMBERS_SUCCESS),
      (state, { payload }) => {
        for (const { student } of payload.content ?? []) {
          if (student?.id) state.items[student.id] = mergeRecord(state.items[student.id], student);
        }
      },
    );

  builder
    .addCase(UserActions.onCreateExperienceSuccess, (state, { payload }) => {
      const known = state.current.workExperiences ?? [];
      // The student's record may have been fetched with it meanwhile.
      if (payload.id && !known.some(experienceOf(payload.id))) state.current.workExperiences = [payload, ...known];
    })
    .addCase(UserActions.onUpdateExperienceSuccess, (state, { payload }) => {
      state.current.workExperiences = state.current.workExperiences?.map((experience) =>
        experience.id === payload.id ? payload : experience,
      );
    })
    .addCase(UserActions.onDeleteExperienceRequest, (state, { params: { workExperienceId: id } }) => {
      state.current.workExperiences = state.current.workExperiences?.filter((entry) => !experienceOf(id)(entry));
    })
    .addCase(request<UpdateStudentCoursesParams>(COURSE.UPDATE_STUDENT_COURSES_REQUEST), (state, { params }) => {
      if (isSingle(params)) changeCourse(state, params.next);
    })
    .addCase(
      success<unknown, UpdateStudentCoursesParams>(COURSE.UPDATE_STUDENT_COURSES_SUCCESS),
      (state, { params }) => {
        const changed = params.courses ?? (params.next ? [params.next] : []);
        if (params.isMultipleEdit) for (const course of changed) changeCourse(state, course);
        const isChanged = ({ studentCourseId }: StudentCourseDTO) =>
          changed.some((other) => other.studentCourseId === studentCourseId);
        // What was marked by hand since then holds.
        const marked = marksOf(state.current.studentCourses?.filter(isChanged) ?? []);
        for (const name of Object.keys(marked)) delete state.courseMarks[name];
      },
    )
    .addCase(UserActions.onKeepCourseMarksRequest, (state, { params }) => {
      state.courseMarks = params.marks;
    });

  handleRelationChanges(builder, relate);
  handleOwnBoards(builder);
  handleOwnMemberships(builder);
  handleOwnWallet(builder);
});
