/*
 * Keeps the one current search in the store. A request records what is wanted, a success adds what
 * was found, and a failure records the error. The wanted search and the answered one are held
 * apart, so older results can stay on screen while a new answer is awaited.
 */
import { createReducer } from '@reduxjs/toolkit';
import { listOf } from '#/core/requests/listOf';
import type { RequestError } from '#/core/requests/RequestError';
import { SearchActions } from './actions';
import { keyOf } from './search/keyOf';
import type { SearchEntityType, SearchResultDTO } from './types';

/** The search that was asked for last, and what it has found so far. */
export interface SearchState {
  searchValue: string;
  /** None: all. */
  entityTypes: SearchEntityType[];
  list: SearchResultDTO[];
  /** The search that the list answers. */
  answered: string;
  isLoading: boolean;
  error: RequestError | null;
  /** The last one asked for. */
  page: number;
  isLastPage: boolean;
}

declare module '#/core/rootState' {
  interface RootState {
    search: SearchState;
  }
}

const INITIAL_STATE: SearchState = {
  searchValue: '',
  entityTypes: [],
  list: [],
  answered: '',
  isLoading: false,
  error: null,
  page: 0,
  isLastPage: false,
};

/**
 * The types are joined by commas: COURSE with the text "math" gives "COURSE math", and a search of
 * all kinds gives " math".
 */
const nameOf = ({ searchValue, entityTypes }: SearchState) => `${entityTypes} ${searchValue}`;

export const searchReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    // What an earlier text has found stays until there is something else to show.
    .addCase(SearchActions.onSearchRequest, (state, { params: { searchValue, entityTypes = [], page = 0 } }) => {
      Object.assign(state, { searchValue, entityTypes, page, isLoading: true, error: null });
    })
    .addCase(SearchActions.onSearchSuccess, (state, { payload, params }) => {
      // An answer to an earlier text is dropped whole; the loading flag stays on for the newer
      // request.
      if (params.searchValue !== state.searchValue) return;
      const { number = 0, last } = payload;
      // Page 0 replaces the list, later pages are added to it.
      const before = number === 0 ? [] : state.list;
      // Results can shift between pages while the student scrolls. One that an earlier page
      // already brought is left out, as a second row with the same key would confuse the list.
      const known = new Set(before.map(keyOf));
      const list = [
        ...before,
        ...listOf<SearchResultDTO>(payload.content).filter((result) => !known.has(keyOf(result))),
      ];
      Object.assign(state, { list, answered: nameOf(state), page: number, isLastPage: last, isLoading: false });
    })
    .addCase(SearchActions.onSearchFailure, (state, { error, params }) => {
      if (params.searchValue !== state.searchValue) return;
      // The page stays at the one that failed, so loadMore asks for page 2 again and not for page
      // 3.
      Object.assign(state, { error, isLoading: false });
      // A failed later page keeps the rows of its own search; rows of another search go.
      if (state.answered !== nameOf(state)) state.list = [];
    })
    .addCase(SearchActions.onResetSearchRequest, () => INITIAL_STATE),
);
