import { useRef, useState } from 'react';
import { useAppNavigation } from '#/core/navigation/routes';
import { useIsOnTop } from '#/core/navigation/useIsOnTop';
import { tellFailure } from '#/core/tellFailure';
import { usePaymentSheet } from '#/features/shop/usePaymentSheet';
import { payMembership } from './memberPayment';

/** For the screen that pays a membership: it closes once that is done. */
export function useMemberPayment(membershipOfferId: number) {
  const navigation = useAppNavigation();
  const isOnTop = useIsOnTop();
  const sheet = usePaymentSheet();
  const [paying, setPaying] = useState(false);
  const isBusy = useRef(false);

  const pay = async (paymentOptionId?: number) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setPaying(true);
    try {
      const isPaid = await payMembership({
        membershipOfferId,
        paymentOptionId,
        ...sheet,
      });
      if (isPaid && isOnTop()) navigation.goBack();
    } catch (error) {
      tellFailure(error);
    }
    isBusy.current = false;
    setPaying(false);
  };

  return { pay, paying };
}
