import { getCurrentRoute } from '#/core/navigation/navigationRef';
import { storedInstance } from '#/core/persistence';
import { apiClient } from '#/core/requests/apiClient';
import { RequestError } from '#/core/requests/RequestError';
import { dispatch, getState } from '#/core/store';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { closeAll } from '#/platform/window/modalKeeper';
import { AuthenticationActions } from './actions';
import type { SignInPayload } from './types';
import { sendSignIn } from './workers';

const REFUSALS = [400, 401, 403, 404, 410];

/** A service that is too busy has refused nothing, and a network's own login page does not speak for the service. */
const isRefusal = (error: unknown) => error instanceof RequestError && REFUSALS.includes(error.ownStatus);

const isSignedInBy = (payload: SignInPayload) => getState().authentication.fbToken === payload;

async function signInAgain(payload: SignInPayload) {
  const { data } = await sendSignIn('signIn', payload);
  if (!isSignedInBy(payload)) throw new RequestError('Somebody else has signed in, or nobody is');
  dispatch(AuthenticationActions.onLoginSuccess(data, payload));
  return data.authToken;
}

/** The newer token that another tab has fetched for the same student, if one has. */
async function takeRenewed(payload: SignInPayload) {
  const stored = await storedInstance();
  const own = getState().authentication.instance;
  const isNewer = stored?.authToken && stored.authToken !== own?.authToken && stored.studentId === own?.studentId;
  if (!isNewer || !isSignedInBy(payload)) return undefined;
  dispatch(AuthenticationActions.onLoginSuccess(stored, payload));
  return stored.authToken;
}

/** Whether the student's account is no more: neither the token is accepted nor what it was given for. */
export async function isAccountGone() {
  const { fbToken } = getState().authentication;
  const isRefused = (error: unknown) => {
    if (isRefusal(error)) return true;
    throw error;
  };
  const passes = () => false;
  // A link may sign in once only, so it says nothing while its token works.
  const isTokenRefused = await apiClient.get('/api/student/current', { asItIs: true }).then(passes, isRefused);
  return fbToken !== null && isTokenRefused && signInAgain(fbToken).then(passes, isRefused);
}

/**
 * Signs in again, unseen, with what the student signed in with, and gives the new token. Whatever comes of it counts
 * only while that student is still signed in. A refusal signs out; a lost connection leaves everything as it is.
 */
export async function renewSignIn(payload: SignInPayload): Promise<string> {
  try {
    return (await takeRenewed(payload)) ?? (await signInAgain(payload));
  } catch (error) {
    // A sign-in that works only once may have been renewed by another tab meanwhile.
    const renewed = isRefusal(error) && (await takeRenewed(payload));
    if (renewed) return renewed;
    // A link that is signing somebody in decides who it will be, and must not be cut off.
    const isOver = isRefusal(error) && isSignedInBy(payload) && getCurrentRoute()?.name !== 'UseMagicLink';
    if (isOver) await closeAll();
    if (isOver && isSignedInBy(payload)) {
      dispatch(AuthenticationActions.onResetRequest());
      showAlert(t('shell.signedOut.title'), t('shell.signedOut.text'));
    }
    throw error;
  }
}
