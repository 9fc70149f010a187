/*
 * Requests up to 20 recommended clubs, shows them for following, and ends the onboarding when the
 * button is pressed. The list is read from the authentication state and not from the request's
 * callback, which only reports how the load went.
 */
import { StyleSheet, View } from 'react-native';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color, constant } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { ZelClubActions } from '#/features/clubs/actions';
import { ClubVerticalList } from '#/features/clubs/components/ClubVerticalList';
import { useTranslation } from '#/i18n';
import { AuthenticationActions } from '../actions';
import { BrandText } from '../components/BrandText';
import { OnboardingActionButtonBar, useActionBarHeight } from '../components/OnboardingActionButtonBar';
import { OnboardingBackground } from '../components/OnboardingBackground';
import { StepIndicator } from '../components/StepIndicator';

/** Clubs to follow before the app itself begins. */
export function SelectZelClubsScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const barHeight = useActionBarHeight();
  const clubs = useAppSelector(({ authentication }) => authentication.recommendedClubs);
  // Asked for whenever the screen opens, even if the store has clubs from before.
  const { state, load } = useLoad('clubs', (cb) =>
    ZelClubActions.onGetRecommendedClubsRequest({ page: 0, size: 20 }, cb),
  );
  // The status shows only while there are no clubs and the load isn't done. Clubs already in the
  // store therefore stay visible during a new load or after a failed one, and a finished load
  // without clubs gives an empty list. The button works in all of these cases, since following a
  // club is no condition for going on.
  return (
    <OnboardingBackground>
      <StepIndicator step={4} />
      <BrandText fontSize={33} style={styles.title}>
        {t('onboarding.recommendedZelClubsTitle')}
      </BrandText>
      {clubs.length === 0 && state !== 'done' ? (
        <LoadStatus color={color.white} state={state} onRetry={load} />
      ) : (
        <View style={styles.clubs}>
          <ClubVerticalList list={clubs} onlyFollow footer={<View style={{ height: barHeight + 20 }} />} />
        </View>
      )}
      <OnboardingActionButtonBar onSubmit={() => dispatch(AuthenticationActions.onZelClubRecommendationSuccess())} />
    </OnboardingBackground>
  );
}

/**
 * The list takes the height left under the title, and its footer, 20 more than the bar, keeps the
 * last club clear of the button.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 15, paddingBottom: 10 },
  clubs: { flex: 1, paddingHorizontal: constant.SCREEN_PADDING },
});
