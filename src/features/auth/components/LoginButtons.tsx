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
import { showAlert } from '#/platform/alert';
import { availableProviders, signInWith } from '#/platform/socialSignIn';
import { AuthenticationActions } from '../actions';
import { pushNextStep } from '../pushNextStep';
import { loadSignedInStudent, type SignInMethod, signInErrorKey } from '../signIn';

type Provider = ReturnType<typeof availableProviders>[number];

const PROVIDERS: Record<Provider, { label: TextKey; refusal: TextKey; face: string; ink: string; icon: ReactNode }> = {
  facebook: {
    label: 'onboarding.login.loginButtons.continueWithFacebook',
    refusal: 'onboarding.login.facebookLoginError',
    face: color.navyBlueLight,
    ink: color.white,
    icon: <FontAwesome name="facebook" size={24} color={color.white} />,
  },
  google: {
    label: 'onboarding.login.loginButtons.loginWithGoogle',
    refusal: 'onboarding.login.googleLoginError',
    face: color.white,
    ink: color.black,
    icon: <CustomIcon name="googleLogo" size={18} />,
  },
  apple: {
    label: 'onboarding.login.loginButtons.continueWithApple',
    refusal: 'onboarding.login.appleLoginError',
    face: color.white,
    ink: color.black,
    icon: <FontAwesome name="apple" size={24} color={color.black} />,
  },
};

interface Props {
  method: SignInMethod;
  /** The screen shows its spinner in place of the buttons, so that no second sign-in starts. */
  setLoading: (loading: boolean) => void;
}

export function LoginButtons({ method, setLoading }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  const signIn = async (provider: Provider) => {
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
        const refusal = method === 'LOGIN' ? PROVIDERS[provider].refusal : 'general.error.generalBackendError';
        showAlert(t('general.text.error'), t(signInErrorKey(error, refusal)));
      }),
    );
  };

  const providers = availableProviders();
  const social = (provider: Provider) => {
    const { label, face, ink, icon } = PROVIDERS[provider];
    return (
      <LoginButton key={provider} text={t(label)} face={face} ink={ink} icon={icon} onPress={() => signIn(provider)} />
    );
  };
  return (
    <View style={styles.column}>
      {providers.filter((provider) => provider !== 'apple').map(social)}
      <LoginButton
        text={t('onboarding.login.loginButtons.continueWithMagicLink')}
        face={color.white}
        ink={color.black}
        icon={<MaterialIcons name="mail" size={19} color={color.azureBlue} />}
        onPress={() => push('GetMagicLink', { method })}
      />
      {providers.includes('apple') && social('apple')}
    </View>
  );
}

interface ButtonProps {
  text: string;
  face: string;
  ink: string;
  icon: ReactNode;
  onPress: () => void;
}

function LoginButton({ text, face, ink, icon, onPress }: ButtonProps) {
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
      <CustomText color={ink} fontSize={18} numberOfLines={1} style={styles.label}>
        {text}
      </CustomText>
    </Pressable>
  );
}

const HEIGHT = constant.BUTTON_HEIGHTS.gigantic / 1.2;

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
  label: { marginLeft: 8, fontWeight: '500' },
});
