import type { PaymentKey, PaymentState } from '#/platform/payments/payments.types';

/** A payment whose sheet was opened, and of which nobody knows for good yet how it has ended. */
export interface BegunPayment {
  key: PaymentKey;
  /** As the service's calls name it. */
  subject: Record<string, number>;
  /** The last word of it, from its sheet or its provider. */
  state?: Exclude<PaymentState, 'unpaid'>;
  /** One that was still open when the student chose to pay anyway. */
  earlier?: BegunPayment;
}
