import { StyleSheet } from 'react-native';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useWhenInFront } from '#/core/navigation/useWhenInFront';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { ZelClubActions } from '../actions';
import { ClubHorizontalList } from './ClubHorizontalList';
import { ClubVerticalList } from './ClubVerticalList';
import { TabStrip } from './TabStrip';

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

  // Whoever comes back from a club may have joined or followed it.
  useWhenInFront(() => {
    if (state === 'failed') load();
    else dispatch(ZelClubActions.onGetUserClubsRequest({}));
  });

  if (!zelClubRecommendation) return <LoadStatus state={state} onRetry={load} />;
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
          {zelClubOwner.length > 0 && (
            <TabStrip title={t('zelClubTab.ZelClubsView.adminTitle')} isEmpty={false}>
              <ClubHorizontalList list={zelClubOwner} />
            </TabStrip>
          )}
          <TabStrip
            title={t('zelClubTab.ZelClubsView.followTitle')}
            isEmpty={zelClubMemberAndFollowing.length === 0}
            emptyText={t('zelClubTab.ZelClubsView.followEmptyText')}
          >
            <ClubHorizontalList list={zelClubMemberAndFollowing} />
          </TabStrip>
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

const styles = StyleSheet.create({
  empty: { padding: 30 },
});
