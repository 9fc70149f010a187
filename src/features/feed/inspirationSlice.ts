/*
 * Collects pictures from boards, students, companies, the feed and single answers into one table
 * by id, so that a like or a new caption is changed in one place. Answers replace a held record,
 * with two exceptions: pictures in a student's record are merged into it, and those of a stored
 * feed are used only where none is held. Reactions and removals reach the table through the shared
 * handlers added at the end.
 */
import { createReducer } from '@reduxjs/toolkit';
import { mergeRecord } from '#/core/mergeRecord';
import { success } from '#/core/requests/actions';
import { COMPANY } from '#/core/requests/actionTypes';
import { UserActions } from '#/features/profile/actions';
import type { StudentDTO } from '#/features/profile/types';
import { FeedActions, InspirationActions } from './actions';
import { handleGone } from './handleGone';
import { handleReactions } from './reactions';
import type { InspirationCollectionDTO, InspirationDTO } from './types';

export interface InspirationState {
  /** Every board picture that has reached the app, by its id. */
  list: Record<string, InspirationDTO>;
}

declare module '#/core/rootState' {
  interface RootState {
    inspiration: InspirationState;
  }
}

const INITIAL_STATE: InspirationState = { list: {} };

type Pictures = (InspirationDTO | null | undefined)[] | null | undefined;

/**
 * Lists may be missing and may contain null, as the entries of several pictures can; both are
 * passed over.
 */
function keep({ list }: InspirationState, pictures: Pictures) {
  for (const picture of pictures ?? []) if (picture?.id) list[picture.id] = picture;
}

const keepBoards = (state: InspirationState, boards: Partial<InspirationCollectionDTO>[] | undefined) =>
  keep(
    state,
    boards?.flatMap(({ inspirations }) => inspirations ?? []),
  );

/**
 * An answer without a board id adds nothing, even if it holds pictures.
 */
const keepBoard = (state: InspirationState, { payload }: { payload: Partial<InspirationCollectionDTO> }) =>
  keepBoards(state, payload?.id ? [payload] : []);

/** The pictures inside a student's record tell less of themselves than those of other answers. */
function keepStudentsBoards(state: InspirationState, { payload }: { payload: StudentDTO }) {
  for (const picture of payload.inspirationCollections?.flatMap(({ inspirations }) => inspirations ?? []) ?? []) {
    // Replacing would lose the fields that a fuller answer had brought before.
    state.list[picture.id] = mergeRecord(state.list[picture.id], picture);
  }
}

export const inspirationReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(InspirationActions.onGetInspirationCollectionSuccess, keepBoard)
    .addCase(InspirationActions.onCreateInspirationSuccess, keepBoard)
    .addCase(InspirationActions.onPinInspirationSuccess, keepBoard)
    .addCase(InspirationActions.onGetUserInspirationCollectionsSuccess, (state, { payload }) =>
      keepBoards(state, payload),
    )
    .addCase(InspirationActions.onGetInspirationSuccess, (state, { payload }) => keep(state, [payload]))
    .addCase(InspirationActions.onSetInspirationCaptionSuccess, ({ list }, { payload }) => {
      const picture = list[payload.inspirationId];
      if (picture) picture.caption = payload.caption;
    })
    .addCase(
      success<{ inspirationCollections?: InspirationCollectionDTO[] }>(COMPANY.GET_SUCCESS),
      (state, { payload }) => keepBoards(state, payload.inspirationCollections),
    )
    .addCase(FeedActions.onGetFeedSuccess, (state, { payload }) => {
      // An empty array disappears in flatMap, so entries of other kinds and those without a
      // picture add nothing.
      const pictures = payload.list.flatMap((entry) => {
        if (entry.feedPostType === 'inspiration') return entry.object ?? [];
        return entry.feedPostType === 'multipleInspirations' ? (entry.objects ?? []) : [];
      });
      // A stored feed may be older than what is held: a picture liked since then would fall back
      // from 5 likes to 4.
      keep(state, payload.fromCache ? pictures.filter(({ id }) => !state.list[id]) : pictures);
    })
    .addCase(UserActions.onGetUserSuccess, keepStudentsBoards)
    .addCase(UserActions.onGetCurrentUserSuccess, keepStudentsBoards);
  // Other kinds use the same numbers, so without this check a like for post 12 would also count
  // for picture 12.
  handleReactions(builder, ({ list }, { entityType, entityId }) => [
    entityType === 'INSPIRATION' ? list[entityId] : null,
  ]);
  // This adds a matcher, and the toolkit accepts no addCase after one, so new cases belong above.
  handleGone(builder, ({ list }, { entityType, entityId }) => {
    if (entityType === 'INSPIRATION') delete list[entityId];
  });
});
