import { useAppNavigation } from '#/core/navigation/routes';
import { useSteps } from '#/core/useSteps';
import { tellOpenPayment, tellPaymentFailure } from '#/features/payments/takePayment';
import { isUndecided } from '#/features/payments/types';
import { usePaymentSheet } from '#/features/payments/usePaymentSheet';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import type { PaymentOptionDTO } from '../types';
import { payMembership } from './memberPayment';

/**
 * For the screen that pays a membership: it closes once that is done. `chooseAgain` is called where the club no longer
 * offers what was chosen. Whoever leaves before the sheet has opened pays nothing.
 */
export function useMemberPayment(membershipOfferId: number, chooseAgain: () => void) {
  const navigation = useAppNavigation();
  const sheet = usePaymentSheet();

  const [pay, isBusy] = useSteps(async (option?: PaymentOptionDTO, isAnyway?: boolean) => {
    try {
      const end = await payMembership({ membershipOfferId, option, isAnyway, ...sheet });
      if ((end === 'paid' || end === 'awaited') && sheet.isWanted()) navigation.goBack();
      if (end === 'awaited') showAlert(t('general.text.info'), t('becomeMember.paymentAwaited'));
      if (end === 'gone') showAlert(t('general.text.error'), t('becomeMember.nothingToPay'));
      if (end === 'paidInVain') showAlert(t('general.text.error'), t('becomeMember.paidInVain'));
      if (end === 'unconfirmed') showAlert(t('general.text.error'), t('becomeMember.paymentUnconfirmed'));
      if (end === 'refused') tellOpenPayment(end);
      if (isUndecided(end)) tellOpenPayment(end, option && (() => void pay(option, true)));
      if (end === 'changed') {
        chooseAgain();
        showAlert(t('general.text.info'), t('becomeMember.paymentOptionsChanged'));
      }
    } catch (error) {
      if (sheet.isWanted()) tellPaymentFailure(error);
    }
  });

  return { pay, isBusy };
}
