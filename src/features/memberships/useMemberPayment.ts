import { useRef, useState } from 'react';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useIsOnTop } from '#/core/navigation/useIsOnTop';
import { tellFailure } from '#/core/tellFailure';
import { usePayments } from '#/platform/payments';
import { payMembership } from './memberPayment';

/** For the screen that pays a membership: it closes once that is done. */
export function useMemberPayment(membershipOfferId: number) {
  const navigation = useAppNavigation();
  const isOnTop = useIsOnTop();
  const payments = usePayments();
  const { firstName = '', lastName = '' } = useAppSelector(({ user }) => user.current);
  const language = useAppSelector(({ authentication }) => authentication.instance?.language) ?? 'sv';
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
        // Who has left meanwhile must not be asked for money somewhere else.
        payWithSheet: async (payment) => (isOnTop() ? payments.payWithSheet(payment) : 'cancelled'),
        holder: { cardHolderName: `${firstName} ${lastName}`.trim(), language },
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
