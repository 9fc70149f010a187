/*
 * Shows one item of a ballot: the post's title, a note if the vote was blank, and a row for each
 * candidate voted for. The votes come from the item itself, while the title is looked up in the
 * store by the post's id.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { ElectionVoteItemDTO } from '../../types';
import { CandidateRow } from './CandidateRow';
import { electionCard } from './electionCard';

/** What the ballot says about one post. */
export function VoteItemCard({ item }: { item: ElectionVoteItemDTO }) {
  const { t } = useTranslation();
  const { electionPost, candidate, multiCandidates = [], rankedCandidates = [], notVoted } = item;
  const title = useAppSelector((state) => state.electionPost.items[electionPost.electionPostId]?.title);
  // A single vote becomes a list of one and shares its drawing with multiCandidates; if both were
  // there, candidate would win. Ranked candidates are mapped apart, since they carry a position.
  const chosen = candidate ? [candidate] : multiCandidates;
  return (
    <View style={[electionCard.face, styles.card]}>
      <CustomText accessibilityRole="header" bold size="huge" numberOfLines={2} color={color.slate}>
        {title}
      </CustomText>
      {notVoted && <CustomText textAlign="center">{t('zelElection.blankVote')}</CustomText>}
      {chosen.map(({ candidateId }) => (
        <CandidateRow key={candidateId} candidateId={candidateId} />
      ))}
      {rankedCandidates.map(({ candidate: { candidateId }, position }) => (
        <CandidateRow key={candidateId} candidateId={candidateId} position={position} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 10 } });
