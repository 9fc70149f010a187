import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { failure, request, success } from '#/core/actions';
import { INSPIRATION } from '#/core/actionTypes';
import { putBack, takeOut } from './removedEntries';
import { toCollectionSummary } from './studentRecords';
import type { BoardRecord } from './types';
import type { UserState } from './userState';

type PictureOfBoard = { collectionId: number; inspirationId: number };
type BoardId = { inspirationCollectionId: number };
type BoardTexts = Pick<BoardRecord, 'title' | 'caption' | 'hobby'> & { collectionId: number };
type Order = { inspirationCollectionId: number; position: number }[];

const boardOf = (state: UserState, id: number) =>
  state.current.inspirationCollections?.find((board) => board.id === id);

const withId =
  (id: number) =>
  (entry: { id: number }): boolean =>
    entry.id === id;

function replaceBoard(state: UserState, { payload }: { payload: BoardRecord }) {
  const boards = state.current.inspirationCollections ?? [];
  const index = boards.findIndex(({ id }) => id === payload?.id);
  if (index >= 0) boards[index] = toCollectionSummary(payload);
}

/** For sorting; boards that the order does not name come last. */
export function placeIn(order: Order) {
  const places = new Map(order.map(({ inspirationCollectionId, position }) => [inspirationCollectionId, position]));
  return (id: number) => places.get(id) ?? Number.MAX_SAFE_INTEGER;
}

function arrange(state: UserState, order: Order) {
  const place = placeIn(order);
  state.current.inspirationCollections?.sort((a, b) => place(a.id) - place(b.id));
}

/** The boards on the student's own profile, which change at once and return to what they were on a failure. */
export const handleOwnBoards = (builder: ActionReducerMapBuilder<UserState>) =>
  builder
    .addCase(success<BoardRecord>(INSPIRATION.CREATE_SUCCESS), replaceBoard)
    .addCase(success<BoardRecord>(INSPIRATION.PIN_SUCCESS), replaceBoard)
    .addCase(success<BoardRecord>(INSPIRATION.CREATE_COLLECTION_SUCCESS), (state, { payload }) => {
      if (!payload?.id) return;
      state.current.inspirationCollections = [
        ...(state.current.inspirationCollections ?? []),
        toCollectionSummary(payload),
      ];
    })
    .addCase(
      request<PictureOfBoard>(INSPIRATION.DELETE_REQUEST),
      (state, { params: { collectionId, inspirationId } }) =>
        takeOut(
          state.removedEntries,
          `picture ${inspirationId}`,
          boardOf(state, collectionId)?.inspirations,
          withId(inspirationId),
        ),
    )
    .addCase(
      failure<PictureOfBoard>(INSPIRATION.DELETE_FAILURE),
      (state, { params: { collectionId, inspirationId } }) =>
        putBack(
          state.removedEntries,
          `picture ${inspirationId}`,
          boardOf(state, collectionId)?.inspirations,
          withId(inspirationId),
        ),
    )
    .addCase(
      request<BoardId>(INSPIRATION.DELETE_COLLECTION_REQUEST),
      (state, { params: { inspirationCollectionId } }) =>
        takeOut(
          state.removedEntries,
          `board ${inspirationCollectionId}`,
          state.current.inspirationCollections,
          withId(inspirationCollectionId),
        ),
    )
    .addCase(
      failure<BoardId>(INSPIRATION.DELETE_COLLECTION_FAILURE),
      (state, { params: { inspirationCollectionId } }) =>
        putBack(
          state.removedEntries,
          `board ${inspirationCollectionId}`,
          state.current.inspirationCollections,
          withId(inspirationCollectionId),
        ),
    )
    .addCase(request<BoardTexts>(INSPIRATION.UPDATE_COLLECTION_REQUEST), (state, { params }) => {
      const board = boardOf(state, params.collectionId);
      if (!board) return;
      const { title, caption, hobby } = board;
      state.removedEntries[`texts ${board.id}`] = { index: 0, entry: { title, caption, hobby } };
      Object.assign(board, { title: params.title, caption: params.caption, hobby: params.hobby });
    })
    .addCase(failure<BoardTexts>(INSPIRATION.UPDATE_COLLECTION_FAILURE), (state, { params: { collectionId } }) => {
      const board = boardOf(state, collectionId);
      if (board) Object.assign(board, state.removedEntries[`texts ${collectionId}`]?.entry);
    })
    .addCase(request<{ newOrder: Order }>(INSPIRATION.SET_COLLECTION_POSITION_REQUEST), (state, { params }) =>
      arrange(state, params.newOrder),
    )
    .addCase(failure<{ oldOrder?: Order }>(INSPIRATION.SET_COLLECTION_POSITION_FAILURE), (state, { params }) => {
      if (params.oldOrder) arrange(state, params.oldOrder);
    });
