import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { ZelClubActions } from '#/features/clubs/actions';
import { ClubVerticalList } from '#/features/clubs/components/ClubVerticalList';
import { useTranslation } from '#/i18n';
import { AuthenticationActions } from '../actions';
import { BrandText } from '../components/BrandText';
import { OnboardingActionButtonBar, useActionBarHeight } from '../components/OnboardingActionButtonBar';
import { StepIndicator } from '../components/StepIndicator';

/** Clubs to follow before the app itself begins. */
export function SelectZelClubsScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const barHeight = useActionBarHeight();
  const clubs = useAppSelector(({ authentication }) => authentication.recommendedClubs);
  const { state, load } = useLoad('clubs', (cb) =>
    ZelClubActions.onGetRecommendedClubsRequest({ page: 0, size: 20 }, cb),
  );
  return (
    <ZeltoraGradientWrapper style={{ flex: 1 }}>
      <StatusBar style="light" />
      <StepIndicator step={4} />
      <BrandText fontSize={33}>{t('onboarding.recommendedZelClubsTitle')}</BrandText>
      {clubs.length === 0 && state !== 'done' ? (
        <LoadStatus color={color.white} failed={state === 'failed'} onRetry={load} />
      ) : (
        <ClubVerticalList list={clubs} onlyFollow footer={<View style={{ height: barHeight + 20 }} />} />
      )}
      <OnboardingActionButtonBar onSubmit={() => dispatch(AuthenticationActions.onZelClubRecommendationSuccess())} />
    </ZeltoraGradientWrapper>
  );
}
