import { createReducer, type Draft } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { USER } from '#/core/requests/actionTypes';
import { isNewList } from '#/core/requests/isNewList';
import { unique } from '#/core/unique';
import type { Page } from '#/core/usePages';
import { ZelProductActions } from '../actions';
import type { CheckInResult, StudentDynamicInfoDTO, TransactionDTO, UserProductDTO } from '../types';

interface ProductItemState {
  /** Bought tickets and products. */
  items: Record<string, UserProductDTO>;
}

interface UserDynamicInfoState {
  items: Record<string, StudentDynamicInfoDTO>;
}

interface TransactionState {
  items: Record<string, TransactionDTO>;
  userTransactionIds: number[];
  currentPage: number;
  isLast: boolean;
}

declare module '#/core/rootState' {
  interface RootState {
    productItem: ProductItemState;
    userDynamicInfo: UserDynamicInfoState;
    transaction: TransactionState;
  }
}

function keep({ items }: Draft<ProductItemState>, products: UserProductDTO[] | undefined) {
  for (const product of products ?? []) {
    if (product.userProductId) items[product.userProductId] = { ...items[product.userProductId], ...product };
  }
}

const keepPage = (state: Draft<ProductItemState>, { payload }: { payload: { content?: UserProductDTO[] } }) =>
  keep(state, payload.content);

/** A refusal brings the record too, as it is by now. The answer names the offer only in short. */
function checked({ items }: Draft<ProductItemState>, { payload: { userProduct } }: { payload: CheckInResult }) {
  if (!userProduct) return;
  const { userProductId, productOffer } = userProduct;
  items[userProductId] = { ...userProduct, productOffer: items[userProductId]?.productOffer ?? productOffer };
}

export const productItemReducer = createReducer<ProductItemState>({ items: {} }, (builder) =>
  builder
    .addCase(ZelProductActions.onSearchProductItemSuccess, keepPage)
    .addCase(ZelProductActions.onGetUserProductsSuccess, keepPage)
    .addCase(ZelProductActions.onGetUserTicketsSuccess, keepPage)
    .addCase(ZelProductActions.onGetEntityUserProductsSuccess, (state, { payload }) => keep(state, payload))
    .addCase(ZelProductActions.onUseProductSuccess, checked)
    .addCase(ZelProductActions.onUnUseProductSuccess, checked)
    .addCase(ZelProductActions.onShareProductSuccess, ({ items }, { params }) => {
      const { userProductId, studentId, firstName, lastName, pictureUrl } = params;
      const student = { studentId, firstName, lastName, pictureUrl };
      items[userProductId] = { ...items[userProductId], userProductId, student };
    }),
);

export const userDynamicInfoReducer = createReducer<UserDynamicInfoState>({ items: {} }, (builder) =>
  builder.addCase(ZelProductActions.onGetUserDynamicInfoSuccess, ({ items }, { payload }) => {
    items[payload.studentDynamicInfoId] = payload;
  }),
);

export const transactionReducer = createReducer<TransactionState>(
  { items: {}, userTransactionIds: [], currentPage: 0, isLast: false },
  (builder) =>
    builder.addCase(success<Page<TransactionDTO>>(USER.GET_TRANSACTIONS_SUCCESS), (state, { payload, params }) => {
      for (const entry of payload.content) {
        state.items[entry.transactionId] = { ...state.items[entry.transactionId], ...entry };
      }
      const earlier = isNewList({ payload, params }) ? [] : state.userTransactionIds;
      const listed = payload.content.map(({ transactionId }) => transactionId);
      state.userTransactionIds = unique([...earlier, ...listed]);
      state.currentPage = payload.number;
      state.isLast = payload.last;
    }),
);
