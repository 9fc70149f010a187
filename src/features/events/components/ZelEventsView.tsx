import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '#/components/cards/Card';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelEventActions } from '../actions';
import { EventHorizontalList } from './EventHorizontalList';
import { EventVerticalList } from './EventVerticalList';

const NONE: number[] = [];

/** The events that the student promotes, goes to or is interested in, and others that may be of interest. */
export function ZelEventsView() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const {
    zelEventPromoting = NONE,
    zelEventAttending = NONE,
    zelEventFollowing = NONE,
    zelEventsRecommendation,
  } = useAppSelector(({ zelClub }) => zelClub.tabData);
  const { state, load } = useLoad('events', (cb) => ZelEventActions.onGetUserEventsRequest({}, cb));

  useEffect(() => {
    // Whoever comes back from an event may have bought a ticket, or shown interest.
    if (isFocused) dispatch(ZelEventActions.onGetUserEventsRequest({}));
  }, [isFocused, dispatch]);

  if (!zelEventsRecommendation) return <LoadStatus failed={state === 'failed'} onRetry={load} />;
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
            <Strip title={t('zelClubTab.ZelEventsView.adminTitle')} events={zelEventPromoting} />
          )}
          <Strip
            title={t('zelClubTab.ZelEventsView.attendingTitle')}
            events={zelEventAttending}
            emptyText={t('zelClubTab.ZelEventsView.attendingEmptyText')}
            showGuestListButton={false}
          />
          <Strip
            title={t('zelClubTab.ZelEventsView.interestTitle')}
            events={zelEventFollowing}
            emptyText={t('zelClubTab.ZelEventsView.interestEmptyText')}
          />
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

interface StripProps {
  title: string;
  events: number[];
  emptyText?: string;
  showGuestListButton?: boolean;
}

const Strip = ({ title, events, emptyText, showGuestListButton }: StripProps) => (
  <Card contentStyle={styles.strip}>
    <CustomText size="large" color={color.monochrome}>
      {title}
    </CustomText>
    {events.length > 0 ? (
      <CardBodyContainerFullWidth>
        <EventHorizontalList list={events} showGuestListButton={showGuestListButton} />
      </CardBodyContainerFullWidth>
    ) : (
      <CustomText>{emptyText}</CustomText>
    )}
  </Card>
);

const styles = StyleSheet.create({
  heading: { marginVertical: 10 },
  strip: { gap: 10 },
  empty: { padding: 30 },
  end: { height: 10 },
});
