/*
 * Lists the votes of a ballot for a last look and casts them with one button. The array that is
 * shown is the same one that goes to useBallotBox, so the voter reads what is sent. While that
 * hook is busy, the button shows it is loading.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { InformationCard } from '#/components/cards/InformationCard';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { useTranslation } from '#/i18n';
import type { ElectionVoteItemDTO } from '../../types';
import { useBallotBox } from '../useBallotBox';
import { VoteItemCard } from './VoteItemCard';

interface Props {
  zelEventId: number;
  /**
   * At most one vote per post, since the post's id is the key of its card in the list.
   */
  electionVoteItems: ElectionVoteItemDTO[];
}

/** The whole ballot, as it will be cast. */
export function BallotReview({ zelEventId, electionVoteItems }: Props) {
  const { t } = useTranslation();
  // Added to the height kept for the button bar, so that the last card can be scrolled clear of
  // it.
  const { bottom } = useSafeAreaInsets();
  const { vote, isBusy } = useBallotBox(zelEventId, electionVoteItems);
  return (
    <>
      <FlatList
        data={electionVoteItems}
        keyExtractor={({ electionPost }) => String(electionPost.electionPostId)}
        renderItem={({ item }) => <VoteItemCard item={item} />}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={[styles.page, { paddingBottom: BOTTOM_BAR_SPACE + bottom }]}
        ListHeaderComponent={<InformationCard text={t('zelElection.verifyCandidatesText')} />}
      />
      <ActionButtonBar buttonText={t('zelElection.vote')} loading={isBusy} onPress={vote} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch' },
  page: { gap: 10, padding: 10 },
});
