/*
 * Collects employers' posts from the feed, from a company's own feed and from single requests into
 * one record. Reactions and removals then find a post there by the key that `ID` makes of its kind
 * and number.
 */
import { createReducer } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { COMPANY, ID } from '#/core/requests/actionTypes';
import { FeedActions } from './actions';
import { handleGone } from './handleGone';
import { keepPost, keepPosts, type PostEntries } from './keepPosts';
import { handleReactions } from './reactions';
import type { CompanyPostDTO, PostDTO, PostEntityType } from './types';

export interface CompanyPostState {
  /** Employers' own posts, by their kind and number. */
  list: Record<string, PostDTO>;
}

declare module '#/core/rootState' {
  interface RootState {
    companyPost: CompanyPostState;
  }
}

const INITIAL_STATE: CompanyPostState = { list: {} };

/**
 * Handed to all three ways in below, so they agree on which kind belongs in this slice.
 */
const KINDS: PostEntityType[] = ['COMPANY_POST'];

export const companyPostReducer = createReducer(INITIAL_STATE, (builder) => {
  // Only the general feed passes on `fromCache`; the other two leave it out.
  builder
    .addCase(FeedActions.onGetFeedSuccess, ({ list }, { payload }) =>
      keepPosts(list, KINDS, payload.list, payload.fromCache),
    )
    .addCase(success<{ res?: PostEntries }>(COMPANY.GET_FEED_SUCCESS), ({ list }, { payload }) =>
      keepPosts(list, KINDS, payload.res),
    )
    .addCase(success<CompanyPostDTO>(COMPANY.GET_POST_SUCCESS), ({ list }, { payload }) =>
      keepPost(list, KINDS, payload),
    );
  // The entry is undefined for a post that isn't held, so the list may contain a gap.
  handleReactions(builder, ({ list }, target) => [list[ID(target)]]);
  // Deleting a key that isn't there does nothing, so no check is needed.
  handleGone(builder, ({ list }, target) => {
    delete list[ID(target)];
  });
});
