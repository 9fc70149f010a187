import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSteps } from '#/core/useSteps';
import { useTranslation } from '#/i18n';
import { ConsentRow } from '../../components/ConsentRow';
import { EditCoursesList } from '../../components/EditCoursesList';
import type { AntagningInstitution } from '../../types';
import { ownMarks, updateCourses } from '../updateCourses';
import type { TriggeringFeature } from '../verificationBenefits';
import { ConsentGate } from './ConsentGate';
import { useSheetPages } from './SheetPages';
import { useConsent } from './useConsent';
import { VerifiedConfirmationPage } from './VerifiedConfirmationPage';

interface Props {
  institutions: AntagningInstitution[];
  triggeringFeature?: TriggeringFeature;
}

/** The student marks favourites, hides what should not show on the profile, and sends the courses. */
export function CourseSelectionPage({ institutions, triggeringFeature }: Props) {
  const { t } = useTranslation();
  const { open } = useSheetPages();
  const { bottom } = useSafeAreaInsets();
  const courses = institutions.flatMap((institution) => institution.courses);
  const [marks, setMarks] = useState(ownMarks);
  const consent = useConsent(true);

  const [moveOn, busy] = useSteps(() =>
    updateCourses({ antagningInstitutions: institutions }, marks).then(
      (student) =>
        open({
          name: 'VerifiedConfirmation',
          content: (
            <VerifiedConfirmationPage studentStatus={student?.studentStatus} triggeringFeature={triggeringFeature} />
          ),
          backgroundColor: color.blueGreenLight,
        }),
      tellFailure,
    ),
  );

  return (
    <View style={styles.page}>
      <LockedWhile isSaving={busy} style={styles.list}>
        <EditCoursesList
          data={courses}
          marks={marks}
          setMarks={setMarks}
          itemHiddenColor="rgba(255,255,255,0.5)"
          header={
            <View style={styles.header}>
              <CustomText bold fontSize={26} textAlign="center">
                {t('onboarding.handleCourses.screenTitle')}
              </CustomText>
              <CustomText textAlign="center">{t('onboarding.handleCourses.screenSubTitle')}</CustomText>
            </View>
          }
        />
      </LockedWhile>
      <View style={[styles.bar, { paddingBottom: bottom + 15 }]}>
        <ConsentRow {...consent.box} onLight label={t('onboarding.handleCourses.loadMyCoursesAndUpdateProfile')}>
          <CustomText>{t('onboarding.handleCourses.loadMyCoursesAndUpdateProfile')}</CustomText>
        </ConsentRow>
        <ConsentGate consent={consent}>
          <CustomButton
            type="blue"
            size="mega"
            text={t('general.actions.moveOn')}
            loading={busy}
            disabled={!consent.given}
            onPress={moveOn}
          />
        </ConsentGate>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1, paddingHorizontal: 15 },
  header: { gap: 10, marginBottom: 20 },
  bar: { paddingTop: 5, paddingHorizontal: 30, backgroundColor: 'rgba(255,255,255,0.9)' },
});
