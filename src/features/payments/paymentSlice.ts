import { createReducer } from '@reduxjs/toolkit';
import { PaymentActions } from './actions';
import type { BegunPayment } from './types';

export interface PaymentsState {
  /** By what is paid for, see `begunPayments.ts`. */
  begun: Record<string, BegunPayment>;
}

declare module '#/core/rootState' {
  interface RootState {
    payment: PaymentsState;
  }
}

const INITIAL_STATE: PaymentsState = { begun: {} };

/** Apart from memberships and orders: no answer of the service changes it, and it is stored encrypted for its keys. */
export const paymentReducer = createReducer(INITIAL_STATE, (builder) =>
  builder.addCase(PaymentActions.onKeepPaymentSuccess, (state, { payload: { purchase, payment } }) => {
    const { [purchase]: _, ...others } = state.begun;
    if (payment) return { begun: { ...others, [purchase]: payment } };
    // Once all are settled the device keeps nothing of them.
    return Object.keys(others).length > 0 ? { begun: others } : INITIAL_STATE;
  }),
);
