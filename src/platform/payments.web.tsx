import type { PaymentProvidersProps } from './payments.types';
import { StandInPayments } from './StandInPayments';

export const PaymentProviders = ({ children }: PaymentProvidersProps) => <StandInPayments>{children}</StandInPayments>;

export { useStandInPayments as usePayments } from './StandInPayments';
