/*
 * Keeps the boards that answers bring, and for each student the order of that student's boards. A
 * board is stored with only the ids of its pictures, whose records another slice holds. Answers
 * about a student or a student's boards set the order too, while those about a single board or a
 * company change only the boards. Edits are applied on the request, before any answer comes.
 */
import { createReducer } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { COMPANY } from '#/core/requests/actionTypes';
import { UserActions } from '#/features/profile/actions';
import { placeIn } from '#/features/profile/ownBoards';
import type { StudentDTO } from '#/features/profile/types';
import { InspirationActions } from './actions';
import type { InspirationCollectionDTO, StoredCollection } from './types';

export interface InspirationCollectionState {
  /** Boards by their id. */
  list: Record<string, StoredCollection>;
  /** The boards of a student, in the student's order. */
  userMapping: Record<string, number[]>;
}

declare module '#/core/rootState' {
  interface RootState {
    inspirationCollection: InspirationCollectionState;
  }
}

const INITIAL_STATE: InspirationCollectionState = { list: {}, userMapping: {} };

type Board = InspirationCollectionDTO;

/**
 * A board is replaced whole, not merged, so an answer without inspirations leaves it with none.
 * Boards without an id are passed over.
 */
function keep({ list }: InspirationCollectionState, boards: Partial<Board>[] | undefined) {
  for (const board of boards ?? []) {
    if (!board?.id) continue;
    list[board.id] = { ...board, id: board.id, inspirations: (board.inspirations ?? []).map(({ id }) => id) };
  }
}

const keepAnswer = (state: InspirationCollectionState, { payload }: { payload: Partial<Board> }) =>
  keep(state, [payload]);

/**
 * A student's record without boards gives that student an empty order.
 */
function keepStudentsBoards(state: InspirationCollectionState, { payload }: { payload: StudentDTO }) {
  const boards = (payload.inspirationCollections ?? []) as Board[];
  keep(state, boards);
  if (payload.id) state.userMapping[payload.id] = boards.map(({ id }) => id);
}

/**
 * Looks under the owner named in the board's record first, then for an order that contains the
 * board. Callers change the returned array in place; it is undefined when neither way finds one.
 */
const ownersBoards = ({ list, userMapping }: InspirationCollectionState, boardId: number | string) =>
  userMapping[list[boardId]?.student?.id ?? ''] ??
  Object.values(userMapping).find((boards) => boards.includes(Number(boardId)));

/** Edits of a board show at once. */
export const inspirationCollectionReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(InspirationActions.onGetInspirationCollectionSuccess, keepAnswer)
    .addCase(InspirationActions.onCreateInspirationSuccess, keepAnswer)
    .addCase(InspirationActions.onPinInspirationSuccess, keepAnswer)
    .addCase(InspirationActions.onCreateInspirationCollectionSuccess, keepAnswer)
    .addCase(InspirationActions.onGetUserInspirationCollectionsSuccess, (state, { payload, params }) => {
      keep(state, payload);
      state.userMapping[params.userId] = payload.map(({ id }) => id);
    })
    .addCase(success<{ inspirationCollections?: Board[] }>(COMPANY.GET_SUCCESS), (state, { payload }) =>
      keep(state, payload.inspirationCollections),
    )
    .addCase(UserActions.onGetUserSuccess, keepStudentsBoards)
    .addCase(UserActions.onGetCurrentUserSuccess, keepStudentsBoards)
    .addCase(InspirationActions.onUpdateInspirationCollectionRequest, ({ list }, { params }) => {
      const { collectionId, title, caption, hobby } = params;
      // For a board that is not held, the values go into an object that is thrown away.
      Object.assign(list[collectionId] ?? {}, { title, caption, hobby });
    })
    .addCase(InspirationActions.onDeleteInspirationRequest, ({ list }, { params: { collectionId, inspirationId } }) => {
      const board = list[collectionId];
      if (board) board.inspirations = board.inspirations.filter((id) => id !== inspirationId);
    })
    .addCase(InspirationActions.onDeleteInspirationCollectionRequest, (state, { params }) => {
      // The orders hold numbers, and includes and indexOf would not find the text '1' among them.
      const id = Number(params.inspirationCollectionId);
      const boards = ownersBoards(state, id);
      // Without the check, indexOf could give -1 and splice would take out the last board.
      if (boards?.includes(id)) boards.splice(boards.indexOf(id), 1);
    })
    .addCase(InspirationActions.onSetInspirationCollectionPositionRequest, (state, { params: { newOrder } }) => {
      const place = placeIn(newOrder);
      // The first entry stands for all of them in finding the order. When newOrder is empty,
      // nothing is found and nothing is sorted.
      ownersBoards(state, newOrder[0]?.inspirationCollectionId)?.sort((a, b) => place(a) - place(b));
    }),
);
