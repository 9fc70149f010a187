import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { SelectSlideUp } from '#/components/sheets/SelectSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { EXPECTED_EXAM } from '#/core/constants';
import { useAppDispatch } from '#/core/hooks';
import { tellFailure } from '#/core/tellFailure';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { BrandText } from '../components/BrandText';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { pushNextStep } from '../pushNextStep';
import { useFirstName } from '../useFirstName';

export function VerifyExamScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const firstName = useFirstName();
  const slideUp = useRef<SlideUpHandle>(null);
  const [selected, setSelected] = useState<(string | number)[]>([]);
  const [busy, setBusy] = useState(false);
  const term = EXPECTED_EXAM.find(({ id }) => id === selected[0]);

  const save = () => {
    if (!term) {
      showAlert(t('onboarding.verifyExam.missing'));
      return;
    }
    setBusy(true);
    dispatch(
      UserActions.onSetExpectedExamRequest({ expectedExam: term.id }, (error) => {
        setBusy(false);
        if (error) tellFailure(error);
        else pushNextStep();
      }),
    );
  };

  return (
    <OnboardingBackground>
      <View style={[styles.page, { paddingTop: top + 40, paddingBottom: bottom + 15 }]}>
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
  page: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 30 },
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
