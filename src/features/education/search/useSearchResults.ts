import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { getState } from '#/core/store';
import type { Pages } from '#/core/usePages';
import { SearchActions } from '../actions';
import type { SearchResultDTO } from '../types';
import type { SearchCategory } from './SearchCategoryButtons';

/** Everything by that name, of one kind or of all. */
export function useSearchResults(text: string, category: SearchCategory): Omit<Pages<SearchResultDTO>, 'setItems'> {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { list, isLoading, page, isLastPage, error } = useAppSelector(({ search }) => search);

  const load = (wanted: number) => {
    const entityTypes = category ? [category] : [];
    dispatch(SearchActions.onSearchRequest({ searchValue: text, entityTypes, page: wanted }));
  };

  const isOwn = () => {
    const { searchValue, entityTypes } = getState().search;
    return searchValue === text && entityTypes.join() === category;
  };

  // What was found stands on the way back from a result, unless another search was opened in between.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is typed here is asked for below
  useEffect(() => {
    if (isFocused && !isOwn()) dispatch(SearchActions.onResetSearchRequest());
  }, [isFocused]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the text and its kind say what is asked for
  useEffect(() => {
    if (!isFocused || isOwn()) return;
    if (text) load(0);
    else dispatch(SearchActions.onResetSearchRequest());
  }, [isFocused, text, category]);

  return {
    items: category ? list.filter(({ entityType }) => entityType === category) : list,
    loading: isLoading && page === 0,
    refreshing: false,
    loadingMore: isLoading && page > 0,
    error,
    isOld: error !== null && page === 0,
    isLast: isLastPage && !isLoading,
    total: undefined,
    loadMore: () => {
      if (!isLoading && (error || !isLastPage)) load(error ? page : page + 1);
    },
    refresh: () => load(0),
  };
}
