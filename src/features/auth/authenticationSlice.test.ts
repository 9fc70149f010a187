import { USER } from '#/core/requests/actionTypes';
import { createRootReducer, type Reducers } from '#/core/store';
import { AuthenticationActions } from './actions';
import { authenticationReducer } from './authenticationSlice';
import type { SignInPayload } from './types';

const payload: SignInPayload = { provider: 'email', email: 'asa@example.org', token: 'link' };
const reduce = createRootReducer({ authentication: authenticationReducer } as unknown as Reducers);
const login = (answer: object, state = reduce(undefined, { type: 'start' })) =>
  reduce(state, AuthenticationActions.onLoginSuccess(answer, payload));

test('a sign-in keeps what the student signed in with', () => {
  const { fbToken, instance } = login({ authToken: 'bearer', hasSetHobbies: false }).authentication;
  expect(fbToken).toEqual(payload);
  expect(instance).toMatchObject({ authToken: 'bearer', hasSeenBuddyRecommendations: false });
});

test('signing in again keeps the study facts, unless it is another student', () => {
  const facts = { expectedExam: 'VT2028', programText: 'Juridik', institutionId: 3, programId: 4 };
  const state = reduce(login({ authToken: 'one', studentId: 1 }), {
    type: USER.SET_NAME_SUCCESS,
    payload: {},
    params: { ...facts, firstName: 'Åsa' },
  });
  const baseInfo = { expectedExam: 'VT2028', program: 'Juridik', institutionId: 3, zelProgramId: 4 };
  expect(login({ authToken: 'two', studentId: 1 }, state).authentication.baseInfo).toEqual(baseInfo);
  expect(login({ authToken: 'three', studentId: 2 }, state).authentication.baseInfo).toBeNull();
});
