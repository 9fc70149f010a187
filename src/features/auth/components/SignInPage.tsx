import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { LoadingDots } from '#/components/status/LoadingDots';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { SignInMethod } from '../signIn';
import { BrandText } from './BrandText';
import { LanguageSelector } from './LanguageSelector';
import { LoginButtons } from './LoginButtons';
import { OnboardingBackground } from './OnboardingBackground';
import { ZeltoraLogo } from './ZeltoraLogo';

interface Props {
  method: SignInMethod;
  /** What stands under the buttons. */
  children?: ReactNode;
}

/** The ways to sign in; nothing else can be touched while a sign-in runs. */
export function SignInPage({ method, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [loading, setLoading] = useState(false);

  if (loading) {
    return (
      <OnboardingBackground>
        <View style={styles.loading}>
          <LoadingDots size={100} color={color.white} />
        </View>
      </OnboardingBackground>
    );
  }
  return (
    <OnboardingBackground>
      <DefaultNavigationHeader
        darkMode
        bottomBorder={false}
        actionButtonsWidth={40}
        leftIsBack
        onPressLeft={navigation.goBack}
        rightItem={<LanguageSelector mini darkMode />}
      />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <ZeltoraLogo size={WINDOW_WIDTH * 0.4} />
        <BrandText fontSize={33}>{t('onboarding.login.title')}</BrandText>
        <View style={styles.ways}>
          <BrandText size="large">
            {t(method === 'LOGIN' ? 'onboarding.loginSubtitle' : 'onboarding.signupSubtitle')}
          </BrandText>
          <LoginButtons method={method} setLoading={setLoading} />
        </View>
        {children}
      </ScrollView>
    </OnboardingBackground>
  );
}

const styles = StyleSheet.create({
  ways: { alignSelf: 'stretch', gap: 20 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', gap: 10, padding: 15, paddingTop: 20 },
});
