import { MaterialIcons } from '@expo/vector-icons';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { DismissKeyboardWrapper } from '#/components/containers/DismissKeyboardWrapper';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import type { RequestError } from '#/core/RequestError';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { AuthenticationActions } from '../actions';
import { BrandText } from '../components/BrandText';
import { EmailInput } from '../components/EmailInput';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { QuestionTitle } from '../components/QuestionTitle';
import { type SignInMethod, signInErrorKey } from '../signIn';

const FORMS = {
  LOGIN: {
    title: 'onboarding.login.magicLinkScreenTitle',
    subtitle: 'onboarding.login.magicLinkScreenSubTitle',
    submit: 'onboarding.login.getMagicLink',
    request: AuthenticationActions.onGetLoginEmailLinkRequest,
  },
  SIGNUP: {
    title: 'onboarding.signup.magicLinkScreenTitle',
    subtitle: 'onboarding.signup.magicLinkScreenSubTitle',
    submit: 'onboarding.signup.getMagicLink',
    request: AuthenticationActions.onGetSignupEmailLinkRequest,
  },
} as const;

function errorKey(method: SignInMethod, error: RequestError) {
  if (method === 'LOGIN') return signInErrorKey(error, 'onboarding.login.magicLinkLoginError');
  return error.responseStatus === 409
    ? 'general.error.signUpWithExisitingNonStudentAccount'
    : 'general.error.generalBackendError';
}

export function GetMagicLinkScreen({ route, navigation }: ScreenProps<'GetMagicLink'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [email, setEmail] = useState('');
  const [isMissing, setMissing] = useState(false);
  const [busy, setBusy] = useState(false);
  const [sent, setSent] = useState(false);
  const { method } = route.params;
  const form = FORMS[method];

  const change = (text: string) => {
    setEmail(text);
    if (text.trim()) setMissing(false);
  };

  const submit = () => {
    // Keyboards like to add a blank after an address.
    const address = email.trim();
    setMissing(!address);
    if (!address) return;
    setBusy(true);
    dispatch(
      form.request({ email: address }, (error) => {
        setBusy(false);
        if (error) showAlert(t('general.text.error'), t(errorKey(method, error)));
        else setSent(true);
      }),
    );
  };

  return (
    <OnboardingBackground>
      <DefaultNavigationHeader darkMode bottomBorder={false} leftIsBack onPressLeft={navigation.goBack} />
      {sent ? (
        <View style={styles.sent}>
          <MaterialIcons name="check-circle" size={120} color={color.white} />
          <CustomText size="large" color={color.white} textAlign="center">
            {t('onboarding.login.magicLinkSent', { email: email.trim() })}
          </CustomText>
        </View>
      ) : (
        <>
          <DismissKeyboardWrapper>
            <View style={styles.heading}>
              <BrandText fontSize={33}>{t(form.title)}</BrandText>
              <BrandText size="large">{t(form.subtitle)}</BrandText>
            </View>
          </DismissKeyboardWrapper>
          <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
            <QuestionTitle textKey="onboarding.login.emailTitle" error={isMissing} />
            <EmailInput
              value={email}
              onChange={change}
              placeholder={t('onboarding.login.emailPlaceholder')}
              onSubmitEditing={submit}
            />
          </ScrollView>
          <View style={[styles.button, { marginBottom: bottom + 15 }]}>
            <BasicButton
              size="gigantic"
              buttonColor={color.white}
              textColor={color.grayDark}
              text={t(form.submit)}
              loading={busy}
              onPress={submit}
            />
          </View>
        </>
      )}
    </OnboardingBackground>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 20, paddingVertical: 10, gap: 10 },
  form: { padding: 20, gap: 10 },
  button: { marginHorizontal: 30 },
  sent: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 30 },
});
