import type { PaymentKey, PaymentState } from '#/platform/payments/payments.types';

/** A payment whose sheet was opened, and of which nobody knows for good yet how it has ended. */
export interface BegunPayment {
  key: PaymentKey;
  /** As the service's calls name it. */
  subject: Record<string, number>;
  /** What was on the bill, where that can change before the money is taken. */
  contents?: string;
  /** Who pays: a payment outlives the session. */
  studentId?: number;
  /** The last word of it, from its sheet or its provider, */
  state?: Exclude<PaymentState, 'unpaid'>;
  /** and since when it is the same. */
  since?: number;
  /** One that was still open when the student chose to pay anyway. */
  earlier?: BegunPayment;
}

/** How something stands that is to be paid, and so what its buyer can do, or has to know. */
export type Standing =
  /** It is bought, or paid for; */
  | 'paid'
  /** it can be paid, */
  | 'payable'
  /** or no longer. */
  | 'gone'
  /** A payment was begun: the bank has refused what its sheet had taken for paid, as its buyer has heard by then, */
  | 'refused'
  /** it has not decided, */
  | 'pending'
  /** or nobody can tell. */
  | 'unknown'
  /** The service can't be reached. */
  | 'offline';

/** It may be paid by now: who pays once more does so at their own risk. */
export const isUndecided = (standing: string | undefined): standing is 'pending' | 'unknown' =>
  standing === 'pending' || standing === 'unknown';
