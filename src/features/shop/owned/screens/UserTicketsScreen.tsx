import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabButtons } from '#/components/buttons/TabButtons';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { formatDateTime } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { serviceNow } from '#/core/serviceClock';
import { usePages } from '#/core/usePages';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { UserTicketCard } from '../components/UserTicketCard';

type Tab = 'upcoming' | 'previous';

/** Parties go on after midnight. */
const DAY_BEGINS = 6 * 3_600_000;

/** The student's tickets to what is to come and to what has been. */
export function UserTicketsScreen() {
  const { t } = useTranslation();
  const [tab, setTab] = useState<Tab>('upcoming');
  return (
    <ScreenContainer paddingHorizontal={0}>
      <TabButtons
        tabs={{ upcoming: t('zelProduct.upcoming'), previous: t('zelProduct.previous') }}
        selected={tab}
        onSelect={setTab}
      />
      <Tickets key={tab} tab={tab} />
    </ScreenContainer>
  );
}

function Tickets({ tab }: { tab: Tab }) {
  const { t } = useTranslation();
  const [today] = useState(() => formatDateTime(new Date(serviceNow() - DAY_BEGINS).toISOString(), 'yyyy-MM-dd'));
  const tickets = usePages(
    ZelProductActions.onGetUserTicketsRequest,
    {
      size: 20,
      userProductStatuses: 'PAID,PAID_NOT_CONFIRMED',
      ...(tab === 'upcoming' ? { minEventDate: today } : { maxEventDate: today }),
    },
    ({ userProductId }) => userProductId,
  );
  const known = useAppSelector(({ productItem }) => productItem.items);
  // Those that were passed on since the list came have another holder.
  const held = tickets.items.filter(
    ({ userProductId, student }) => known[userProductId]?.student?.studentId === student?.studentId,
  );
  return (
    <PagedList
      pages={tickets}
      items={held}
      empty={t(tab === 'upcoming' ? 'ticket.noUpcoming' : 'ticket.noPrevious')}
      keyExtractor={({ userProductId }) => String(userProductId)}
      renderItem={({ item }) => <UserTicketCard userProduct={item} />}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingTop: 10, paddingHorizontal: 7 },
});
