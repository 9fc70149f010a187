/*
 * Plays the renewal of a sign-in against a real authentication reducer and a faked fetch. Each
 * case signs Asa in, lets something happen while the request is under way, and then compares the
 * token given back, the token in the store and the number of alerts. Another tab is imitated by
 * writing to localStorage.
 */
import { createRunner } from '#/core/requests/runner';
import { createStore, dispatch, getState, type Reducers, setAppStore } from '#/core/store';
import { showAlert } from '#/platform/window/alert';
import { AuthenticationActions } from './actions';
import { authenticationReducer } from './authenticationSlice';
import { renewSignIn } from './renewSignIn';
import type { SignInPayload } from './types';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

/**
 * The very same object has to go to the login action and to renewSignIn, which tells by identity
 * whether its student is still signed in.
 */
const first: SignInPayload = { provider: 'email', email: 'asa@example.org', token: 'first' };
const second: SignInPayload = { provider: 'email', email: 'bo@example.org', token: 'second' };

/** Asa is signed in; the service answers her renewal once `meanwhile` has happened. */
async function renew(status: number, meanwhile = () => {}, body = '{"authToken":"new","studentId":1}') {
  // The mock is shared by the cases, so calls counted for an earlier one must go first.
  jest.mocked(showAlert).mockClear();
  setAppStore(createStore({ authentication: authenticationReducer } as unknown as Reducers, createRunner([])));
  dispatch(AuthenticationActions.onLoginSuccess({ authToken: 'old', studentId: 1 }, first));
  // `meanwhile` runs after the request has left and before its answer, the moment when a sign-out
  // or another tab can interfere. Status 0 stands for no connection and throws instead of
  // answering.
  globalThis.fetch = jest.fn(async () => {
    meanwhile();
    if (!status) throw new Error('offline');
    return { ok: status < 300, status, text: async () => body };
  }) as never;
  // A failed renewal rejects, which shows up as null in the first place of the outcome.
  const token = await renewSignIn(first).catch(() => null);
  return [token, getState().authentication.instance?.authToken, jest.mocked(showAlert).mock.calls.length];
}

const signInAnother = () => {
  dispatch(AuthenticationActions.onSignupSuccess({ authToken: 'hers', studentId: 2 }, second));
};
const signOut = () => {
  dispatch(AuthenticationActions.onResetRequest());
};

/**
 * The student id must equal Asa's, 1, or renewSignIn would not take the token as hers.
 */
const renewInOtherTab = (studentId = 1) =>
  localStorage.setItem('secure.authentication', JSON.stringify({ instance: { authToken: 'theirs', studentId } }));
// A token left behind would be taken by the next case before it sent anything.
afterEach(() => localStorage.clear());

test.each([
  ['an answer renews the token', 200, undefined, ['new', 'new', 0]],
  ['a lost connection keeps the session', 0, undefined, [null, 'old', 0]],
  ['a refusal signs out, with one alert', 403, undefined, [null, undefined, 1]],
  ['a busy service keeps the session', 429, undefined, [null, 'old', 0]],
  ['a refusal is no matter where another tab was quicker', 403, renewInOtherTab, ['theirs', 'theirs', 0]],
  ['an answer after a sign-out is dropped', 200, signOut, [null, undefined, 0]],
  ['an answer after the sign-in of another student is dropped', 200, signInAnother, [null, 'hers', 0]],
  ['a refusal after the sign-in of another student is no matter of theirs', 403, signInAnother, [null, 'hers', 0]],
])('%s', async (_, status, meanwhile, outcome) => {
  expect(await renew(status, meanwhile)).toEqual(outcome);
});

test('what another tab has renewed is not renewed again', async () => {
  renewInOtherTab();
  expect(await renew(403)).toEqual(['theirs', 'theirs', 0]);
  // The outcome would be the same after a refused request, because the stored token is looked for
  // once more then. Only the unused fetch shows that nothing was sent.
  expect(fetch).not.toHaveBeenCalled();
});

// The status is that of a refusal, but the body is a web page and not the service's JSON, so
// nobody is signed out.
test('the login page of a network keeps the session', async () => {
  expect(await renew(403, undefined, '<html>Accept the terms</html>')).toEqual([null, 'old', 0]);
});
