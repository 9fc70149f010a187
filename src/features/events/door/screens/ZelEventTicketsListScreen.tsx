import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { color } from '#/components/theme';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { GuestListTicketTypeStep } from '../components/GuestListTicketTypeStep';
import { GuestListView } from '../components/GuestListView';

/** The promoters' list at the door: first which tickets are on it, then the guests. */
export function ZelEventTicketsListScreen({ route, navigation }: ScreenProps<'ZelEventTicketsList'>) {
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  const zelEventId = Number(route.params.zelEventId);
  const [ticketTypes, setTicketTypes] = useState<number[]>();
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding} style={styles.screen}>
      <View style={[styles.page, { paddingBottom: addedPadding }]}>
        {ticketTypes ? (
          <GuestListView zelEventId={zelEventId} ticketTypes={ticketTypes} />
        ) : (
          <GuestListTicketTypeStep zelEventId={zelEventId} onStart={setTicketTypes} />
        )}
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  page: { flex: 1, alignSelf: 'stretch' },
});
