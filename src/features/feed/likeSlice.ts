/*
 * Keeps the likes of one record at a time, page by page. A request for another record empties the
 * state and notes the new key. Answers and failures carry the params of their request and are
 * ignored once that key has changed, so a slow answer cannot mix two records.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ID } from '#/core/requests/actionTypes';
import { isNewList } from '#/core/requests/isNewList';
import { listOf } from '#/core/requests/listOf';
import { LikeActions } from './actions';
import type { LikeDTO } from './types';

/** Who liked the record whose likes were asked for last. */
export interface LikeState {
  /**
   * Null until likes are first asked for.
   */
  entityKey: string | null;
  list: LikeDTO[];
  isLoading: boolean;
  page: number;
  isLastPage: boolean;
  /** The last page asked for did not come. */
  failed: boolean;
}

declare module '#/core/rootState' {
  interface RootState {
    like: LikeState;
  }
}

const INITIAL_STATE: LikeState = {
  entityKey: null,
  list: [],
  isLoading: false,
  page: 0,
  isLastPage: false,
  failed: false,
};

export const likeReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(LikeActions.onGetLikeRequest, (state, { params }) => {
      const entityKey = ID(params);
      // The old list goes at once, so another record's likes are not shown while these load.
      if (state.entityKey !== entityKey) return { ...INITIAL_STATE, entityKey, isLoading: true };
      state.isLoading = true;
      state.failed = false;
    })
    .addCase(LikeActions.onGetLikeFailure, (state, { params }) => {
      if (state.entityKey !== ID(params)) return;
      state.isLoading = false;
      state.failed = true;
    })
    .addCase(LikeActions.onGetLikeSuccess, (state, { payload, params }) => {
      if (state.entityKey !== ID(params)) return;
      const earlier = isNewList({ payload, params }) ? [] : state.list;
      // Pages can overlap when likes are added in between: with 3, 2 held, a page of 2, 1 adds
      // only 1.
      const known = new Set(earlier.map(({ id }) => id));
      state.list = [...earlier, ...listOf(payload.content).filter(({ id }) => !known.has(id))];
      state.isLoading = false;
      state.isLastPage = payload.last;
      state.page = payload.number;
    }),
);
