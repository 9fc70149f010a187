/*
 * Hands the shared magic-link page its texts, its request and a way back to the welcome screen.
 */
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { AuthenticationActions } from '../actions';
import { MagicLinkPage } from '../components/MagicLinkPage';

/** For a student whose link has led nowhere: asks for a new one. */
export function LoginMagicLinkScreen({ navigation }: ScreenProps<'LoginMagicLink'>) {
  const dispatch = useAppDispatch();
  // The link's status is reset before the student leaves, so Welcome doesn't open with the old one
  // still in the store.
  const leave = () => {
    dispatch(AuthenticationActions.onContinueWithMagicLinkRequest({ magicLinkStatus: false }));
    navigation.navigate('Welcome');
  };
  // The message doesn't depend on the error: each failure gets the general one.
  return (
    <MagicLinkPage
      title="onboarding.login.magicLinkScreenTitle"
      subtitle="onboarding.login.magicLinkScreenSubTitle"
      submit="onboarding.login.getMagicLink"
      request={AuthenticationActions.onGetSignupEmailLinkRequest}
      errorKey={() => 'general.error.generalBackendError'}
      onBack={leave}
    />
  );
}
