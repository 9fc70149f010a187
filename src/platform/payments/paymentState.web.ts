export { getTillState as getPaymentState } from './till';
