/*
 * Shows the candidates of one post as cards below the post's cover. Both ids come from the route
 * and are made numbers. ElectionCandidates gets the header and a function that draws the card for
 * a candidate's id.
 */
import { WINDOW_WIDTH } from '#/core/constants';
import type { ScreenProps } from '#/core/navigation/routes';
import { ElectionCandidateCard } from '../components/ElectionCandidateCard';
import { ElectionCandidates } from '../components/ElectionCandidates';
import { ElectionCover } from '../components/ElectionCover';

/** Those who stand for a post, large. */
export function ElectionCandidateScreen({ route }: ScreenProps<'ElectionCandidate'>) {
  const [zelEventId, electionPostId] = [Number(route.params.zelEventId), Number(route.params.electionPostId)];
  return (
    <ElectionCandidates
      zelEventId={zelEventId}
      electionPostId={electionPostId}
      header={<ElectionCover zelEventId={zelEventId} electionPostId={electionPostId} width={WINDOW_WIDTH - 20} />}
      renderCandidate={(candidateId) => <ElectionCandidateCard candidateId={candidateId} />}
    />
  );
}
