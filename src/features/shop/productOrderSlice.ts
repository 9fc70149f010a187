import { createReducer } from '@reduxjs/toolkit';

export interface OrderDTO {
  orderId: number;
  useSavedCard?: boolean;
  orderItems?: { quantity?: number }[];
}

export interface ProductOrderState {
  items: Record<string, OrderDTO>;
  cartOrderIds: number[];
  paidOrderIds: number[];
}

declare module '#/core/rootState' {
  interface RootState {
    productOrder: ProductOrderState;
  }
}

const INITIAL_STATE: ProductOrderState = { items: {}, cartOrderIds: [], paidOrderIds: [] };

export const productOrderReducer = createReducer(INITIAL_STATE, () => {});
