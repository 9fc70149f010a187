import { useAppSelector } from '#/core/hooks';
import { useIsOnTop } from '#/core/navigation/useIsOnTop';
import { usePayments } from '#/platform/payments/payments';
import type { Payments } from '#/platform/payments/payments.types';

/** The payment sheet of the screen that sells something, filled in for the student. */
export function usePaymentSheet() {
  const isOnTop = useIsOnTop();
  const payments = usePayments();
  const { firstName = '', lastName = '' } = useAppSelector(({ user }) => user.current);
  const language = useAppSelector(({ authentication }) => authentication.instance?.language) ?? 'sv';
  // Who has left meanwhile must not be asked for money somewhere else.
  const payWithSheet: Payments['payWithSheet'] = async (payment) =>
    isOnTop() ? payments.payWithSheet(payment) : 'cancelled';
  return {
    payWithSheet,
    saveCard: payments.saveCard,
    holder: { cardHolderName: `${firstName} ${lastName}`.trim(), language },
  };
}
