import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CentredPage } from '#/components/containers/CentredPage';
import { DismissKeyboardWrapper } from '#/components/containers/DismissKeyboardWrapper';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useLeadOn, useLeave } from '#/core/navigation/useLeave';
import type { RequestError } from '#/core/requests/RequestError';
import { useSend } from '#/core/useSend';
import { type TextKey, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import type { AuthenticationActions } from '../actions';
import { BrandText } from './BrandText';
import { EmailInput } from './EmailInput';
import { OnboardingBackground } from './OnboardingBackground';
import { QuestionTitle } from './QuestionTitle';

interface Props {
  title: TextKey;
  subtitle: TextKey;
  submit: TextKey;
  request: typeof AuthenticationActions.onGetLoginEmailLinkRequest;
  /** What went wrong, for a request that the service has refused or never got. */
  errorKey: (error: RequestError) => TextKey;
  onBack: () => void;
}

/** Asks the service to mail a link that signs the student in. */
export function MagicLinkPage({ title, subtitle, submit: submitKey, request, errorKey, onBack }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [email, setEmail] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [send, busy] = useSend(request);
  const leave = useLeave({ isBusy: busy });
  const leadOn = useLeadOn();
  const [sentTo, setSentTo] = useState('');

  const change = (text: string) => {
    setEmail(text);
    if (text.trim()) setWrong(false);
  };

  const submit = () => {
    // Keyboards like to add a blank after an address.
    const address = email.trim();
    const isAddress = /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(address);
    setWrong(!isAddress);
    if (!isAddress) return;
    send(
      { email: address },
      {
        onDone: () => leadOn(() => setSentTo(address)),
        onFailed: (error) => {
          if (!error.asksForUpdate) showAlert(t('general.text.error'), t(errorKey(error)));
        },
      },
    );
  };

  return (
    <OnboardingBackground>
      <DefaultNavigationHeader darkMode bottomBorder={false} leftIsBack onPressLeft={() => leave(onBack)} />
      {sentTo ? (
        <CentredPage>
          <MaterialIcons name="check-circle" size={120} color={color.white} />
          <CustomText size="large" color={color.white} textAlign="center">
            {t('onboarding.login.magicLinkSent', { email: sentTo })}
          </CustomText>
        </CentredPage>
      ) : (
        <>
          <DismissKeyboardWrapper>
            <View style={styles.heading}>
              <BrandText fontSize={33}>{t(title)}</BrandText>
              <BrandText size="large">{t(subtitle)}</BrandText>
            </View>
          </DismissKeyboardWrapper>
          <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
            <QuestionTitle textKey="onboarding.login.emailTitle" error={isWrong} fontSize={20} />
            <LockedWhile isSaving={busy}>
              <EmailInput
                value={email}
                onChange={change}
                placeholder={t('onboarding.login.emailPlaceholder')}
                onSubmitEditing={submit}
              />
            </LockedWhile>
          </ScrollView>
          <View style={[styles.button, { marginBottom: bottom + 15 }]}>
            <BasicButton
              size="gigantic"
              buttonColor={color.white}
              textColor={color.grayDark}
              text={t(submitKey)}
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
  button: { marginHorizontal: 15 },
});
