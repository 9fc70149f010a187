/*
 * Lets the student mark the courses from the admissions portal and, after consent, sends them to
 * the service. The courses come from the authentication state and the marks from the user state,
 * where changes are kept through keepMarks, so the screen holds neither itself. Sending runs in a
 * fixed order: update the courses, empty the list in the store, then go to the next step, which is
 * judged by that store. A failure is told to the student and leaves courses and marks as they
 * were.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { OfficesScene } from '#/components/icons/illustrations/OfficesScene';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useLeadOn, useLeave } from '#/core/navigation/useLeave';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSteps } from '#/core/useSteps';
import { useTranslation } from '#/i18n';
import { AuthenticationActions } from '../actions';
import { BrandText } from '../components/BrandText';
import { ConsentRow } from '../components/ConsentRow';
import { EditCoursesList } from '../components/EditCoursesList';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { StepIndicator } from '../components/StepIndicator';
import { pushNextStep } from '../pushNextStep';
import { ConsentGate } from '../verification/components/ConsentGate';
import { useConsent } from '../verification/components/useConsent';
import { keepMarks, updateCourses } from '../verification/updateCourses';

/** The student goes through the courses that the admissions portal knows, before any of them reaches the profile. */
export function HandleCoursesScreen({ navigation }: ScreenProps<'HandleCourses'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { handleCourses, baseInfo } = useAppSelector((state) => state.authentication);
  // The institutions are flattened into one list for display, and one without courses adds
  // nothing: two institutions with three courses and none give three rows. The request still takes
  // handleCourses, with the courses grouped.
  const courses = handleCourses.flatMap((institution) => institution.courses ?? []);
  const marks = useAppSelector((state) => state.user.courseMarks);
  const consent = useConsent(true);
  const leadOn = useLeadOn();

  const [submit, busy] = useSteps(async () => {
    // Back here after they were sent: an empty list must not follow them.
    if (handleCourses.length === 0) return pushNextStep();
    // The courses of the store go last, so they win over any that baseInfo carries; a baseInfo of
    // null spreads to nothing. As tellFailure is the second argument of `then`, it hears of a
    // failed update only, not of an error thrown in the steps after it.
    await updateCourses({ ...baseInfo, antagningInstitutions: handleCourses }).then(() => {
      // They are on the profile now; left here they would be asked about, and sent, once more.
      dispatch(AuthenticationActions.onFetchedOnboardingCoursesSuccess([]));
      // pushNextStep reads the store when it runs, so the list has to be emptied first. Otherwise
      // a student without hobbies or courses on the record would be sent to this same step again.
      leadOn(pushNextStep);
    }, tellFailure);
  });

  // An app that was closed at this step opens without the one before.
  const goBack = () => navigation.popTo('Verify2');
  // The key and the arrow of the step indicator share one way back, so they can't lead to
  // different screens.
  useBackKey(goBack);
  // The flag that is passed on here also locks the list and shows the button as loading, so all of
  // them follow the same request.
  useLeave({ isBusy: busy });

  // Never less than 15: an inset of 0 gives 15, one of 34 gives 39. The bar's padding and the
  // list's footer both use it and must change together, or the last courses could end up behind
  // the bar.
  const barMargin = Math.max(15, 5 + bottom);
  // The bar lies outside the locked part and over the list, and the footer makes up for the height
  // it covers. The button stays disabled until consent is given.
  return (
    <OnboardingBackground>
      <View style={styles.scene}>
        <OfficesScene width={WINDOW_WIDTH} />
      </View>
      <View style={styles.page}>
        <StepIndicator step={3} onBack={goBack} />
        <LockedWhile isSaving={busy} style={styles.list}>
          <EditCoursesList
            data={courses}
            marks={marks}
            // Whoever steps back, or closes the app, finds them again.
            setMarks={keepMarks}
            itemHiddenColor="rgba(255,255,255,0.5)"
            header={
              <View style={styles.heading}>
                <BrandText fontSize={30}>{t('onboarding.handleCourses.screenTitle')}</BrandText>
                <CustomText color={color.white} textAlign="center">
                  {t('onboarding.handleCourses.screenSubTitle')}
                </CustomText>
              </View>
            }
            footer={<View style={{ height: constant.BUTTON_HEIGHTS.gigantic + 55 + barMargin + 30 }} />}
          />
        </LockedWhile>
      </View>
      <View style={styles.bar}>
        <View style={[styles.veil, { paddingBottom: barMargin }]}>
          <ConsentRow {...consent.box} label={t('onboarding.handleCourses.loadMyCourses')}>
            <CustomText color={color.white}>{t('onboarding.handleCourses.loadMyCourses')}</CustomText>
          </ConsentRow>
          <ConsentGate consent={consent}>
            <BasicButton
              size="gigantic"
              buttonColor={color.azureBlue}
              textColor={color.white}
              text={t('general.actions.moveOn')}
              loading={busy}
              disabled={!consent.given}
              onPress={submit}
            />
          </ConsentGate>
        </View>
      </View>
    </OnboardingBackground>
  );
}

/**
 * The scene is out of the layout and drawn first, so the page lies over it; the bar is drawn last
 * and lies over both.
 */
const styles = StyleSheet.create({
  scene: { position: 'absolute', top: 0, left: 0 },
  page: { flex: 1, paddingHorizontal: 15 },
  list: { flex: 1 },
  heading: { gap: 5, paddingVertical: 15 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'rgba(7,152,237,0.9)' },
  veil: { backgroundColor: 'rgba(255,255,255,0.4)', paddingTop: 5, paddingHorizontal: 30 },
});
