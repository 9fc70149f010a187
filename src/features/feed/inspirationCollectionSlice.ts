import { createReducer } from '@reduxjs/toolkit';
import { success } from '#/core/actions';
import { COMPANY } from '#/core/actionTypes';
import { UserActions } from '#/features/profile/actions';
import { placeIn } from '#/features/profile/ownBoards';
import { putBack, type RemovedEntries, takeOut } from '#/features/profile/removedEntries';
import type { StudentDTO } from '#/features/profile/types';
import { type BoardOrder, InspirationActions } from './actions';
import type { InspirationCollectionDTO, StoredCollection } from './types';

export interface InspirationCollectionState {
  /** Boards by their id. */
  list: Record<string, StoredCollection>;
  /** The boards of a student, in the student's order. */
  userMapping: Record<string, number[]>;
  removedEntries: RemovedEntries;
}

declare module '#/core/rootState' {
  interface RootState {
    inspirationCollection: InspirationCollectionState;
  }
}

const INITIAL_STATE: InspirationCollectionState = { list: {}, userMapping: {}, removedEntries: {} };

type Board = InspirationCollectionDTO;

function keep({ list }: InspirationCollectionState, boards: Partial<Board>[] | undefined) {
  for (const board of boards ?? []) {
    if (!board?.id) continue;
    list[board.id] = { ...board, id: board.id, inspirations: (board.inspirations ?? []).map(({ id }) => id) };
  }
}

const keepAnswer = (state: InspirationCollectionState, { payload }: { payload: Partial<Board> }) =>
  keep(state, [payload]);

function keepStudentsBoards(state: InspirationCollectionState, { payload }: { payload: StudentDTO }) {
  const boards = (payload.inspirationCollections ?? []) as Board[];
  keep(state, boards);
  if (payload.id) state.userMapping[payload.id] = boards.map(({ id }) => id);
}

const ownersBoards = ({ list, userMapping }: InspirationCollectionState, boardId: number | string) =>
  userMapping[list[boardId]?.student?.id ?? ''] ??
  Object.values(userMapping).find((boards) => boards.includes(Number(boardId)));

function arrange(state: InspirationCollectionState, order: BoardOrder = []) {
  const place = placeIn(order);
  ownersBoards(state, order[0]?.inspirationCollectionId)?.sort((a, b) => place(a) - place(b));
}

/** Edits of a board show at once, and are taken back when the service refuses them. */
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
    .addCase(InspirationActions.onUpdateInspirationCollectionRequest, (state, { params }) => {
      const board = state.list[params.collectionId];
      if (!board) return;
      const { title, caption, hobby } = board;
      state.removedEntries[`texts ${board.id}`] = { index: 0, entry: { title, caption, hobby } };
      Object.assign(board, { title: params.title, caption: params.caption, hobby: params.hobby });
    })
    .addCase(InspirationActions.onUpdateInspirationCollectionFailure, (state, { params: { collectionId } }) => {
      const board = state.list[collectionId];
      if (board) Object.assign(board, state.removedEntries[`texts ${collectionId}`]?.entry);
    })
    .addCase(InspirationActions.onDeleteInspirationRequest, (state, { params: { collectionId, inspirationId } }) =>
      takeOut(
        state.removedEntries,
        `picture ${inspirationId}`,
        state.list[collectionId]?.inspirations,
        (id) => id === inspirationId,
      ),
    )
    .addCase(InspirationActions.onDeleteInspirationFailure, (state, { params: { collectionId, inspirationId } }) =>
      putBack(
        state.removedEntries,
        `picture ${inspirationId}`,
        state.list[collectionId]?.inspirations,
        (id) => id === inspirationId,
      ),
    )
    .addCase(InspirationActions.onDeleteInspirationCollectionRequest, (state, { params }) => {
      const id = Number(params.inspirationCollectionId);
      takeOut(state.removedEntries, `board ${id}`, ownersBoards(state, id), (board) => board === id);
    })
    .addCase(InspirationActions.onDeleteInspirationCollectionFailure, (state, { params }) => {
      const id = Number(params.inspirationCollectionId);
      putBack(state.removedEntries, `board ${id}`, ownersBoards(state, id), (board) => board === id);
    })
    .addCase(InspirationActions.onSetInspirationCollectionPositionRequest, (state, { params }) =>
      arrange(state, params.newOrder),
    )
    .addCase(InspirationActions.onSetInspirationCollectionPositionFailure, (state, { params }) =>
      arrange(state, params.oldOrder),
    ),
);
