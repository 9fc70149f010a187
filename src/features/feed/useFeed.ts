import { useEffect, useState } from 'react';
import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { getState } from '#/core/store';
import { FeedActions } from './actions';
import type { FeedItemDTO } from './types';
import type { FeedPages } from './useFeedPages';

/** So long nobody asks anew for what stands in the feed. */
export const FRESH_FOR = 15 * 60_000;

/** A time that lies ahead is that of a clock since put right. */
function isFresh({ list, lastFetched }: { list: FeedItemDTO[]; lastFetched: string }) {
  const age = -getDateDiffFromNow(lastFetched);
  return list.length > 0 && age > 0 && age <= FRESH_FOR;
}

/** Whoever has waited this long for new posts would rather read old ones. */
const PATIENCE_MS = 5000;

/** A post's card follows the store by itself, so a like on it leaves the list as it is. */
const sameEntry = (a: FeedItemDTO, b: FeedItemDTO) =>
  a === b || (a.feedPostType === b.feedPostType && a.object?.id !== undefined && a.object.id === b.object?.id);
const sameList = (a: FeedItemDTO[], b: FeedItemDTO[]) =>
  a.length === b.length && a.every((entry, index) => sameEntry(entry, b[index]));

/**
 * Everybody's feed. What the last run left shows at once while it is fresh; an old one only when no newer one is to be
 * had soon, so that nothing changes under the finger.
 */
export function useFeed(): FeedPages & { list: FeedItemDTO[]; isRenewing: boolean } {
  const [startsFresh] = useState(() => isFresh(getState().feed));
  const [isShown, setShown] = useState(startsFresh);
  const [isRenewing, setRenewing] = useState(!startsFresh);
  const list = useAppSelector((state) => state.feed.list, sameList);
  const page = useAppSelector((state) => state.feed.page);
  const canLoad = useAppSelector((state) => state.feed.canLoad);

  useEffect(() => {
    const timer = setTimeout(() => setShown(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return {
    list: isShown ? list : [],
    page,
    canLoad,
    isFresh: startsFresh,
    /** The list will be another one, all at once. */
    isRenewing,
    request: (asked, cb) =>
      FeedActions.onGetFeedRequest(asked, (error) => {
        setShown(true);
        setRenewing(false);
        cb(error);
      }),
  };
}
