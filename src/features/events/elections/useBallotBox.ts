import { usePreventRemove } from '@react-navigation/native';
import { useAppNavigation } from '#/core/navigation/routes';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch } from '#/core/store';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelEventActions } from '../actions';
import { eventCountdown } from '../eventRules';
import type { ElectionVoteItemDTO } from '../types';
import { isSameBallot } from './ballot';

/** Casts a ballot. A student has one, and may have cast it before. Nobody leaves before the outcome is known. */
export function useBallotBox(zelEventId: number, electionVoteItems: ElectionVoteItemDTO[]) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [send, sending] = useSend(ZelEventActions.onVoteElectionRequest);
  const [lookUp, lookingUp] = useSend(ZelEventActions.onGetZelEventRequest);
  const isBusy = sending || lookingUp;
  usePreventRemove(isBusy, () => {});

  const firstPostId = electionVoteItems[0]?.electionPost.electionPostId;

  const thank = () => navigation.push('ElectionVoteSuccess', { zelEventId });
  const beginAgain = () => navigation.navigate('BeginElectionVote', { zelEventId, electionPostId: firstPostId });
  /** Why a ballot is refused: the voting has not begun or is over, or its posts are others by now. */
  const explain = (error: RequestError) => {
    if (!error.isFinal || error.outcome !== 'failed') return tellFailure(error);
    lookUp(
      { zelEventId },
      {
        onDone: (event) => {
          const countdown = eventCountdown(event ?? {});
          if (countdown === 'VOTE_START') return showAlert(t('zelElection.notOpenYet'));
          if (countdown === 'NONE') return showAlert(t('zelElection.isOver'));
          dispatch(ZelEventActions.onGetEventElectionPostsRequest({ zelEventId }));
          showAlert(t('zelElection.hasChanged'), undefined, [
            { text: t('zelElection.startVoting'), onPress: beginAgain },
          ]);
        },
        onFailed: () => tellFailure(error),
      },
    );
  };
  const vote = () =>
    send(
      { zelEventId, electionVoteItems },
      {
        onDone: ({ electionVoteItems: counted = electionVoteItems } = {}) => {
          if (!isSameBallot(electionVoteItems, counted)) {
            showAlert(t('zelElection.hasVoted'), t('zelElection.earlierVoteCounts'));
          }
          thank();
        },
        onFailed: explain,
      },
    );

  return { vote, isBusy };
}
