import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingDots } from '#/components/status/LoadingDots';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import type { RequestError } from '#/core/RequestError';
import { getState } from '#/core/store';
import { type TextKey, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { AuthenticationActions } from '../actions';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { getNextOnboardingStep } from '../onboardingSteps';
import { loadSignedInStudent, signInErrorKey } from '../signIn';

const RETRY_DELAY = 2000;

interface Use {
  request: typeof AuthenticationActions.onLoginRequest;
  refusal: TextKey;
}

const USES: Record<string, Use | undefined> = {
  signup: { request: AuthenticationActions.onSignupRequest, refusal: 'general.error.signupMagicLink' },
  login: { request: AuthenticationActions.onLoginRequest, refusal: 'general.error.loginMagicLink' },
};

/** Where the link of an e-mail leads: signs the student in with the link's token, without another word. */
export function UseMagicLinkScreen({ route, navigation }: ScreenProps<'UseMagicLink'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { useMethod, email, inputToken } = route.params;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a link
  useEffect(() => {
    let isLeft = false;
    let retry: ReturnType<typeof setTimeout> | undefined;
    const use = USES[useMethod];

    const giveUp = (message: TextKey) => {
      showAlert(t('general.text.error'), t(message));
      const { authentication, user } = getState();
      // Somebody signed in goes on where they were, and is not asked to log in.
      navigation.popTo(getNextOnboardingStep(authentication, user.current) ?? 'Welcome', undefined, { merge: true });
    };

    const finish = () => {
      if (isLeft) return;
      const { authentication, user } = getState();
      const step = getNextOnboardingStep(authentication, user.current);
      // Taking this screen's place: on the way back there would be nothing to see on it.
      if (step) navigation.replace(step);
    };

    const attempt = ({ request }: Use, fail: (error: RequestError) => void) =>
      dispatch(
        request({ provider: 'email', email, token: inputToken }, (error) => {
          if (isLeft) return;
          if (error) fail(error);
          else loadSignedInStudent(finish);
        }),
      );

    if (!use || !email || !inputToken) {
      giveUp(use?.refusal ?? 'general.error.loginMagicLink');
    } else {
      attempt(use, () => {
        retry = setTimeout(() => attempt(use, (error) => giveUp(signInErrorKey(error, use.refusal))), RETRY_DELAY);
      });
    }
    return () => {
      isLeft = true;
      clearTimeout(retry);
    };
  }, [useMethod, email, inputToken]);

  return (
    <OnboardingBackground>
      <View style={styles.centre}>
        <LoadingDots size={100} color={color.white} />
      </View>
    </OnboardingBackground>
  );
}

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
