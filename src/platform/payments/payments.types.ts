import type { ReactNode } from 'react';

export type PaymentOutcome = 'paid' | 'cancelled' | 'failed';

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

export type StripePayment = SheetOptions & { provider: 'STRIPE'; clientSecret: string };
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
