import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { SelectSlideUp } from '#/components/sheets/SelectSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { EXPECTED_EXAM } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { BrandText } from '../components/BrandText';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { getNextOnboardingStep } from '../onboardingSteps';
import { pushNextStep } from '../pushNextStep';
import { useFirstName } from '../useFirstName';

/** A step of the way into the app. Who is in already can be sent here by a notification, and then goes back. */
export function VerifyExamScreen({ navigation }: ScreenProps<'VerifyExam'>) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const firstName = useFirstName();
  const slideUp = useRef<SlideUpHandle>(null);
  const [selected, setSelected] = useState<(string | number)[]>([]);
  const [send, busy] = useSend(UserActions.onSetExpectedExamRequest);
  const isStep = useAppSelector(
    ({ authentication, user }) => getNextOnboardingStep(authentication, user.current) !== null,
  );
  const term = EXPECTED_EXAM.find(({ id }) => id === selected[0]);

  const save = () => {
    if (!term) {
      showAlert(t('onboarding.verifyExam.missing'));
      return;
    }
    send({ expectedExam: term.id }, { onDone: isStep ? pushNextStep : navigation.goBack });
  };

  return (
    <OnboardingBackground>
      <ScreenContainer scrollable bottomPadding={!isStep} paddingHorizontal={30} style={styles.screen}>
        <View style={[styles.page, isStep && { paddingTop: top + 40, paddingBottom: bottom + 15 }]}>
          <View style={styles.group}>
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
            <Pressable accessibilityRole="button" onPress={() => slideUp.current?.show()} style={styles.field}>
              <MaterialIcons name="timer" size={30} color={color.white} />
              <CustomText size="large" numberOfLines={1} style={styles.term}>
                {term?.label ?? t('onboarding.verify.examSlideUp.title')}
              </CustomText>
              <MaterialIcons name="expand-more" size={30} color={color.grayDark} />
            </Pressable>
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
      <SelectSlideUp
        slideUpRef={slideUp}
        title={t('onboarding.verify.examSlideUp.title')}
        subTitle=""
        data={EXPECTED_EXAM}
        selected={selected}
        onSelect={setSelected}
      />
    </OnboardingBackground>
  );
}

const HEIGHT = constant.BUTTON_HEIGHTS.huge;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.transparent },
  // On a small phone it scrolls.
  page: { flexGrow: 1, justifyContent: 'space-between', gap: 30, paddingVertical: 15 },
  group: { gap: 15 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    paddingHorizontal: 10,
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  term: { flex: 1 },
});
