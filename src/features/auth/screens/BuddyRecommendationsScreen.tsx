/*
 * Loads up to 30 related students and shows them in a list that leads nowhere, with a button that
 * ends the onboarding. The answer goes into local state, while the state of the load decides
 * whether a status with a retry is drawn too. The button and an empty answer end the step through
 * the same action, so a student without recommendations needn't press anything.
 */
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { BuddyList } from '#/features/profile/components/BuddyList';
import type { StudentSmallDTO } from '#/features/profile/types';
import { useTranslation } from '#/i18n';
import { AuthenticationActions } from '../actions';
import { BrandText } from '../components/BrandText';
import { OnboardingActionButtonBar } from '../components/OnboardingActionButtonBar';
import { StepArrow } from '../components/StepArrow';
import { useStartOver } from '../useStartOver';

/** The last step: finishing it brings up the app itself. */
export function BuddyRecommendationsScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const startOver = useStartOver();
  const [students, setStudents] = useState<StudentSmallDTO[]>([]);

  // Ends the step without waiting for the list: the button calls it whatever the state of the
  // load, so a failed request doesn't hold the student here.
  const finish = () => dispatch(AuthenticationActions.onZelClubRecommendationSuccess());

  const { state, load } = useLoad('buddies', (cb) =>
    UserActions.onGetRelatedStudentsRequest({ page: 0, size: 30 }, (error, page) => {
      // The loader has to hear of the outcome in either case, or its state would not follow the
      // request. After an error the step stays open, so that a retry is possible.
      cb(error);
      if (error) return;
      // A page with no content at all is treated like an empty one: both finish the step.
      if (page?.content?.length) setStudents(page.content);
      else finish();
    }),
  );

  // The status goes once the load is done, and with an empty answer the list stays bare until the
  // finished step gives way.
  return (
    <View style={styles.screen}>
      <StatusBar style="dark" />
      <BuddyList
        vertical
        studentList={students}
        pictureSize={70}
        subInfo={({ primaryInstitution }) => primaryInstitution?.institutionName}
        disableNavigation
        header={
          <View style={[styles.header, { paddingTop: top + 10 }]}>
            <StepArrow type="transparentLight" onPress={startOver} />
            <BrandText color={color.gray} fontSize={33}>
              {t('onboarding.beginBuildingNetwork')}
            </BrandText>
          </View>
        }
        footer={<View style={{ height: 80 }} />}
      />
      {state !== 'done' && <LoadStatus state={state} onRetry={load} />}
      <OnboardingActionButtonBar
        backgroundColor="rgba(255,255,255,0.7)"
        submitText={`${t('general.text.done')}!`}
        onSubmit={finish}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  header: { gap: 25, paddingBottom: 15, paddingHorizontal: 15 },
});
