import type { AppStore } from '#/core/store';
import { FeedActions } from './actions';

/**
 * The records that the feed's cards read are kept with the feed alone. At a start they go back to their own places
 * before the first drawing, or the cards would be drawn twice: empty, then with them.
 */
export function takeOutRecords({ dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>) {
  const { list, page, lastFetched: timestamp } = getState().feed;
  if (list.length > 0) dispatch(FeedActions.onGetFeedSuccess({ list, page, timestamp, fromCache: true }));
}
