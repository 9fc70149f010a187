/*
 * Shows the success card in full size once the vote is cast. The close button and the back key run
 * the same function, which drops all the ballot's screens in one go.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CentredPage } from '#/components/containers/CentredPage';
import { color } from '#/components/theme';
import type { RouteName, ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { VoteSuccessCard } from '../components/VoteSuccessCard';

/**
 * A new screen of the ballot has to be listed here too, or close would stop at it.
 */
const BALLOT: RouteName[] = ['BeginElectionVote', 'ElectionVote', 'ElectionVoteTicket', 'ElectionVoteSuccess'];

/** Thanks for the vote. Every way out closes the whole ballot, which can't be cast again. */
export function ElectionVoteSuccessScreen({ route, navigation }: ScreenProps<'ElectionVoteSuccess'>) {
  const { top } = useSafeAreaInsets();
  const close = () => {
    // Looks down the stack for the nearest screen outside the ballot. With that screen at 0, then
    // the beginning, two votes, the ticket and this one at 5, it pops 5.
    const { routes, index } = navigation.getState();
    navigation.pop(index - routes.findLastIndex(({ name }) => !BALLOT.includes(name)));
  };
  useBackKey(close);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <CustomButton round iconType="close" onPress={close} style={styles.close} />
      <CentredPage style={styles.centre}>
        <VoteSuccessCard zelEventId={Number(route.params.zelEventId)} />
      </CentredPage>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  close: { alignSelf: 'flex-end', margin: 15 },
  centre: { paddingHorizontal: 10, paddingBottom: 63 },
});
