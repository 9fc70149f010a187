import { createReducer } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { COMPANY, ID, USER, ZELCLUB, ZELEVENT } from '#/core/requests/actionTypes';
import { FeedActions } from './actions';
import { handleGone } from './handleGone';
import { keepPost, keepPosts, type PostEntries } from './keepPosts';
import { handleReactions } from './reactions';
import type { ClubSummary, EventSummary, FeedItemOf, PostDTO, PostEntityType, StudentPostDTO } from './types';

export interface ZelNowState {
  /** Short posts and Instagram posts, by their kind and number. */
  items: Record<string, PostDTO>;
}

declare module '#/core/rootState' {
  interface RootState {
    zelNow: ZelNowState;
  }
}

const INITIAL_STATE: ZelNowState = { items: {} };

const KINDS: PostEntityType[] = ['STUDENT_POST', 'INSTAGRAM_POST'];

type PostAnswer = FeedItemOf<'studentPost'> | StudentPostDTO;

/** A new post comes as an entry of the feed, a fetched one as itself. */
const keepAnswer = ({ items }: ZelNowState, { payload }: { payload: PostAnswer | '' }) =>
  keepPost(items, KINDS, payload && 'object' in payload ? payload.object : payload);

export const zelNowReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(FeedActions.onGetFeedSuccess, ({ items }, { payload }) =>
      keepPosts(items, KINDS, payload.list, payload.fromCache),
    )
    .addCase(success<{ zelClubPosts?: PostEntries }>(ZELCLUB.GET_FEED_SUCCESS), ({ items }, { payload }) =>
      keepPosts(items, KINDS, payload.zelClubPosts),
    )
    .addCase(success<{ zelEventPosts?: PostEntries }>(ZELEVENT.GET_FEED_SUCCESS), ({ items }, { payload }) =>
      keepPosts(items, KINDS, payload.zelEventPosts),
    )
    .addCase(success<{ res?: PostEntries }>(COMPANY.GET_FEED_SUCCESS), ({ items }, { payload }) =>
      keepPosts(items, KINDS, payload.res),
    )
    // Its posts carry a club's name and logo with them.
    .addCase(success<ClubSummary>(ZELCLUB.UPDATE_SUCCESS), ({ items }, { payload: { id, zelClubName, logo } }) => {
      for (const post of Object.values(items)) {
        if (post.targetEntityType === 'COMPANY_POST') continue;
        const event = post.targetEntityType === 'STUDENT_POST' ? post.zelEvent : null;
        for (const club of [post.zelClub, event?.zelClub]) {
          if (club?.id === id) Object.assign(club, { zelClubName, logo });
        }
      }
    })
    .addCase(success<EventSummary>(ZELEVENT.UPDATE_SUCCESS), ({ items }, { payload: { id, name } }) => {
      for (const post of Object.values(items)) {
        if (post.targetEntityType === 'STUDENT_POST' && post.zelEvent?.id === id) post.zelEvent.name = name;
      }
    })
    .addCase(success<PostAnswer>(USER.CREATE_STUDENT_POST_SUCCESS), keepAnswer)
    .addCase(success<PostAnswer>(USER.GET_STUDENT_POST_SUCCESS), keepAnswer);
  handleReactions(builder, ({ items }, target) => [items[ID(target)]]);
  handleGone(builder, ({ items }, target) => {
    delete items[ID(target)];
  });
});
