import type { ReactNode } from 'react';

/** `unopened`: no sheet came up, so nothing was taken. After any other the money may be on its way. */
export type PaymentOutcome = 'paid' | 'cancelled' | 'failed' | 'unopened';

/** By what the provider knows a payment. Whoever has it can look at the payment, and pay it. */
export type PaymentKey =
  | {
      provider: 'STRIPE';
      clientSecret: string;
      /** The seller's own account, where the money goes to one. */
      stripeAccountId?: string;
    }
  | { provider: 'SUMUP'; checkoutId: string };

/** `pending`: the bank has not decided yet. */
export type PaymentState = 'paid' | 'pending' | 'unpaid';

interface SheetOptions {
  /** What went wrong, where it has. Not called on a cancel. */
  onError?: (error: unknown) => void;
}

interface SumUpCheckout {
  checkoutId: string;
  customerId?: string;
  cardHolderName?: string;
  language?: string;
}

export type StripePayment = SheetOptions & Extract<PaymentKey, { provider: 'STRIPE' }>;
export type SumUpPayment = SheetOptions & SumUpCheckout & { provider: 'SUMUP' };

export interface Payments {
  payWithSheet(payment: StripePayment | SumUpPayment): Promise<PaymentOutcome>;
  /** False where the person has closed the sheet; it fails where the card may not have been saved. */
  saveCard(checkout: SumUpCheckout): Promise<boolean>;
}

export interface PaymentProvidersProps {
  /** The seller's account at Stripe; "None" while nothing is being bought. */
  stripeAccountId?: string;
  /** Who pays: the sheet goes with them. */
  studentId?: number;
  children: ReactNode;
}
