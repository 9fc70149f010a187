import { useEffect, useState } from 'react';
import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import type { RootState } from '#/core/rootState';
import { getState } from '#/core/store';
import { FeedActions } from './actions';
import { identityOf, withoutRepeats } from './feedEntries';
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

interface Shown {
  list: FeedItemDTO[];
  /** When the list began anew. */
  since: string;
  hasEvents: boolean;
  /** Deals stand first, or close behind the student's events. */
  dealPlace: number | null;
}

const newestSelector = ({ feed, productOffer }: RootState): Shown => {
  const hasEvents = feed.userEventRecommendations.length > 0;
  const dealPlace = hasEvents ? feed.randomZelDealIdx : 0;
  return {
    list: feed.list,
    since: feed.lastFetched,
    hasEvents,
    dealPlace: productOffer.recommendations.length > 0 ? dealPlace : null,
  };
};

/** A post's card follows the store by itself, so a like on it leaves the list as it is. */
const isSame = (a: Shown, b: Shown) =>
  a.since === b.since &&
  a.hasEvents === b.hasEvents &&
  a.dealPlace === b.dealPlace &&
  a.list.length === b.list.length &&
  a.list.every((entry, index) => identityOf(entry) === identityOf(b.list[index]));

/** Whatever comes while somebody reads stands below. Only what is taken out of the list goes. */
function readOn(shown: Shown, before: Shown, now: Shown): Shown {
  const left = new Set(now.list.map(identityOf));
  const gone = now.since === before.since ? before.list.map(identityOf).filter((entry) => !left.has(entry)) : [];
  const kept = shown.list.filter((entry) => !gone.includes(identityOf(entry)));
  return { ...shown, list: withoutRepeats([...kept, ...now.list]) };
}

/**
 * Everybody's feed, as it is shown. What the last run left shows at once while it is fresh; an old one only when no
 * newer one is to be had soon. Nothing moves under the finger: what is new takes its place once the student is back at
 * the top.
 */
export function useFeed(): FeedPages & Omit<Shown, 'since'> & { onReading: (isReading: boolean) => void } {
  const [startsFresh] = useState(() => isFresh(getState().feed));
  const [isAwaited, setAwaited] = useState(!startsFresh);
  const [isReading, setReading] = useState(false);
  const newest = useAppSelector(newestSelector, isSame);
  const [{ shown, known }, setShown] = useState({ shown: newest, known: newest });
  const page = useAppSelector((state) => state.feed.page);
  const canLoad = useAppSelector((state) => state.feed.canLoad);

  if (newest !== known || (!isReading && newest !== shown)) {
    setShown({ shown: isReading ? readOn(shown, known, newest) : newest, known: newest });
  }

  useEffect(() => {
    const timer = setTimeout(() => setAwaited(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return {
    list: isAwaited ? [] : shown.list,
    hasEvents: shown.hasEvents,
    dealPlace: shown.dealPlace,
    onReading: setReading,
    page,
    canLoad,
    isFresh: startsFresh,
    request: (asked, cb) =>
      FeedActions.onGetFeedRequest(asked, (error) => {
        setAwaited(false);
        cb(error);
      }),
  };
}
