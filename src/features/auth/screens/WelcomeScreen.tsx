import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { getState } from '#/core/store';
import { MetadataActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { LanguageSelector } from '../components/LanguageSelector';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { ZeltoraLogo } from '../components/ZeltoraLogo';
import { nextStep } from '../pushNextStep';

export function WelcomeScreen({ navigation }: ScreenProps<'Welcome'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();

  // Who is signed in has nothing to choose here, and goes on where they were: at a start, and when the system's way
  // back leads here from a later step. A screen that was opened by the link that started the app comes first.
  useFocusEffect(() => {
    const step = nextStep();
    if (step && step !== 'Welcome') navigation.navigate(step);
  });

  useEffect(() => {
    if (!getState().metadata.hobbies?.list?.length) dispatch(MetadataActions.onGetHobbiesRequest());
  }, [dispatch]);

  const buttons = [
    { text: t('onboarding.welcome.login'), onPress: () => navigation.push('Login') },
    { text: t('onboarding.welcome.signup'), onPress: () => navigation.push('Signup') },
  ];
  return (
    <OnboardingBackground>
      <DefaultNavigationHeader
        darkMode
        bottomBorder={false}
        actionButtonsWidth={40}
        rightItem={<LanguageSelector mini darkMode />}
      />
      <View style={[styles.page, { paddingBottom: bottom + 15 }]}>
        <View />
        <ZeltoraLogo size={WINDOW_WIDTH * 0.7} />
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <BasicButton
              key={button.text}
              size="gigantic"
              buttonColor={color.white}
              textColor={color.grayDark}
              {...button}
            />
          ))}
        </View>
      </View>
    </OnboardingBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  buttons: { alignSelf: 'stretch', marginHorizontal: 30, gap: 10 },
});
