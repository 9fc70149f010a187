import { createContext, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ownText } from '../ownTexts';
import type { PaymentOutcome, PaymentProvidersProps, Payments } from './payments.types';
import { type StandInPayment, StandInPaymentSheet } from './StandInPaymentSheet';
import { askTill, Refusal, tillPath } from './till';

/** A lost answer does not mean that nothing was done, so a provider's sheet asks again. */
const report = (path: string, what: object) =>
  askTill(path, what).catch((error) => {
    if (error instanceof Refusal) throw error;
    return askTill(path, what);
  });

const PaymentsContext = createContext<Payments | null>(null);

/** Payments where no provider's sheet is to be had: a person decides how each one ends. */
export function StandInPayments({ studentId, children }: PaymentProvidersProps) {
  const [payment, setPayment] = useState<(StandInPayment & { payer?: number }) | null>(null);
  const settle = useRef<((choice?: string) => void) | null>(null);

  const finish = (choice?: string) => {
    settle.current?.(choice);
    settle.current = null;
    setPayment(null);
  };

  const isOver = payment !== null && payment.payer !== studentId;
  const close = useEffectEvent(finish);
  useEffect(() => {
    if (isOver) close();
  }, [isOver]);

  const show = (shown: StandInPayment) => {
    finish();
    setPayment({ ...shown, payer: studentId });
    return new Promise<string | undefined>((resolve) => {
      settle.current = resolve;
    });
  };

  const payments: Payments = {
    payWithSheet: async ({ onError, ...sheet }): Promise<PaymentOutcome> => {
      const path = tillPath(sheet);
      let outcome: PaymentOutcome = 'unopened';
      try {
        const { amount, description } = await askTill<{ amount: number; description: string }>(path);
        outcome = 'failed';
        const choice = await show({
          title: description,
          amount,
          choices: { pay: ownText('pay'), fail: ownText('fail') },
        });
        if (!choice) return 'cancelled';
        if (choice === 'fail') throw new Error('The payment was made to fail');
        await report(`${path}/paid`, {});
        return 'paid';
      } catch (error) {
        onError?.(error);
        return outcome;
      }
    },
    saveCard: async ({ checkoutId }) => {
      const choices = { card: ownText('saveCard'), emptyCard: ownText('saveEmptyCard') };
      const choice = await show({ title: ownText('saveCard'), choices });
      if (!choice) return false;
      await report(`cards/${encodeURIComponent(checkoutId)}/saved`, { hasMoney: choice === 'card' });
      return true;
    },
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
