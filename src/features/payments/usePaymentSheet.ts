import { useAppSelector } from '#/core/hooks';
import { useIsOnTop } from '#/core/navigation/useIsOnTop';
import { usePayments } from '#/platform/payments/payments';

/** The payment sheet of the screen that sells something, filled in for the student. */
export function usePaymentSheet() {
  const { payWithSheet, saveCard } = usePayments();
  const { firstName = '', lastName = '' } = useAppSelector(({ user }) => user.current);
  const language = useAppSelector(({ authentication }) => authentication.instance?.language) ?? 'sv';
  return {
    payWithSheet,
    saveCard,
    /** Who has left meanwhile must not be asked for money somewhere else. */
    isWanted: useIsOnTop(),
    holder: { cardHolderName: `${firstName} ${lastName}`.trim(), language },
  };
}
