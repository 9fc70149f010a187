import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { ZelEventActions } from '../actions';

/** Whether the service holds a ballot of the student. One that is known already shows at once. */
export function useBallot(zelEventId: number) {
  const { state, load } = useLoad(String(zelEventId), (cb) =>
    ZelEventActions.onGetElectionVoteTicketRequest({ zelEventId }, cb),
  );
  const hasBallot = useAppSelector(({ zelEvent }) => Boolean(zelEvent.items[zelEventId]?.userElectionVote));
  return { hasBallot, state, load };
}
