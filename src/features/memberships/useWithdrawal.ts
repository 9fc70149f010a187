import { useAppSelector } from '#/core/hooks';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { ZelClubActions } from '#/features/clubs/actions';
import { begunPayment } from '#/features/payments/begunPayments';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { membershipPurchase } from './application/memberPayment';
import { statusRules } from './memberStatus';
import { useOwnMembership } from './useOwnMembership';

/** Whether a membership can still be taken back. What was paid for can't, even before its bank or the service says so. */
export const useCanWithdraw = (zelMemberId: number) => {
  const { zelMemberStatus } = useOwnMembership(zelMemberId);
  const payment = useAppSelector((state) => begunPayment(membershipPurchase(zelMemberId), state)?.state);
  return Boolean(statusRules(zelMemberStatus).canWithdraw) && !payment;
};

/** Takes a membership request back, once the student has said yes to that: `[withdraw, busy]`. */
export function useWithdrawal() {
  const { t } = useTranslation();
  const [send, busy] = useSend(ZelClubActions.onDeleteZelClubMemberRequest);
  const onFailed = (error: RequestError) => {
    if (error.responseStatus !== 409) return tellFailure(error);
    const isPaid = error.responseCode === 'PAID';
    showAlert(t('general.text.error'), t(isPaid ? 'zelClub.memberRequestPaid' : 'zelClub.memberRequestAnswered'));
  };
  const withdraw = (zelMemberId: number, onDone?: () => void) =>
    showAlert(t('general.text.warning'), t('zelClub.confirmCancelMemberRequest'), [
      { text: t('general.actions.no'), style: 'cancel' },
      {
        text: t('general.actions.yesCancel'),
        style: 'destructive',
        onPress: () => send({ zelMemberId }, { onDone, onFailed }),
      },
    ]);
  return [withdraw, busy] as const;
}
