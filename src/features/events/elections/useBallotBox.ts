import { usePreventRemove } from '@react-navigation/native';
import { useAppNavigation } from '#/core/navigation/routes';
import { tellFailure } from '#/core/tellFailure';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { ZelEventActions } from '../actions';
import type { ElectionVoteItemDTO } from '../types';
import { isSameBallot } from './ballot';

/**
 * Casts a ballot. A student has one, and its answer may get lost: after a failure the service is asked whether it holds
 * one. Nobody leaves before the outcome is known.
 */
export function useBallotBox(zelEventId: number, electionVoteItems: ElectionVoteItemDTO[]) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [send, sending] = useSend(ZelEventActions.onVoteElectionRequest);
  const [check, checking] = useSend(ZelEventActions.onGetElectionVoteTicketRequest);
  const isBusy = sending || checking;
  usePreventRemove(isBusy, () => {});

  const thank = () => navigation.push('ElectionVoteSuccess', { zelEventId });
  const vote = () =>
    send(
      { zelEventId, electionVoteItems },
      {
        onDone: thank,
        onFailed: (error) =>
          check(
            { zelEventId },
            {
              onDone: ({ electionVoteId, electionVoteItems: counted = electionVoteItems } = {}) => {
                if (!electionVoteId) return tellFailure(error);
                if (!isSameBallot(electionVoteItems, counted)) {
                  showAlert(t('zelElection.hasVoted'), t('zelElection.earlierVoteCounts'));
                }
                thank();
              },
              onFailed: () => tellFailure(error),
            },
          ),
      },
    );

  return { vote, isBusy };
}
