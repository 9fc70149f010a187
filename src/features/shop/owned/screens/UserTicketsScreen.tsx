import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabButtons } from '#/components/buttons/TabButtons';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { PagedList } from '#/components/lists/PagedList';
import { getDayFromDateTime } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { serviceNow } from '#/core/serviceClock';
import { usePages } from '#/core/usePages';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import type { UserProductDTO } from '../../types';
import { UserTicketCard } from '../components/UserTicketCard';
import { selectHeldProducts, typeOf } from '../heldProducts';
import { isUsed } from '../useHolder';

type Tab = 'upcoming' | 'previous';

/** Parties go on after midnight. */
const DAY_BEGINS = 6 * 3_600_000;

const dateOf = ({ order }: UserProductDTO) => order?.entityObject?.eventDate ?? '';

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
  const [today] = useState(() => getDayFromDateTime(new Date(serviceNow() - DAY_BEGINS).toISOString()));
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
  const stored = useAppSelector(selectHeldProducts)
    .filter((product) => typeOf(product) === 'TICKET' && !isUsed(product) && dateOf(product) >= today)
    .sort((a, b) => dateOf(a).localeCompare(dateOf(b)));
  const isWaiting = tickets.loading && stored.length > 0;
  const isStored = (tickets.isOld || isWaiting) && tickets.items.length === 0 && tab === 'upcoming';
  return (
    <PagedList
      pages={isStored ? { ...tickets, refreshing: tickets.loading, isLast: true } : tickets}
      items={isStored ? stored : held}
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
