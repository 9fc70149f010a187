import { StyleSheet, View } from 'react-native';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useWhenInFront } from '#/core/navigation/useWhenInFront';
import { useLoad } from '#/core/useLoad';
import { TabStrip } from '#/features/clubs/components/TabStrip';
import { useTranslation } from '#/i18n';
import { ZelEventActions } from '../actions';
import { EventHorizontalList } from './EventHorizontalList';
import { EventVerticalList } from './EventVerticalList';

const NONE: number[] = [];

/** The events that the student promotes, goes to or is interested in, and others that may be of interest. */
export function ZelEventsView() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const {
    zelEventPromoting = NONE,
    zelEventAttending = NONE,
    zelEventFollowing = NONE,
    zelEventsRecommendation,
  } = useAppSelector(({ zelClub }) => zelClub.tabData);
  const { state, load } = useLoad('events', (cb) => ZelEventActions.onGetUserEventsRequest({}, cb));

  // Whoever comes back from an event may have bought a ticket, or shown interest.
  useWhenInFront(() => {
    if (state === 'failed') load();
    else dispatch(ZelEventActions.onGetUserEventsRequest({}));
  });

  if (!zelEventsRecommendation) return <LoadStatus state={state} onRetry={load} />;
  return (
    <EventVerticalList
      list={zelEventsRecommendation}
      refreshControl={<RefreshControl refreshing={state === 'loading'} onRefresh={load} />}
      header={
        <>
          {state === 'failed' && <LoadFailed onRetry={load} />}
          <CustomText accessibilityRole="header" bold size="huge" style={styles.heading}>
            {t('zelClubTab.ZelEventsView.title')}
          </CustomText>
          {zelEventPromoting.length > 0 && (
            <TabStrip title={t('zelClubTab.ZelEventsView.adminTitle')} isEmpty={false}>
              <EventHorizontalList list={zelEventPromoting} />
            </TabStrip>
          )}
          <TabStrip
            title={t('zelClubTab.ZelEventsView.attendingTitle')}
            isEmpty={zelEventAttending.length === 0}
            emptyText={t('zelClubTab.ZelEventsView.attendingEmptyText')}
          >
            <EventHorizontalList list={zelEventAttending} showGuestListButton={false} />
          </TabStrip>
          <TabStrip
            title={t('zelClubTab.ZelEventsView.interestTitle')}
            isEmpty={zelEventFollowing.length === 0}
            emptyText={t('zelClubTab.ZelEventsView.interestEmptyText')}
          >
            <EventHorizontalList list={zelEventFollowing} />
          </TabStrip>
          <CustomText accessibilityRole="header" bold size="huge" style={styles.heading}>
            {t('zelClubTab.ZelEventsView.likeTitle')}
          </CustomText>
          {zelEventsRecommendation.length === 0 && (
            <CustomText textAlign="center" style={styles.empty}>
              {t('zelClubTab.ZelEventsView.likeEmptyText')}
            </CustomText>
          )}
        </>
      }
      footer={<View style={styles.end} />}
    />
  );
}

const styles = StyleSheet.create({
  heading: { marginVertical: 10 },
  empty: { padding: 30 },
  end: { height: 10 },
});
