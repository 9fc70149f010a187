import { useEffect, useState } from 'react';
import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { getState } from '#/core/store';
import { FeedActions } from './actions';
import type { FeedItemDTO } from './types';

const FRESH_FOR = 15 * 60_000;

/** A time that lies ahead is that of a clock since put right. */
function isFresh(lastFetched: string) {
  const age = -getDateDiffFromNow(lastFetched);
  return age > 0 && age <= FRESH_FOR;
}

/** A post's card follows the store by itself, so a like on it leaves the list as it is. */
const sameEntry = (a: FeedItemDTO, b: FeedItemDTO) =>
  a === b || (a.feedPostType === b.feedPostType && a.object?.id !== undefined && a.object.id === b.object?.id);
const sameList = (a: FeedItemDTO[], b: FeedItemDTO[]) =>
  a.length === b.length && a.every((entry, index) => sameEntry(entry, b[index]));

/**
 * The feed: what the last run left shows at once, and is fetched anew when it has grown old. A list that fails keeps
 * what it shows.
 */
export function useFeed() {
  const dispatch = useAppDispatch();
  const list = useAppSelector((state) => state.feed.list, sameList);
  const isLoading = useAppSelector((state) => state.feed.loading);
  const [isReady, setReady] = useState(false);
  const [failed, setFailed] = useState<'list' | 'page' | null>(null);

  const load = (page: number, onFailed?: (error: unknown) => void) => {
    setFailed(null);
    dispatch(
      FeedActions.onGetFeedRequest({ page }, (error, data) => {
        if (data && !data.updateRequired) setReady(true);
        else setFailed(page === 0 ? 'list' : 'page');
        if (error) onFailed?.(error);
      }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the feed first shows
  useEffect(() => {
    const stored = getState().feed;
    if (stored.list.length > 0) {
      // The records that the cards read are not kept with the feed, so they are taken out of it again.
      dispatch(
        FeedActions.onGetFeedSuccess({ list: stored.list, page: 0, timestamp: stored.lastFetched, fromCache: true }),
      );
      setReady(true);
    }
    if (stored.list.length === 0 || !isFresh(stored.lastFetched)) load(0);
  }, []);

  return {
    list,
    isLoading,
    isReady,
    failed,
    refresh: (onFailed?: (error: unknown) => void) => load(0, onFailed),
    loadMore: () => {
      const { loading, canLoad, page } = getState().feed;
      if (!loading && canLoad) load(page + 1);
    },
  };
}
