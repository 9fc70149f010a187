import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactElement } from 'react';
import { FlatList, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { getTicketReleaseShortFromDTString } from '#/core/dateTimeUtils';
import { useClock } from '#/core/useClock';
import { useTranslation } from '#/i18n';
import { ticketSale } from '../eventRules';
import { useEvent } from '../useEvent';
import { EventDay } from './EventDay';
import { EventListActionButton } from './EventListActionButton';
import { EventPoster } from './EventPoster';

interface ItemProps {
  zelEventId: number;
  forceMyProductsButton?: boolean;
}

/** An event across the whole width: when it is, how its tickets sell, and what one can do about it. */
export function EventVerticalItem({ zelEventId, forceMyProductsButton }: ItemProps) {
  const { eventDate } = useEvent(zelEventId);
  return (
    <View style={styles.card}>
      <EventPoster zelEventId={zelEventId} width={POSTER_WIDTH} height={0.75 * POSTER_WIDTH} />
      <View style={styles.facts}>
        <EventDay date={eventDate} />
        <TicketStatusLine zelEventId={zelEventId} />
        <View style={styles.control}>
          <EventListActionButton size="medium" zelEventId={zelEventId} forceMyProductsButton={forceMyProductsButton} />
        </View>
      </View>
    </View>
  );
}

function TicketStatusLine({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const event = useEvent(zelEventId);
  const { newestTicketDate: opens, latestTicketDate: closes, loggedInUserIsPromoter } = event;
  const sale = useClock(() => ticketSale(event));
  if (sale === 'ahead' && !opens) return null;
  const text = {
    soldOut: () => t('zelTicket.soldOut'),
    closed: () => t('zelTicket.releaseClosedShort', { date: getTicketReleaseShortFromDTString(closes ?? '') }),
    ahead: () => t('zelTicket.releaseShort', { date: getTicketReleaseShortFromDTString(opens ?? '') }),
    open: () => t('zelTicket.releaseOngoing'),
    none: () => t(loggedInUserIsPromoter ? 'zelTicket.noTicketsCreatedShort' : 'zelTicket.noTicketsRquiredShort'),
  }[sale]();
  const isNews = sale === 'ahead';
  return (
    <View style={styles.line}>
      <MaterialIcons name="confirmation-number" size={25} color={isNews ? color.gray : color.monochrome} />
      <CustomText color={isNews ? color.gray : color.grayWhite} style={styles.text}>
        {text}
      </CustomText>
    </View>
  );
}

interface Props {
  list?: number[];
  header?: ReactElement | null;
  footer?: ReactElement | null;
  refreshControl?: ReactElement<RefreshControlProps>;
  onEndReached?: () => void;
}

/** Events, one below the other. */
export function EventVerticalList({ list = [], header, footer, refreshControl, onEndReached }: Props) {
  return (
    <FlatList
      data={list}
      keyExtractor={String}
      renderItem={({ item }) => <EventVerticalItem zelEventId={item} />}
      ItemSeparatorComponent={EventGap}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshControl={refreshControl}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.05}
    />
  );
}

export const EventGap = () => <View style={styles.gap} />;

const CARD_WIDTH = WINDOW_WIDTH - 2 * constant.SCREEN_PADDING;
const POSTER_WIDTH = (3 / 7) * CARD_WIDTH;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10, padding: 10, borderRadius: 12, backgroundColor: color.white },
  facts: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
  control: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', paddingTop: 10 },
  gap: { height: 10 },
});
