import { createReducer } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { INSPIRATION, ZELCLUB } from '#/core/requests/actionTypes';
import { UserActions } from '#/features/profile/actions';
import type { HobbyDTO } from '#/features/profile/types';
import { AuthenticationActions } from './actions';
import type { AntagningInstitution, AuthInstance, BaseInfo, SignInPayload } from './types';

export interface AuthenticationState {
  /** The signed-in student; who is signed in has an `authToken` in it. */
  instance: AuthInstance | null;
  /** What the student signed in with, whatever the provider. */
  fbToken: SignInPayload | null;
  welcome: boolean;
  /** Courses from the admissions portal that the student has not gone through yet. */
  handleCourses: AntagningInstitution[];
  selectedHobbies: HobbyDTO[];
  recommendedClubs: number[];
  isUsingMagicLink: boolean;
  baseInfo: BaseInfo | null;
  inviteCode?: string;
}

declare module '#/core/rootState' {
  interface RootState {
    authentication: AuthenticationState;
  }
}

const INITIAL_STATE: AuthenticationState = {
  instance: null,
  fbToken: null,
  welcome: false,
  handleCourses: [],
  selectedHobbies: [],
  recommendedClubs: [],
  isUsingMagicLink: false,
  baseInfo: null,
};

function signedIn(state: AuthenticationState, { payload, params }: { payload: AuthInstance; params: SignInPayload }) {
  // Who has chosen hobbies has been through the recommendations before.
  const seen = payload.hasSetHobbies;
  state.instance = { ...payload, hasSeenZelClubsRecommendation: seen, hasSeenBuddyRecommendations: seen };
  state.fbToken = params;
}

function mark(state: AuthenticationState, facts: Partial<AuthInstance>) {
  state.instance = { ...state.instance, ...facts };
}

export const authenticationReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(AuthenticationActions.onLoginSuccess, signedIn)
    .addCase(AuthenticationActions.onSignupSuccess, signedIn)
    .addCase(AuthenticationActions.onVerifyInviteCodeSuccess, (state, { payload }) => {
      state.inviteCode = payload;
    })
    .addCase(AuthenticationActions.onVerifyStudentSuccess, (state) => mark(state, { verified: true }))
    .addCase(AuthenticationActions.onWelcomeSuccess, (state) => {
      state.welcome = true;
    })
    .addCase(AuthenticationActions.onZelClubRecommendationSuccess, (state) =>
      mark(state, { hasSeenZelClubsRecommendation: true, hasSeenBuddyRecommendations: true }),
    )
    .addCase(AuthenticationActions.onContinueWithMagicLinkRequest, (state, { params }) => {
      state.isUsingMagicLink = params.magicLinkStatus;
    })
    .addCase(AuthenticationActions.onFetchedOnboardingCoursesSuccess, (state, { payload }) => {
      mark(state, { verified: true });
      state.handleCourses = payload ?? [];
    })
    .addCase(UserActions.onUpdateHobbiesSuccess, (state, { payload }) => {
      if (state.instance?.hasSetHobbies) return;
      mark(state, { hasSetHobbies: true });
      state.selectedHobbies = payload ?? [];
    })
    .addCase(UserActions.onSetExpectedExamSuccess, (state) => mark(state, { hasSetExpectedExam: true }))
    .addCase(UserActions.onSetLanguageSuccess, (state, { payload, params }) =>
      mark(state, { language: payload.language ?? params }),
    )
    .addCase(UserActions.onSetNameSuccess, (state, { params }) => {
      // The next steps call the student by the name just given.
      mark(state, { firstName: params.firstName, lastName: params.lastName });
      const { expectedExam, programText, institutionId, programId } = params;
      state.baseInfo = { expectedExam, program: programText, institutionId, zelProgramId: programId };
    })
    .addCase(INSPIRATION.CREATE_SUCCESS, (state) => {
      if (state.selectedHobbies.length > 0) state.selectedHobbies = [];
    })
    .addCase(success<{ content?: { id: number }[] }>(ZELCLUB.GET_RECOMMENDATIONS_SUCCESS), (state, { payload }) => {
      state.recommendedClubs = payload.content?.map(({ id }) => id) ?? [];
    })
    .addCase(success<{ status?: string }>(ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_SUCCESS), (state, { payload }) => {
      if (payload.status !== 'ACTIVATED') return;
      mark(state, { verified: true, hasSetExpectedExam: true });
      state.handleCourses = [];
    }),
);
