import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingDots } from '#/components/status/LoadingDots';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { getCurrentRoute } from '#/core/navigation/navigationRef';
import type { ScreenProps } from '#/core/navigation/routes';
import { letGo, useLeave } from '#/core/navigation/useLeave';
import type { RequestError } from '#/core/requests/RequestError';
import { type TextKey, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { AuthenticationActions } from '../actions';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { nextStep, pushNextStep } from '../pushNextStep';
import { isSignedInBy, loadSignedInStudent, signInErrorKey } from '../signIn';

const RETRY_DELAY = 2000;
/** A line that took so long to fail does no better at once. */
const RETRY_LIMIT = 10_000;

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
  useLeave({ isBusy: true });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a link
  useEffect(() => {
    let isLeft = false;
    let retry: ReturnType<typeof setTimeout> | undefined;
    const use = USES[useMethod];

    /** Somebody who is signed in goes on where they were, whether or not this link did it. */
    const goOn = () => {
      if (isLeft) return;
      // An update notice may lie over this screen, and must not be lost.
      if (!navigation.isFocused()) {
        navigation.addListener('focus', goOn);
        return;
      }
      const step = nextStep();
      if (step) letGo(() => navigation.popTo(step, undefined, { merge: true }));
    };

    const giveUp = (message: TextKey) => {
      showAlert(t('general.text.error'), t(message));
      goOn();
    };

    const attempt = ({ request }: Use, fail: (error: RequestError) => void) =>
      dispatch(
        request({ provider: 'email', email, token: inputToken }, (error) => {
          if (isLeft) {
            // Who went back to the first screen is signed in there now, and goes on all the same.
            if (!error && getCurrentRoute()?.name === 'Welcome') loadSignedInStudent(() => pushNextStep());
          } else if (error) fail(error);
          else loadSignedInStudent(goOn);
        }),
      );

    if (!use || !email || !inputToken) {
      giveUp(use?.refusal ?? 'general.error.loginMagicLink');
    } else if (isSignedInBy(inputToken)) {
      loadSignedInStudent(goOn);
    } else {
      const begun = Date.now();
      const fail = (error: RequestError) => giveUp(signInErrorKey(error, use.refusal));
      attempt(use, (error) => {
        if (Date.now() - begun > RETRY_LIMIT) fail(error);
        else retry = setTimeout(() => attempt(use, fail), RETRY_DELAY);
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
