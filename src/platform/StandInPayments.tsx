/*
 * Offers `Payments` through a context: each request shows a sheet and waits on a promise until
 * somebody picks an outcome. `show` keeps the promise's resolver in a ref and the payment in
 * state; `finish` settles the first and clears both, so at most one payment is open at a time.
 */
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { ownText } from './ownTexts';
import type { PaymentOutcome, Payments } from './payments.types';
import { type StandInPayment, StandInPaymentSheet } from './StandInPaymentSheet';

const PaymentsContext = createContext<Payments | null>(null);

/** Payments where no provider's sheet is to be had: a person decides how each one ends. */
export function StandInPayments({ children }: { children: ReactNode }) {
  const [payment, setPayment] = useState<StandInPayment | null>(null);
  const settle = useRef<((outcome: PaymentOutcome) => void) | null>(null);

  const finish = (outcome: PaymentOutcome) => {
    settle.current?.(outcome);
    settle.current = null;
    setPayment(null);
  };

  const show = (shown: StandInPayment) => {
    // A payment still open ends as 'cancelled' first. Its resolver is replaced below, and without
    // this its caller would wait forever.
    finish('cancelled');
    setPayment(shown);
    return new Promise<PaymentOutcome>((resolve) => {
      settle.current = resolve;
    });
  };

  const payments: Payments = {
    payWithSheet: async ({ amount, onError }) => {
      const outcome = await show({ title: ownText('payTitle'), action: ownText('pay'), amount });
      if (outcome === 'failed') {
        onError?.(new Error('The payment was made to fail'), 'present');
      }
      return outcome;
    },
    // A failure and a cancellation both give false; unlike `payWithSheet`, this reports no error.
    saveCard: async () => (await show({ title: ownText('saveCard'), action: ownText('saveCard') })) === 'paid',
  };

  return (
    <PaymentsContext value={payments}>
      {children}
      <StandInPaymentSheet payment={payment} onFinish={finish} />
    </PaymentsContext>
  );
}

export function useStandInPayments(): Payments {
  const payments = useContext(PaymentsContext);
  if (!payments) {
    throw new Error('Payments need PaymentProviders around them');
  }
  return payments;
}
