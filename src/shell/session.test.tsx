/*
 * Checks which steps stay open when the session changes. Each case signs student 1 in, starts
 * `followSession`, draws a stack of empty screens, opens some steps and then signs out or in
 * again. The order counts: the first sign-in comes before `followSession`, so that student 1 is
 * the one it compares with, and the stack is drawn before the change, since steps are closed only
 * once the navigation is ready.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from 'react';
import { navigationRef, push } from '#/core/navigation/navigationRef';
import { createRunner } from '#/core/requests/runner';
import { createStore, dispatch, type Reducers, setAppStore } from '#/core/store';
import { drawPage } from '#/core/testing/drawPage';
import { AuthenticationActions } from '#/features/auth/actions';
import { authenticationReducer } from '#/features/auth/authenticationSlice';
import { paymentReducer } from '#/features/payments/paymentSlice';
import { userReducer } from '#/features/profile/userSlice';
import { tagUser } from '#/platform/crashReports';
import { followSession } from './session';

jest.mock('#/platform/crashReports', () => ({ tagUser: jest.fn() }));

const Steps = createStackNavigator();
const Nothing = () => null;

/**
 * The token differs per student, but it is `studentId` that `followSession` compares: a second
 * `signIn(1)` is no change to it.
 */
const signIn = (studentId: number) => {
  const payload = { provider: 'email', token: `${studentId}` } as const;
  dispatch(AuthenticationActions.onLoginSuccess({ authToken: 'token', studentId }, payload));
};
const signOut = () => {
  dispatch(AuthenticationActions.onResetRequest());
};

const reducers = {
  authentication: authenticationReducer,
  payment: paymentReducer,
  user: userReducer,
} as unknown as Reducers;

// In the link case the stack is Welcome, Verify, UseMagicLink. The link is found at index 2, so
// the first route and everything from index 2 on stay, and Verify goes.
test.each([
  ['a sign-out leads back to the first screen', ['Verify'], signOut, ['Welcome']],
  [
    'a link leaves none of the last student’s steps',
    ['Verify', 'UseMagicLink'],
    () => signIn(2),
    ['Welcome', 'UseMagicLink'],
  ],
  ['a renewed sign-in leaves the step open', ['Verify'], () => signIn(1), ['Welcome', 'Verify']],
] as const)('%s', async (_, opened, happens, left) => {
  const store = createStore(reducers, createRunner([]));
  setAppStore(store);
  signIn(1);
  followSession(store);
  await drawPage(
    <NavigationContainer ref={navigationRef}>
      <Steps.Navigator>
        {['Welcome', 'Verify', 'UseMagicLink'].map((name) => (
          <Steps.Screen key={name} name={name} component={Nothing} />
        ))}
      </Steps.Navigator>
    </NavigationContainer>,
  );
  for (const name of opened) act(() => push(name, {} as never));
  act(happens);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
  // After a sign-out both sides are `undefined`, so the crash reports must have lost the student
  // as well.
  expect(tagUser).toHaveBeenLastCalledWith(store.getState().authentication.instance?.studentId);
});
