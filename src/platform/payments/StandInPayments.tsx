import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { ownText } from '../ownTexts';
import type { PaymentOutcome, Payments } from './payments.types';
import { type StandInPayment, StandInPaymentSheet } from './StandInPaymentSheet';
import { askTill, Refusal, tillPath } from './till';

const PaymentsContext = createContext<Payments | null>(null);

/** Payments where no provider's sheet is to be had: a person decides how each one ends. */
export function StandInPayments({ children }: { children: ReactNode }) {
  const [payment, setPayment] = useState<StandInPayment | null>(null);
  const settle = useRef<((choice?: string) => void) | null>(null);

  const finish = (choice?: string) => {
    settle.current?.(choice);
    settle.current = null;
    setPayment(null);
  };

  const show = (shown: StandInPayment) => {
    finish();
    setPayment(shown);
    return new Promise<string | undefined>((resolve) => {
      settle.current = resolve;
    });
  };

  const payments: Payments = {
    payWithSheet: async ({ onError, ...sheet }): Promise<PaymentOutcome> => {
      const path = tillPath(sheet);
      let stage: 'initialize' | 'present' = 'initialize';
      try {
        const { amount, description } = await askTill<{ amount: number; description: string }>(path);
        stage = 'present';
        const choice = await show({
          title: description,
          amount,
          choices: { pay: ownText('pay'), fail: ownText('fail') },
        });
        if (!choice) return 'cancelled';
        if (choice === 'fail') throw new Error('The payment was made to fail');
        const report = () => askTill(`${path}/paid`, {});
        // A lost answer does not mean that no money was taken, so a provider's sheet asks again.
        await report().catch((error) => {
          if (error instanceof Refusal) throw error;
          return report();
        });
        return 'paid';
      } catch (error) {
        onError?.(error, stage);
        return 'failed';
      }
    },
    saveCard: async ({ checkoutId }) => {
      const choices = { card: ownText('saveCard'), emptyCard: ownText('saveEmptyCard') };
      const choice = await show({ title: ownText('saveCard'), choices });
      if (!choice) return false;
      return askTill(`cards/${encodeURIComponent(checkoutId)}/saved`, { hasMoney: choice === 'card' }).then(
        () => true,
        () => false,
      );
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
