import { USER } from '#/core/actionTypes';
import { AuthenticationActions } from './actions';
import { authenticationReducer } from './authenticationSlice';
import type { SignInPayload } from './types';

const payload: SignInPayload = { provider: 'email', email: 'asa@example.org', token: 'link' };
const login = (answer: object, state = authenticationReducer(undefined, { type: 'start' })) =>
  authenticationReducer(state, AuthenticationActions.onLoginSuccess(answer, payload));

test('a sign-in keeps what the student signed in with', () => {
  const state = login({ authToken: 'bearer', hasSetHobbies: false });
  expect(state.fbToken).toEqual(payload);
  expect(state.instance).toMatchObject({ authToken: 'bearer', hasSeenBuddyRecommendations: false });
});

test('signing in again keeps the study facts, unless it is another student', () => {
  const facts = { expectedExam: 'VT2028', programText: 'Juridik', institutionId: 3, programId: 4 };
  const state = authenticationReducer(login({ authToken: 'one', studentId: 1 }), {
    type: USER.SET_NAME_SUCCESS,
    payload: {},
    params: { ...facts, firstName: 'Åsa' },
  });
  const baseInfo = { expectedExam: 'VT2028', program: 'Juridik', institutionId: 3, zelProgramId: 4 };
  expect(login({ authToken: 'two', studentId: 1 }, state).baseInfo).toEqual(baseInfo);
  expect(login({ authToken: 'three', studentId: 2 }, state).baseInfo).toBeNull();
});
