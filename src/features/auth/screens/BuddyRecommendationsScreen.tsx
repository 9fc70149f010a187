import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import { UserActions } from '#/features/profile/actions';
import { BuddyList } from '#/features/profile/components/BuddyList';
import { useTranslation } from '#/i18n';
import { AuthenticationActions } from '../actions';
import { BrandText } from '../components/BrandText';
import { OnboardingActionButtonBar } from '../components/OnboardingActionButtonBar';

/** The last step: finishing it brings up the app itself. */
export function BuddyRecommendationsScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [studentIds, setStudentIds] = useState<number[]>([]);
  const [state, setState] = useState<'loading' | 'failed' | 'loaded'>('loading');

  const finish = () => dispatch(AuthenticationActions.onZelClubRecommendationSuccess());

  const load = () => {
    setState('loading');
    dispatch(
      UserActions.onGetRelatedStudentsRequest({ page: 0, size: 30 }, (error, page) => {
        setState(error ? 'failed' : 'loaded');
        if (error) return;
        const ids = page?.content?.map(({ studentId }) => studentId) ?? [];
        if (ids.length > 0) setStudentIds(ids);
        else finish();
      }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a visit
  useEffect(load, []);

  return (
    <View style={styles.screen}>
      <StatusBar style="dark" />
      <BuddyList
        vertical
        studentIdList={studentIds}
        pictureSize={70}
        subInfo="primaryInstitution.institutionName"
        disableNavigation
        header={
          <BrandText color={color.gray} fontSize={33}>
            {t('onboarding.beginBuildingNetwork')}
          </BrandText>
        }
        footer={<View style={{ height: 80 }} />}
      />
      {state !== 'loaded' && (
        <View style={styles.waiting}>
          {state === 'loading' ? (
            <ActivityIndicator size="large" />
          ) : (
            <>
              <CustomText textAlign="center">{t('general.error.generalBackendError')}</CustomText>
              <BasicButton text={t('general.actions.tryAgain')} onPress={load} />
            </>
          )}
        </View>
      )}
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
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, padding: 30 },
});
