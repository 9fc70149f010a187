import { success } from '#/core/requests/actions';
import { PAYMENT } from '#/core/requests/actionTypes';
import type { BegunPayment } from './types';

export const PaymentActions = {
  /** What the app keeps of a payment until it knows how that has ended; nothing after that. */
  onKeepPaymentSuccess: success<{ purchase: string; payment?: BegunPayment }>(PAYMENT.KEEP_SUCCESS),
};
