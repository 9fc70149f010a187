/*
 * Serves both before and after the vote, by the route alone. With electionVoteItems in the params
 * it shows BallotReview; if they are missing or empty it shows VoteCard, which finds out whether
 * the event has a ballot.
 */
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { ScreenProps } from '#/core/navigation/routes';
import { BallotReview } from '../components/BallotReview';
import { VoteCard } from '../components/VoteCard';

/** The ballot before it is cast; afterwards the card that says so. */
export function ElectionVoteTicketScreen({ route }: ScreenProps<'ElectionVoteTicket'>) {
  const { electionVoteItems = [] } = route.params;
  const zelEventId = Number(route.params.zelEventId);
  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
      {electionVoteItems.length > 0 ? (
        <BallotReview zelEventId={zelEventId} electionVoteItems={electionVoteItems} />
      ) : (
        <VoteCard zelEventId={zelEventId} />
      )}
    </ScreenContainer>
  );
}
