import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { TabButtons } from '#/components/buttons/TabButtons';
import { SearchField } from '#/components/inputs/SearchField';
import { PagedList } from '#/components/lists/PagedList';
import { Separator } from '#/components/lists/Separator';
import { color, constant } from '#/components/theme';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { usePages } from '#/core/usePages';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { GUEST_STATUSES, type GuestTab, isCalled, isExpected } from '../guests';
import { useCheckIn } from '../useCheckIn';
import { useGuestCounts } from '../useGuestCounts';
import { GUEST_TICKET_STEP, GuestListTicketRow } from './GuestListTicketRow';

const EMPTY = { expected: 'ticket.noTicketsToCheckIn', inside: 'zelEventTicketsListScren.nobodyInside' } as const;

interface Props {
  zelEventId: number;
  /** The offers whose tickets count. */
  ticketTypes: number[];
}

/** Everybody with a ticket: those who are still to come, and those who are inside. */
export function GuestListView({ zelEventId, ticketTypes }: Props) {
  const { t } = useTranslation();
  const push = usePushOnce();
  const [tab, setTab] = useState<GuestTab>('expected');
  const [text, setText] = useState('');
  const [isAsking, setAsking] = useState(false);
  const productOfferIds = ticketTypes.join();
  const { counts, load: loadCounts, letIn } = useGuestCounts(zelEventId, productOfferIds);
  const wanted = text.trim();
  const guests = usePages(
    ZelProductActions.onSearchProductItemRequest,
    { productOfferIds, userProductStatuses: GUEST_STATUSES[tab], q: wanted || undefined, size: 30 },
    ({ userProductId }) => userProductId,
    {
      hasTurnover: true,
      // Nobody else's ticket may stand under the name that was typed.
      keeps: (guest) => isExpected(guest) === (tab === 'expected') && isCalled(guest, wanted),
    },
  );
  const reload = () => {
    guests.refresh();
    loadCounts();
  };
  const { confirm, underWay } = useCheckIn(ticketTypes, ({ userProductId }, more) => {
    // A list that was asked for meanwhile may lack the guest, if it is the one to be on now.
    const isListed = guests.items.some((guest) => guest.userProductId === userProductId);
    const belongsHere = tab === (more > 0 ? 'inside' : 'expected');
    if (more && (isListed || !belongsHere)) letIn(more);
    else reload();
  });
  const show = (name: GuestTab) => {
    if (name === tab) return;
    setTab(name);
    loadCounts();
  };

  const nobodyToScan = counts?.expected === 0;
  const scan = async () => {
    setAsking(nobodyToScan);
    // Tickets are sold at the door too, after the last guest on the list has come in.
    const isOver = nobodyToScan && (await loadCounts())?.expected === 0;
    setAsking(false);
    if (isOver) showAlert(t('ticket.noTicketsToCheckIn'));
    else push('QRCodeScanner', { zelEventId, ticketTypes });
  };
  const titled = (name: GuestTab, title: string) => (counts ? `${title} (${counts[name]})` : title);

  return (
    <>
      <View style={styles.row}>
        <SearchField searchValue={text} setSearchValue={setText} containerColor={color.slateLight} />
        <BasicButton
          size="huge"
          buttonColor={color.azureBlue}
          icon={<MaterialCommunityIcons name="qrcode-scan" size={32} color={color.white} />}
          accessibilityLabel={t('zelEventTicketsListScren.scanQrCode')}
          activeOpacityDisabled={nobodyToScan}
          loading={isAsking}
          onPress={scan}
          style={nobodyToScan && styles.dimmed}
        />
      </View>
      <TabButtons
        tabs={{
          expected: titled('expected', t('zelEventTicketsListScren.notCheckedInPlural')),
          inside: titled('inside', t('zelEventTicketsListScren.checkedInPlural')),
        }}
        selected={tab}
        onSelect={show}
      />
      <Separator />
      <PagedList
        // Other guests are shown from the top.
        key={`${tab} ${wanted}`}
        pages={{ ...guests, refresh: reload }}
        getItemLayout={(_, index) => ({ length: GUEST_TICKET_STEP, offset: GUEST_TICKET_STEP * index, index })}
        keyExtractor={({ userProductId }) => String(userProductId)}
        renderItem={({ item }) => (
          <GuestListTicketRow ticket={item} isBusy={underWay.includes(item.userProductId)} onPress={confirm} />
        )}
        empty={t(text ? 'general.emptyListMessage.search' : EMPTY[tab])}
        style={styles.list}
        contentContainerStyle={styles.page}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, paddingBottom: 0 },
  dimmed: { opacity: constant.ACTIVE_OPACITY },
  list: { alignSelf: 'stretch' },
  page: { paddingHorizontal: 10, paddingTop: 10 },
});
