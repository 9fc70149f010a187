import { createReducer } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { POST, USER, ZELEVENT } from '#/core/requests/actionTypes';
import { STORE_RESTORED, STORE_WRITTEN } from '#/core/store';
import type { Page } from '#/core/usePages';
import { FeedActions, InspirationActions } from './actions';
import { beginsAnew, readFeed, withoutRepeats } from './feedEntries';
import { handleGone } from './handleGone';
import { handleReactions } from './reactions';
import type { DeletedPost, EntityTarget, EventTeaser, FeedItemDTO, InspirationDTO, PostDTO } from './types';

/** Of the list, on the device: what shows at once at the next start. */
const KEPT_ENTRIES = 20;

export const NEVER = '1900-01-01T00:00:00.000Z';

interface UserEvents {
  zelEventFollowing: EventTeaser[];
  zelEventAttending: EventTeaser[];
  zelEventPromoting: EventTeaser[];
  zelEventsRecommendation: EventTeaser[];
}

export interface FeedState {
  list: FeedItemDTO[];
  loading: boolean;
  /** The last page that the list holds whole. */
  page: number;
  /** The last page held something, so there may be another. */
  canLoad: boolean;
  /** Stockholm's wall clock when the list came. */
  lastFetched: string;
  userEvents: UserEvents;
  /** Event ids that the feed's events card shows, and how many there are in all. */
  userEventRecommendations: number[];
  userEventRecommendationsCnt: number;
  /** Event ids on the screen of recommended events. */
  userEventsScreen: number[];
  /** Where among the entries the card of deals goes. */
  randomZelDealIdx: number | null;
}

declare module '#/core/rootState' {
  interface RootState {
    feed: FeedState;
  }
}

const INITIAL_STATE: FeedState = {
  list: [],
  loading: false,
  page: 0,
  canLoad: true,
  lastFetched: NEVER,
  userEvents: { zelEventFollowing: [], zelEventAttending: [], zelEventPromoting: [], zelEventsRecommendation: [] },
  userEventRecommendations: [],
  userEventRecommendationsCnt: 0,
  userEventsScreen: [],
  randomZelDealIdx: null,
};

/** What can be liked and commented on of an entry. */
function postsIn(entry: FeedItemDTO): (PostDTO | InspirationDTO | null | undefined)[] {
  switch (entry.feedPostType) {
    case 'studentPost':
    case 'instagramPost':
    case 'companyPost':
    case 'inspiration':
      return [entry.object];
    case 'multipleInspirations':
      return entry.objects ?? [];
    default:
      return [];
  }
}

const isPost =
  ({ entityType, entityId }: EntityTarget) =>
  (record: PostDTO | InspirationDTO | null | undefined) =>
    record?.targetEntityType === entityType && String(record.id) === String(entityId);

/** Records are stored with the list, and shown from there after a restart. */
const recordsOf = ({ list }: FeedState, target: EntityTarget) => list.flatMap(postsIn).filter(isPost(target));

const removePost = (state: FeedState, post: EntityTarget) => {
  const left = state.list.filter((entry) => !postsIn(entry).some(isPost(post)));
  // What follows has moved up by one, into the last page: it is to be asked for again.
  if (left.length < state.list.length) state.page = Math.max(-1, state.page - 1);
  state.list = left;
};

const removeDeleted = (state: FeedState, { payload: { id, targetEntityType } }: { payload: DeletedPost }) =>
  removePost(state, { entityType: targetEntityType, entityId: id });

export const feedReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(STORE_RESTORED, (state) => {
      state.list = readFeed(state.list);
    })
    .addCase(STORE_WRITTEN, (state) => {
      if (state.list.length <= KEPT_ENTRIES) return;
      Object.assign(state, { list: state.list.slice(0, KEPT_ENTRIES), page: 0, canLoad: true });
    })
    .addCase(FeedActions.onGetFeedRequest, (state) => {
      state.loading = true;
    })
    .addCase(FeedActions.onGetFeedFailure, (state) => {
      state.loading = false;
    })
    .addCase(FeedActions.onGetFeedSuccess, (state, { payload, params }) => {
      const { list, page, timestamp, fromCache } = payload;
      const isNew = beginsAnew(page, params);
      if (isNew || fromCache) state.randomZelDealIdx = Math.floor(Math.random() * Math.min(list.length + 1, 3));
      // The other slices take their records out of what this one holds already.
      if (fromCache) return;
      state.list = isNew ? list : withoutRepeats([...state.list, ...list]);
      state.page = page;
      state.loading = false;
      state.canLoad = list.length > 0;
      if (isNew) state.lastFetched = timestamp;
    })
    .addCase(success<FeedItemDTO>(USER.CREATE_STUDENT_POST_SUCCESS), (state, { payload }) => {
      if (payload?.feedPostType) state.list = withoutRepeats([payload, ...state.list]);
    })
    .addCase(success<DeletedPost>(USER.DELETE_STUDENT_POST_SUCCESS), removeDeleted)
    .addCase(success<DeletedPost>(POST.DELETE_INSTAGRAM_POST_SUCCESS), removeDeleted)
    .addCase(InspirationActions.onSetInspirationCaptionSuccess, (state, { payload: { inspirationId, caption } }) => {
      for (const picture of recordsOf(state, { entityType: 'INSPIRATION', entityId: inspirationId })) {
        if (picture) picture.caption = caption;
      }
    })
    .addCase(success<{ id?: number }>(USER.ADD_GIVEN_CHARACTERISTICS_SUCCESS), (state, { payload }) => {
      const asksForThem = ({ feedPostType, object }: FeedItemDTO) =>
        feedPostType === 'zelTraitStudent' && object?.id === payload.id;
      state.list = state.list.filter((entry) => !asksForThem(entry));
    })
    .addCase(success<Partial<UserEvents>>(ZELEVENT.GET_USER_SUCCESS), (state, { payload }) => {
      state.userEvents = {
        zelEventFollowing: payload?.zelEventFollowing ?? [],
        zelEventAttending: payload?.zelEventAttending ?? [],
        zelEventPromoting: payload?.zelEventPromoting ?? [],
        zelEventsRecommendation: payload?.zelEventsRecommendation ?? [],
      };
    })
    .addCase(
      success<Page<EventTeaser> & { first?: boolean; fromFeed?: boolean }, { fromFeed?: boolean }>(
        ZELEVENT.GET_RECOMMENDATIONS_SUCCESS,
      ),
      (state, { payload, params }) => {
        const ids = (payload?.content ?? []).map(({ zelEventId }) => zelEventId);
        const merged = (held: number[]) => (payload?.first ? ids : [...held.filter((id) => !ids.includes(id)), ...ids]);
        if (payload?.fromFeed ?? params.fromFeed) {
          state.userEventRecommendations = merged(state.userEventRecommendations);
          state.userEventRecommendationsCnt = payload?.totalElements ?? 0;
        } else state.userEventsScreen = merged(state.userEventsScreen);
      },
    );
  handleReactions(builder, recordsOf);
  handleGone(builder, removePost);
});
