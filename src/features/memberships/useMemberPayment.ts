/*
 * Runs one payment at a time through the payment sheet and reports how it ended. Success leads
 * back, a failure brings an alert, and an unpaid result without an error leaves the screen as it
 * is.
 */
import { useRef, useState } from 'react';
import { useAppNavigation } from '#/core/navigation/routes';
import { useIsOnTop } from '#/core/navigation/useIsOnTop';
import { getState } from '#/core/store';
import { tellPaymentFailure } from '#/features/shop/orders/takePayment';
import { usePaymentSheet } from '#/features/shop/orders/usePaymentSheet';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { payMembership, unpaidRecord } from './memberPayment';

/** For the screen that pays a membership: it closes once that is done. */
export function useMemberPayment(membershipOfferId: number) {
  const navigation = useAppNavigation();
  const isOnTop = useIsOnTop();
  const sheet = usePaymentSheet();
  const [paying, setPaying] = useState(false);
  // A ref changes at once, so a second tap before the next render is already turned away; `paying`
  // is for display.
  const isBusy = useRef(false);

  const pay = async (paymentOptionId?: number) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setPaying(true);
    try {
      const isPaid = await payMembership({ membershipOfferId, paymentOptionId, ...sheet });
      if (isPaid && isOnTop()) navigation.goBack();
    } catch (error) {
      // Read afresh from the store, since the attempt itself may have left a payment unconfirmed.
      const isTaken = unpaidRecord(getState(), membershipOfferId)?.unconfirmedPaymentId;
      if (isTaken) showAlert(t('general.text.error'), t('becomeMember.paymentUnconfirmed'));
      else tellPaymentFailure(error);
    }
    isBusy.current = false;
    setPaying(false);
  };

  return { pay, paying };
}
