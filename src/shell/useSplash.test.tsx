/*
 * Checks that `useSplash` holds the boot picture while a signed-in student's record is still
 * awaited, and lets it go after a reset. The store is real but has only the two slices that the
 * hook reads, and `hideSplash` is a mock that records its calls.
 */
import { act } from 'react';
import { Provider } from 'react-redux';
import { createRunner } from '#/core/requests/runner';
import { createStore, type Reducers, setAppStore } from '#/core/store';
import { drawPage } from '#/core/testing/drawPage';
import { AuthenticationActions } from '#/features/auth/actions';
import { authenticationReducer } from '#/features/auth/authenticationSlice';
import { userReducer } from '#/features/profile/userSlice';
import { hideSplash } from '#/platform/window/splash';
import { useSplash } from './useSplash';

jest.mock('#/platform/window/splash', () => ({ hideSplash: jest.fn() }));

function Root() {
  useSplash();
  return null;
}

// Without workers no request is ever answered.
test('the boot picture waits for the record of a student half-way, unless they are signed out meanwhile', async () => {
  const reducers = { authentication: authenticationReducer, user: userReducer } as unknown as Reducers;
  const store = createStore(reducers, createRunner([]));
  setAppStore(store);
  const payload = { provider: 'email', token: 'link' } as const;
  // Must come before the first render, as the hook remembers the student id that it finds then.
  store.dispatch(AuthenticationActions.onLoginSuccess({ authToken: 'token', studentId: 1 }, payload));
  await drawPage(
    <Provider store={store}>
      <Root />
    </Provider>,
  );
  expect(hideSplash).not.toHaveBeenCalled();
  act(() => {
    store.dispatch(AuthenticationActions.onResetRequest());
  });
  // Only the reset can have led here, since no request is answered and the hook's time limit is
  // not waited out.
  expect(hideSplash).toHaveBeenCalled();
});
