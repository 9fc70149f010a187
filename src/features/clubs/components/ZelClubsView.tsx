import { StyleSheet, View } from 'react-native';
import { Card } from '#/components/cards/Card';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadingDots } from '#/components/status/LoadingDots';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { ZelClubActions } from '../actions';
import { ClubHorizontalList } from './ClubHorizontalList';
import { ClubVerticalList } from './ClubVerticalList';

const NONE: number[] = [];

/** The clubs that the student runs, follows or belongs to, and others that may be of interest. */
export function ZelClubsView() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const {
    zelClubOwner = NONE,
    zelClubMemberAndFollowing = NONE,
    zelClubRecommendation,
  } = useAppSelector(({ zelClub }) => zelClub.tabData);
  const { state, load } = useLoad('clubs', (cb) => {
    // What the clubs' buttons offer depends on it.
    dispatch(UserActions.onGetCurrentUserMembershipsRequest());
    return ZelClubActions.onGetUserClubsRequest({}, cb);
  });

  if (!zelClubRecommendation) {
    return <View style={styles.message}>{state === 'failed' ? <LoadFailed onRetry={load} /> : <LoadingDots />}</View>;
  }
  return (
    <ClubVerticalList
      list={zelClubRecommendation}
      refreshControl={<RefreshControl refreshing={state === 'loading'} onRefresh={load} />}
      header={
        <>
          {state === 'failed' && <LoadFailed onRetry={load} />}
          <CustomText accessibilityRole="header" bold size="huge">
            {t('zelClubTab.ZelClubsView.title')}
          </CustomText>
          {zelClubOwner.length > 0 && <Strip title={t('zelClubTab.ZelClubsView.adminTitle')} clubs={zelClubOwner} />}
          <Strip
            title={t('zelClubTab.ZelClubsView.followTitle')}
            clubs={zelClubMemberAndFollowing}
            emptyText={t('zelClubTab.ZelClubsView.followEmptyText')}
          />
          <CustomText accessibilityRole="header" bold size="huge">
            {t('zelClubTab.ZelClubsView.likeTitle')}
          </CustomText>
          {zelClubRecommendation.length === 0 && (
            <CustomText textAlign="center" style={styles.empty}>
              {t('zelClubTab.ZelClubsView.likeEmptyText')}
            </CustomText>
          )}
        </>
      }
    />
  );
}

function Strip({ title, clubs, emptyText }: { title: string; clubs: number[]; emptyText?: string }) {
  return (
    <Card contentStyle={styles.strip}>
      <CustomText size="large" color={color.monochrome}>
        {title}
      </CustomText>
      {clubs.length > 0 ? (
        <CardBodyContainerFullWidth>
          <ClubHorizontalList list={clubs} />
        </CardBodyContainerFullWidth>
      ) : (
        <CustomText>{emptyText}</CustomText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  strip: { gap: 10 },
  empty: { padding: 30 },
});
