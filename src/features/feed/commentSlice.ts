/*
 * Keeps comments in two parts: lists of numbers for each record commented on, and the comments
 * themselves by number. Pages, new comments and deletions change the lists, while updates and
 * reactions touch just the comments. An answer is listed under the key of its comment in the same
 * way as a comment under its post.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ID } from '#/core/requests/actionTypes';
import { isNewList } from '#/core/requests/isNewList';
import { listOf } from '#/core/requests/listOf';
import { unique } from '#/core/unique';
import { CommentActions } from './actions';
import { handleGone } from './handleGone';
import { handleReactions } from './reactions';
import type { CommentDTO } from './types';

/** The comments on one record. Only `commentIds` is there until a page has arrived. */
export interface CommentList {
  /** Newest first. */
  commentIds: number[];
  isLoading?: boolean;
  isLastPage?: boolean;
  page?: number;
  /** The last page asked for did not come. */
  failed?: boolean;
}

export interface CommentState {
  /** By kind and number of what is commented on; answers lie under their comment. */
  entityList: Record<string, CommentList>;
  allComments: Record<string, CommentDTO>;
}

declare module '#/core/rootState' {
  interface RootState {
    comment: CommentState;
  }
}

const INITIAL_STATE: CommentState = { entityList: {}, allComments: {} };

/**
 * The number may come as `commentId` or as `id`, and the first goes before the second. A reply
 * without either is ignored. No list is touched, so a comment fetched alone doesn't turn up in
 * one.
 */
function keep(state: CommentState, { payload }: { payload: CommentDTO }) {
  const id = payload?.commentId ?? payload?.id;
  if (id) state.allComments[id] = payload;
}

export const commentReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(CommentActions.onGetEntityCommentsRequest, ({ entityList }, { params }) => {
      // Only a list that has failed is marked as loading here; a first request leaves no entry
      // behind.
      const list = entityList[ID(params)];
      if (list?.failed) Object.assign(list, { isLoading: true, failed: false });
    })
    .addCase(CommentActions.onGetEntityCommentsFailure, ({ entityList }, { params }) => {
      const key = ID(params);
      // The order matters: what is already held overrides the defaults, and the last two lines
      // override both. Comments that have arrived thus survive a failed page, and `isLastPage`
      // stays as it was if it was known.
      entityList[key] = {
        isLastPage: false,
        ...(entityList[key] ?? { commentIds: [] }),
        isLoading: false,
        failed: true,
      };
    })
    .addCase(CommentActions.onGetEntityCommentsSuccess, (state, { payload, params }) => {
      const key = ID(params);
      const comments = listOf(payload.content);
      // A new list replaces the numbers held, a further page is added to them. With [9, 7] held, a
      // page with [8, 7, 5] gives [9, 8, 7, 5]: `unique` drops the second 7 and the sorting puts
      // the highest number first.
      const earlier = isNewList({ payload, params }) ? [] : (state.entityList[key]?.commentIds ?? []);
      state.entityList[key] = {
        // One that has moved up comes after those that stand below it.
        commentIds: unique([...earlier, ...comments.map(({ id }) => id)]).sort((a, b) => b - a),
        isLoading: false,
        isLastPage: payload.last,
        page: payload.number,
      };
      for (const comment of comments) state.allComments[comment.id] = comment;
    })
    .addCase(CommentActions.onGetCommentSuccess, keep)
    .addCase(CommentActions.onUpdateCommentSuccess, keep)
    .addCase(CommentActions.onCreateCommentSuccess, (state, { payload }) => {
      if (!payload.id) return;
      // An answer to a comment that isn't held is dropped, list and all.
      if (payload.entityType === 'COMMENT' && !state.allComments[payload.entityId]) return;
      const key = ID(payload);
      // Such a list has no `page` or `isLastPage`, which tells it from one whose page has arrived.
      state.entityList[key] ??= { commentIds: [] };
      const { commentIds } = state.entityList[key];
      // A page that came meanwhile may hold it already.
      if (!commentIds.includes(payload.id)) commentIds.unshift(payload.id);
      state.allComments[payload.id] = payload;
    })
    .addCase(CommentActions.onDeleteCommentSuccess, ({ entityList }, { payload: { comment, parent } }) => {
      const list = entityList[ID(parent)];
      // Compared as strings, since 12 and "12" would otherwise count as different and the comment
      // would stay. The comment itself isn't removed here, just its number.
      if (list) list.commentIds = list.commentIds.filter((id) => String(id) !== String(comment.entityId));
    });
  handleReactions(builder, ({ allComments }, { entityType, entityId }) => [
    entityType === 'COMMENT' ? allComments[entityId] : null,
  ]);
  // Removes the comment but leaves its number in the lists, so whoever reads them must expect a
  // number without a comment.
  handleGone(builder, ({ allComments }, { entityType, entityId }) => {
    if (entityType === 'COMMENT') delete allComments[entityId];
  });
});
