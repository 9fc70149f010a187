import type { PaymentProvidersProps } from './payments.types';
import { StandInPayments } from './StandInPayments';

export const PaymentProviders = ({ children }: PaymentProvidersProps) => <StandInPayments>{children}</StandInPayments>;

export const returnToPayment = (_link: string): boolean => false;

export { useStandInPayments as usePayments } from './StandInPayments';
