import { useRef, useState } from 'react';
import { useAppNavigation } from '#/core/navigation/routes';
import { letGo, useLeave } from '#/core/navigation/useLeave';
import { tellOpenPayment, tellPaymentFailure } from '#/features/payments/takePayment';
import { usePaymentSheet } from '#/features/payments/usePaymentSheet';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import type { PaymentOptionDTO } from '../types';
import { payMembership } from './memberPayment';

/**
 * For the screen that pays a membership: it closes once that is done. `chooseAgain` is called where the club no longer
 * offers what was chosen.
 */
export function useMemberPayment(membershipOfferId: number, chooseAgain: () => void) {
  const navigation = useAppNavigation();
  const sheet = usePaymentSheet();
  const [busy, setBusy] = useState<'asking' | 'paying'>();
  const isUnderWay = useRef(false);
  useLeave({ isBusy: busy === 'paying' });

  const pay = async (option?: PaymentOptionDTO, isAnyway = false) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setBusy(option ? 'paying' : 'asking');
    try {
      const end = await payMembership({ membershipOfferId, option, isAnyway, ...sheet });
      if (end === 'done' && sheet.isWanted()) letGo(navigation.goBack);
      if (end === 'closed') showAlert(t('general.text.error'), t('becomeMember.nothingToPay'));
      if (end === 'unconfirmed') showAlert(t('general.text.error'), t('becomeMember.paymentUnconfirmed'));
      if (end === 'failed') tellOpenPayment('refused');
      if (end === 'pending' || end === 'unknown') tellOpenPayment(end, option && (() => pay(option, true)));
      if (end === 'changed') {
        chooseAgain();
        showAlert(t('general.text.info'), t('becomeMember.paymentOptionsChanged'));
      }
    } catch (error) {
      if (sheet.isWanted()) tellPaymentFailure(error);
    }
    isUnderWay.current = false;
    setBusy(undefined);
  };

  return { pay, isBusy: busy !== undefined };
}
