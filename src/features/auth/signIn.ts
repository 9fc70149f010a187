import type { RequestError } from '#/core/requests/RequestError';
import { dispatch, getState } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import type { TextKey } from '#/i18n';

export type SignInMethod = 'LOGIN' | 'SIGNUP';

/** Without an answer from the service nothing is known about the account, so nothing is said about it either. */
export function signInErrorKey({ isFinal }: RequestError, refusal: TextKey): TextKey {
  return isFinal ? refusal : 'general.error.generalBackendError';
}

/** A mailed link works once, but people press it again to get back into the app. */
export function isSignedInBy(linkToken?: string) {
  const { instance, fbToken } = getState().authentication;
  return Boolean(instance?.authToken) && fbToken?.token === linkToken;
}

/**
 * Fetches the record of the student who has just signed in, which may know of steps already taken. The sign-in itself
 * stands, so `done` is called whatever comes of it.
 */
export function loadSignedInStudent(done: () => void) {
  dispatch(UserActions.onGetCurrentUserRequest({}, done));
}
