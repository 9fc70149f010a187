/*
 * Chooses texts, request and error messages by the route's `method` and hands them to the shared
 * magic-link page. Logging in and signing up differ here only in that table.
 */
import type { ScreenProps } from '#/core/navigation/routes';
import type { RequestError } from '#/core/requests/RequestError';
import { AuthenticationActions } from '../actions';
import { MagicLinkPage } from '../components/MagicLinkPage';
import { signInErrorKey } from '../signIn';

/**
 * The keys must match the values that `method` can have, since the screen looks its form up
 * without a fallback.
 */
const FORMS = {
  LOGIN: {
    title: 'onboarding.login.magicLinkScreenTitle',
    subtitle: 'onboarding.login.magicLinkScreenSubTitle',
    submit: 'onboarding.login.getMagicLink',
    request: AuthenticationActions.onGetLoginEmailLinkRequest,
    errorKey: (error: RequestError) => signInErrorKey(error, 'onboarding.login.magicLinkLoginError'),
  },
  SIGNUP: {
    title: 'onboarding.signup.magicLinkScreenTitle',
    subtitle: 'onboarding.signup.magicLinkScreenSubTitle',
    submit: 'onboarding.signup.getMagicLink',
    request: AuthenticationActions.onGetSignupEmailLinkRequest,
    // A 409 gets a message of its own about an existing account; whatever else goes wrong gets the
    // general one.
    errorKey: ({ responseStatus }: RequestError) =>
      responseStatus === 409
        ? 'general.error.signUpWithExisitingNonStudentAccount'
        : 'general.error.generalBackendError',
  },
} as const;

export function GetMagicLinkScreen({ route, navigation }: ScreenProps<'GetMagicLink'>) {
  return <MagicLinkPage {...FORMS[route.params.method]} onBack={navigation.goBack} />;
}
