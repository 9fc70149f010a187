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

/** The last step: finishing it brings up the app itself. */
export function BuddyRecommendationsScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const [students, setStudents] = useState<StudentSmallDTO[]>([]);

  const finish = () => dispatch(AuthenticationActions.onZelClubRecommendationSuccess());

  const { state, load } = useLoad('buddies', (cb) =>
    UserActions.onGetRelatedStudentsRequest({ page: 0, size: 30 }, (error, page) => {
      cb(error);
      if (error) return;
      if (page?.content?.length) setStudents(page.content);
      else finish();
    }),
  );

  return (
    <View style={styles.screen}>
      <StatusBar style="dark" />
      <BuddyList
        vertical
        studentList={students}
        pictureSize={70}
        subInfo="primaryInstitution.institutionName"
        disableNavigation
        header={
          <BrandText
            color={color.gray}
            fontSize={33}
            style={{ paddingTop: top + 20, paddingBottom: 15, paddingHorizontal: 15 }}
          >
            {t('onboarding.beginBuildingNetwork')}
          </BrandText>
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
});
