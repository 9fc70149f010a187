import { useAppNavigation } from '#/core/navigation/routes';
import { useLeadOn, useLeave } from '#/core/navigation/useLeave';
import { ask } from '#/core/requests/ask';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch } from '#/core/store';
import { useSteps } from '#/core/useSteps';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelEventActions } from '../actions';
import { eventCountdown } from '../eventRules';
import type { ElectionVoteDTO, ElectionVoteItemDTO } from '../types';
import { isSameBallot } from './ballot';

/** Casts a ballot. A student has one, and may have cast it before. Who has left by then still hears of that. */
export function useBallotBox(zelEventId: number, electionVoteItems: ElectionVoteItemDTO[]) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const leadOn = useLeadOn();

  const firstPostId = electionVoteItems[0]?.electionPost.electionPostId;

  const beginAgain = () => navigation.navigate('BeginElectionVote', { zelEventId, electionPostId: firstPostId });
  /** Why a ballot is refused: the voting has not begun or is over, or its posts are others by now. */
  const explain = async (error: RequestError) => {
    const isUnclear = error.isFinal && error.outcome === 'failed';
    const event = isUnclear && (await ask(ZelEventActions.onGetZelEventRequest, { zelEventId }).catch(() => null));
    if (!event) return tellFailure(error);
    const countdown = eventCountdown(event);
    if (countdown === 'VOTE_START') return showAlert(t('zelElection.notOpenYet'));
    if (countdown === 'NONE') return showAlert(t('zelElection.isOver'));
    dispatch(ZelEventActions.onGetEventElectionPostsRequest({ zelEventId }));
    showAlert(t('zelElection.hasChanged'), undefined, [{ text: t('zelElection.startVoting'), onPress: beginAgain }]);
  };
  const settle = ({ electionVoteItems: counted = electionVoteItems }: ElectionVoteDTO = {}) => {
    if (!isSameBallot(electionVoteItems, counted)) {
      showAlert(t('zelElection.hasVoted'), t('zelElection.earlierVoteCounts'));
    }
    leadOn(() => navigation.push('ElectionVoteSuccess', { zelEventId }), t('zelElection.thanksForVoting'));
  };
  const [vote, isBusy] = useSteps(() =>
    ask(ZelEventActions.onVoteElectionRequest, { zelEventId, electionVoteItems }).then(settle, explain),
  );
  useLeave({ isBusy });

  return { vote, isBusy };
}
