/*
 * Shows one post with its whole description and a row for each candidate. ElectionCandidates calls
 * renderCandidate with an id and an index, and CandidateUsers hands each row the function to call
 * when it is pressed.
 */
import { View } from 'react-native';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { CandidateRow } from '../components/CandidateRow';
import { CandidateUsers } from '../components/CandidateUsers';
import { ElectionCandidates } from '../components/ElectionCandidates';
import { ElectionPostHeader } from '../components/ElectionPostHeader';
import { electionCard } from '../components/electionCard';

/** A post, and who stands for it. */
export function ElectionPostScreen({ route }: ScreenProps<'ElectionPost'>) {
  const [zelEventId, electionPostId] = [Number(route.params.zelEventId), Number(route.params.electionPostId)];
  // The selector yields a boolean, so other changes to the post don't draw the screen again
  // through it. A post not yet stored counts as unranked. In a ranking the index 0 becomes
  // position 1.
  const isRanked = useAppSelector(({ electionPost }) => electionPost.items[electionPostId]?.voteType === 'RANKED');
  return (
    <ElectionCandidates
      zelEventId={zelEventId}
      electionPostId={electionPostId}
      header={<ElectionPostHeader isWhole zelEventId={zelEventId} electionPostId={electionPostId} />}
      renderCandidate={(candidateId, index) => (
        <CandidateUsers candidateId={candidateId}>
          {(open) => (
            <View style={electionCard.face}>
              <CandidateRow
                candidateId={candidateId}
                position={isRanked ? index + 1 : undefined}
                lines="all"
                onPress={open}
              />
            </View>
          )}
        </CandidateUsers>
      )}
    />
  );
}
