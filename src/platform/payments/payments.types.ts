import type { ReactNode } from 'react';

export type PaymentOutcome = 'paid' | 'cancelled' | 'failed';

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
  /** What went wrong, and whether the sheet was still being prepared or already in sight. Not called on a cancel. */
  onError?: (error: unknown, stage: 'initialize' | 'present') => void;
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
  /** True when the card was saved. */
  saveCard(checkout: SumUpCheckout): Promise<boolean>;
}

export interface PaymentProvidersProps {
  /** The seller's account at Stripe; "None" while nothing is being bought. */
  stripeAccountId?: string;
  children: ReactNode;
}
