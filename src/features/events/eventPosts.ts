import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { STUDENT_POST_ID, USER } from '#/core/requests/actionTypes';
import { ZelNowActions } from '#/features/feed/actions';
import { countPinned, withNewPost, withoutPost, withPostPage } from '#/features/feed/pinnedPosts';
import type { DeletedPost, FeedItemOf } from '#/features/feed/types';
import { ZelEventActions } from './actions';
import { eventOf, idOf, type ZelEventState } from './eventRecords';
import type { StoredEvent } from './types';

const orderOf = ({ zelEventPosts, numberOfPinnedPosts }: StoredEvent) => ({
  keys: zelEventPosts,
  pinned: numberOfPinnedPosts,
});

/** Which posts an event shows, in which order. The posts themselves lie with all others. */
export const handleEventPosts = (builder: ActionReducerMapBuilder<ZelEventState>) =>
  builder
    .addCase(ZelEventActions.onGetZelEventFeedSuccess, (state, { payload }) => {
      const { zelEventPosts, zelEventId, size, page } = payload;
      const event = eventOf(state, zelEventId);
      const { keys, pinned } = withPostPage(orderOf(event), zelEventPosts, page);
      event.zelEventPosts = keys;
      event.numberOfPinnedPosts = pinned;
      event.zelEventPostsCanLoad = zelEventPosts.length >= size;
      event.zelEventPostsPage = page;
    })
    .addCase(success<FeedItemOf<'studentPost'>>(USER.CREATE_STUDENT_POST_SUCCESS), ({ items }, { payload }) => {
      const post = payload.object;
      const event = post?.zelEvent && items[idOf(post.zelEvent) ?? 0];
      if (post && event) event.zelEventPosts = withNewPost(orderOf(event), STUDENT_POST_ID(post));
    })
    .addCase(success<DeletedPost>(USER.DELETE_STUDENT_POST_SUCCESS), ({ items }, { payload }) => {
      const event = items[payload.zelEventId ?? 0];
      if (!event) return;
      const { keys, page } = withoutPost(STUDENT_POST_ID(payload), event.zelEventPosts, event.zelEventPostsPage);
      Object.assign(event, { zelEventPosts: keys, zelEventPostsPage: page });
    })
    .addCase(ZelNowActions.onSetZelNowImportantSuccess, ({ items }, { payload: { zelEvent, important } }) => {
      const event = zelEvent && items[idOf(zelEvent) ?? 0];
      if (event) countPinned(event, important ? 1 : -1);
    });
