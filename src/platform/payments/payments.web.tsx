/**
 * No payment link comes back here, so callers handle every link themselves.
 */
export const returnToPayment = (_link: string): boolean => false;

export { StandInPayments as PaymentProviders, useStandInPayments as usePayments } from './StandInPayments';
