import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeadOn } from '#/core/navigation/useLeave';
import { useForm } from '#/core/useForm';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { BrandText } from '../components/BrandText';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { StepArrow } from '../components/StepArrow';
import { getNextOnboardingStep } from '../onboardingSteps';
import { pushNextStep } from '../pushNextStep';
import { useFirstName } from '../useFirstName';
import { useStartOver } from '../useStartOver';
import { ExpectedExamInput } from '../verification/components/ExpectedExamInput';

/** A step of the way into the app. Who is in already can be sent here by a notification, and then goes back. */
export function VerifyExamScreen({ navigation }: ScreenProps<'VerifyExam'>) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const firstName = useFirstName();
  const { control, handleSubmit } = useForm<{ expectedExam: string[] }>({ defaultValues: { expectedExam: [] } });
  const [send, busy] = useSend(UserActions.onSetExpectedExamRequest);
  const isStep = useAppSelector(
    ({ authentication, user }) => getNextOnboardingStep(authentication, user.current) !== null,
  );
  const startOver = useStartOver(busy, isStep);
  const leadOn = useLeadOn();

  const save = handleSubmit(({ expectedExam: [expectedExam] }) => {
    if (!expectedExam) {
      showAlert(t('onboarding.verifyExam.missing'));
      return;
    }
    send({ expectedExam }, { onDone: () => (isStep ? leadOn(pushNextStep) : closeScreen(navigation)) });
  });

  return (
    <OnboardingBackground>
      <ScreenContainer scrollable bottomPadding={!isStep} paddingHorizontal={30} style={styles.screen}>
        <View style={[styles.page, isStep && { paddingTop: top + 10, paddingBottom: bottom + 15 }]}>
          <View style={styles.group}>
            {isStep && <StepArrow onPress={startOver} style={styles.arrow} />}
            <BrandText fontSize={33}>
              {firstName && t('onboarding.verifyExam.hello', { name: firstName })}
              {firstName && <BrandText fontSize={40}>{'! '}</BrandText>}
              {t('onboarding.verifyExam.question')}
              <BrandText fontSize={40}>?</BrandText>
            </BrandText>
            <BrandText size="mega">{t('onboarding.verifyExam.subtitle')}</BrandText>
          </View>
          <View style={styles.group}>
            <BrandText size="large">{t('onboarding.verifyExam.fieldTitle')}</BrandText>
            <LockedWhile isSaving={busy}>
              <ExpectedExamInput
                name="expectedExam"
                control={control}
                placeholder={t('onboarding.verify.examSlideUp.title')}
              />
            </LockedWhile>
          </View>
          <BasicButton
            size="gigantic"
            buttonColor={color.white}
            textColor={color.grayDark}
            text={t('general.actions.save')}
            loading={busy}
            onPress={save}
          />
        </View>
      </ScreenContainer>
    </OnboardingBackground>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.transparent },
  // On a small phone it scrolls.
  page: { flexGrow: 1, justifyContent: 'space-between', gap: 30, paddingVertical: 15 },
  group: { gap: 15 },
  // In the same corner as on the other steps, whose margins are narrower.
  arrow: { marginLeft: -25, marginBottom: -7 },
});
