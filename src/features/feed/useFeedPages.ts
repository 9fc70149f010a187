import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { useAppDispatch } from '#/core/hooks';
import type { RequestCallback } from '#/core/requests/actions';
import type { FailedOutcome } from '#/core/requests/RequestError';
import type { LoadState } from '#/core/useLoad';

export interface FeedPages {
  /** Asks for a page of posts. The store keeps what comes, in place of what it holds or after it. */
  request: (asked: { page: number; isMore: boolean }, cb: RequestCallback<unknown>) => UnknownAction;
  /** The last page that the store holds whole. Where a post was taken out it is the one before: the next has moved up. */
  page?: number;
  /** Another page may follow. */
  canLoad?: boolean;
  /** What the store holds is new enough to begin with: page 0 is asked for only when the student wants it. */
  isFresh?: boolean;
}

/** So many pages in a row without anything new are as good as the end. */
const PATIENCE = 5;

/** Pages of posts that the store keeps; `count` says how many posts it holds. */
export function useFeedPages({ request, page = 0, canLoad = true, isFresh = false }: FeedPages, count: number) {
  const dispatch = useAppDispatch();
  const [{ state, asked, isMore, first, known, refreshFailure }, setState] = useState({
    state: (isFresh ? 'done' : 'loading') as LoadState,
    asked: 0,
    /** The student reads on; else the list begins anew. */
    isMore: false,
    /** Where the student reached the end; pages after it were asked for because that one brought nothing new. */
    first: 0,
    known: 0,
    refreshFailure: null as FailedOutcome | null,
  });

  const load = (page: number, isMore = false, first = page) => {
    setState({ state: 'loading', asked: page, isMore, first, known: count, refreshFailure });
    dispatch(
      request({ page, isMore }, (error) =>
        setState((before) => ({
          ...before,
          state: error?.outcome ?? 'done',
          refreshFailure: isMore ? before.refreshFailure : (error?.outcome ?? null),
        })),
      ),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the list first shows
  useEffect(() => {
    if (!isFresh) load(0);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each time a page has come
  useEffect(() => {
    // Posts move on while they are read, so a page can hold only known ones. The list has not grown then, and its end
    // would not be reached anew.
    const isRepeat = state === 'done' && isMore && count === known;
    if (isRepeat && canLoad && asked - first < PATIENCE) load(asked + 1, true, first);
  }, [state]);

  return {
    isLoading: state === 'loading',
    isRefreshing: state === 'loading' && !isMore,
    /** Why the newest posts did not come, */
    refreshFailure,
    /** or the page after the last one. */
    moreFailure: isMore && state !== 'loading' && state !== 'done' ? state : null,
    refresh: () => load(0),
    loadMore: () => {
      if (state !== 'loading' && canLoad) load(page + 1, true);
    },
  };
}
