import FontAwesome from '@expo/vector-icons/FontAwesome';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { push } from '#/core/navigation/navigationRef';
import { type TextKey, useTranslation } from '#/i18n';
import { appPlatform } from '#/platform/device';
import { AppleButton } from '#/platform/signIn/AppleButton';
import { availableProviders, signInWith } from '#/platform/signIn/socialSignIn';
import type { SocialProvider } from '#/platform/signIn/socialSignIn.types';
import { showAlert } from '#/platform/window/alert';
import { AuthenticationActions } from '../actions';
import { pushNextStep } from '../pushNextStep';
import { loadSignedInStudent, type SignInMethod, signInErrorKey } from '../signIn';

const onIos = appPlatform === 'ios';

const REFUSALS: Record<SocialProvider, TextKey> = {
  facebook: 'onboarding.login.facebookLoginError',
  google: 'onboarding.login.googleLoginError',
  apple: 'onboarding.login.appleLoginError',
};

interface Props {
  method: SignInMethod;
  /** The screen shows its spinner in place of the buttons, so that no second sign-in starts. */
  setLoading: (loading: boolean) => void;
}

export function LoginButtons({ method, setLoading }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  const signIn = async (provider: SocialProvider) => {
    const payload = await signInWith(provider);
    if (!payload) return;
    setLoading(true);
    const request = method === 'LOGIN' ? AuthenticationActions.onLoginRequest : AuthenticationActions.onSignupRequest;
    dispatch(
      request(payload, (error) => {
        if (!error) {
          loadSignedInStudent(() => {
            setLoading(false);
            pushNextStep();
          });
          return;
        }
        setLoading(false);
        const refusal = method === 'LOGIN' ? REFUSALS[provider] : 'general.error.generalBackendError';
        showAlert(t('general.text.error'), t(signInErrorKey(error, refusal)));
      }),
    );
  };

  const providers = availableProviders();
  return (
    <View style={styles.column}>
      {providers.includes('facebook') && (
        <LoginButton
          text={t('onboarding.login.loginButtons.continueWithFacebook')}
          face={color.navyBlueLight}
          ink={color.white}
          icon={<FontAwesome name="facebook" size={24} color={color.white} />}
          onPress={() => signIn('facebook')}
        />
      )}
      {providers.includes('google') && (
        <LoginButton
          text={t('onboarding.login.loginButtons.loginWithGoogle')}
          icon={
            // The mark fills only the upper left corner of its icon.
            <View style={styles.mark}>
              <CustomIcon name="googleLogo" size={73} style={{ flexShrink: 0 }} />
            </View>
          }
          onPress={() => signIn('google')}
        />
      )}
      <LoginButton
        text={t('onboarding.login.loginButtons.continueWithMagicLink')}
        icon={<MaterialIcons name="mail" size={19} color={color.azureBlue} />}
        onPress={() => push('GetMagicLink', { method })}
      />
      {providers.includes('apple') && <AppleButton height={HEIGHT} onPress={() => signIn('apple')} />}
    </View>
  );
}

interface ButtonProps {
  text: string;
  face?: string;
  ink?: string;
  icon: ReactNode;
  onPress: () => void;
}

function LoginButton({ text, face = color.white, ink = color.black, icon, onPress }: ButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: face, opacity: pressed ? constant.ACTIVE_OPACITY : 1 },
      ]}
    >
      {icon}
      <CustomText color={ink} fontSize={onIos ? 22 : 14} numberOfLines={1} style={styles.label}>
        {text}
      </CustomText>
    </Pressable>
  );
}

const HEIGHT = constant.BUTTON_HEIGHTS.gigantic / (onIos ? 1 : 1.2);

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: 5 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    paddingHorizontal: 15,
  },
  mark: { width: 18, height: 18, overflow: 'hidden' },
  label: { marginLeft: 8, fontWeight: '500' },
});
