import { useRef, useState } from 'react';
import { useAppNavigation } from '#/core/navigation/routes';
import { useIsOnTop } from '#/core/navigation/useIsOnTop';
import { getState } from '#/core/store';
import { tellPaymentFailure } from '#/features/payments/takePayment';
import { usePaymentSheet } from '#/features/payments/usePaymentSheet';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import type { PaymentOptionDTO } from '../types';
import { payMembership, unpaidRecord } from './memberPayment';

/**
 * For the screen that pays a membership: it closes once that is done. `chooseAgain` is called where the club no longer
 * offers what was chosen.
 */
export function useMemberPayment(membershipOfferId: number, chooseAgain: () => void) {
  const navigation = useAppNavigation();
  const isOnTop = useIsOnTop();
  const sheet = usePaymentSheet();
  const [paying, setPaying] = useState(false);
  const isBusy = useRef(false);

  const pay = async (option?: PaymentOptionDTO) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setPaying(true);
    try {
      const outcome = await payMembership({ membershipOfferId, option, ...sheet });
      if (outcome === 'closed') showAlert(t('general.text.error'), t('becomeMember.nothingToPay'));
      if (outcome === 'changed') {
        chooseAgain();
        showAlert(t('general.text.info'), t('becomeMember.paymentOptionsChanged'));
      } else if (outcome !== 'unpaid' && isOnTop()) navigation.goBack();
    } catch (error) {
      const { unconfirmedPaymentId, openPaymentId } = unpaidRecord(getState(), membershipOfferId) ?? {};
      if (unconfirmedPaymentId) showAlert(t('general.text.error'), t('becomeMember.paymentUnconfirmed'));
      else if (openPaymentId) showAlert(t('general.text.error'), t('becomeMember.paymentUnknown'));
      else tellPaymentFailure(error);
    }
    isBusy.current = false;
    setPaying(false);
  };

  return { pay, paying };
}
