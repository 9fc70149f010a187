/*
 * Lists a club's upcoming events page by page under a header that gives their number. The club id
 * from the route and a start time fixed at mount go into `usePages`; its items pass through
 * `useNextEvents`, and each row gets no more than an event id.
 */
import { useState } from 'react';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { CustomText } from '#/components/text/CustomText';
import { nowAsServerText } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePages } from '#/core/usePages';
import { useTranslation } from '#/i18n';
import { ZelEventActions } from '../actions';
import { EventGap, EventVerticalItem } from '../components/EventVerticalList';
import { useNextEvents } from '../useKnownEvents';

/** All that a club has ahead, the next first. */
export function MultipleZelEventsScreen({ route, navigation }: ScreenProps<'MultipleZelEvents'>) {
  const { t } = useTranslation();
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  const zelClubId = Number(route.params.zelClubId);
  // Passed uncalled, so React reads the clock at the first render only. Read at every render, it
  // would change the parameters and move the start of the range between one page and the next.
  const [fromDate] = useState(nowAsServerText);
  const pages = usePages(ZelEventActions.onGetClubEventsRequest, { zelClubId, size: 10, fromDate, sort: 'eventDate' });
  // The club's own figure goes first, then the total of the pages, then 0. A stored 0 counts as a
  // figure, since `??` passes over just null and undefined.
  const count =
    useAppSelector(({ zelClub }) => zelClub.items[zelClubId]?.numberOfUpcomingZelEvents) ?? pages.total ?? 0;
  return (
    <ScreenContainer bottomPadding={useScreenPadding}>
      <PagedList
        pages={pages}
        items={useNextEvents(pages.items)}
        renderItem={({ item }) => <EventVerticalItem zelEventId={item.id} />}
        separator={EventGap}
        countHeader={
          <CustomText accessibilityRole="header" bold size="large" style={{ marginVertical: 15 }}>
            {t('zelEvent.upcomingEventsTitle', { count })}
          </CustomText>
        }
        empty={t('zelEventsCard.emptyText')}
        contentContainerStyle={{ paddingBottom: addedPadding + 10 }}
      />
    </ScreenContainer>
  );
}
