/*
 * Shows the student's tickets as cards, with a title above them when the route calls them new. An
 * event id in the route narrows both the part of the store that is read and the request;
 * `ticketIds` then picks among the tickets found. `HeldCards` gets the load state along with the
 * cards, and the text for when there are none.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { HeldCards } from '#/features/shop/owned/components/HeldCards';
import { useTranslation } from '#/i18n';
import { ZelEventActions } from '../actions';
import { Ticket } from '../components/Ticket';

/** The title of a purchase leaves a low window no room for the codes. */
const LOW_WINDOW = 670;

/** The student's tickets of the first generation: those of one event, or all. */
export function TicketsSliderScreen({ route, navigation }: ScreenProps<'TicketsSlider'>) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { isNewTickets = false, ticketIds = [] } = route.params ?? {};
  // Stays undefined when the route names no event; `Number(undefined)` would give NaN and end up
  // in the key below.
  const zelEventId = route.params?.zelEventId && Number(route.params.zelEventId);
  // Tickets of one event are kept with that event, and the full list stands apart from the events.
  const held = useAppSelector(({ zelEvent }) =>
    zelEventId ? zelEvent.items[zelEventId]?.loggedInUserTickets : zelEvent.userTickets,
  );
  // The key is `null` when the event's tickets are in the store already. Otherwise there is one,
  // such as `tickets 12` for event 12. An empty stored list still gets a key, as its length is 0,
  // and so does the list of all tickets, even if the store has it.
  const { state, load } = useLoad(zelEventId && held?.length ? null : `tickets ${zelEventId}`, (cb) =>
    ZelEventActions.onGetUserTicketsRequest(zelEventId ? { zelEventId } : {}, cb),
  );
  // No ids means no filter. With tickets 4, 7 and 9 held, `[7]` leaves one card and `[]` leaves
  // three. Until the store has a list the result is empty.
  const tickets = held?.filter(({ id }) => ticketIds.length === 0 || ticketIds.includes(id)) ?? [];

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <CustomButton round iconType="close" onPress={navigation.goBack} style={styles.close} />
      {isNewTickets && tickets.length > 0 && (
        <View style={styles.titles}>
          <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center">
            {t('ticket.ticketSlider.title')}
          </CustomText>
          <CustomText size="medium" textAlign="center" color={color.grayLight}>
            {t('ticket.ticketSlider.subtitle')}
          </CustomText>
        </View>
      )}
      <HeldCards
        state={state}
        load={load}
        empty={t('ticket.ticketSlider.noTickets')}
        cards={tickets.map((ticket) => (
          <Ticket key={ticket.id} ticket={ticket} smallVersion={isNewTickets && WINDOW_HEIGHT < LOW_WINDOW} />
        ))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  close: { alignSelf: 'flex-end', marginTop: 10, marginRight: 15 },
  titles: { gap: 5, paddingHorizontal: 20 },
});
