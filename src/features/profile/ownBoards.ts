/*
 * Keeps the boards in the student's own record in step with what is done to them. Removing,
 * editing and sorting are applied when the request is dispatched, while creating and pinning wait
 * for success because they need the record in the answer. All of them work on
 * `current.inspirationCollections` through the draft that Redux Toolkit passes in, so changing it
 * in place is fine.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { request, success } from '#/core/requests/actions';
import { INSPIRATION } from '#/core/requests/actionTypes';
import { toCollectionSummary } from './studentRecords';
import type { BoardRecord } from './types';
import type { UserState } from './userState';

type PictureOfBoard = { collectionId: number; inspirationId: number };
type BoardId = { inspirationCollectionId: number };
type BoardTexts = Pick<BoardRecord, 'title' | 'caption' | 'hobby'> & { collectionId: number };
type Order = { inspirationCollectionId: number; position: number }[];

const boardOf = (state: UserState, id: number) =>
  state.current.inspirationCollections?.find((board) => board.id === id);

/**
 * Only replaces: a board that is not in the list is not added. Without a list, the search runs
 * over a new empty array and the state stays as it is.
 */
function replaceBoard(state: UserState, { payload }: { payload: BoardRecord }) {
  const boards = state.current.inspirationCollections ?? [];
  const index = boards.findIndex(({ id }) => id === payload?.id);
  if (index >= 0) boards[index] = toCollectionSummary(payload);
}

/** For sorting; boards that the order does not name come last. */
export function placeIn(order: Order) {
  // With board 8 at position 0 and board 5 at position 1, board 9 gets the largest safe integer
  // and sorts behind both. Two boards that are not named compare as equal and keep their order,
  // since sorting is stable.
  const places = new Map(order.map(({ inspirationCollectionId, position }) => [inspirationCollectionId, position]));
  return (id: number) => places.get(id) ?? Number.MAX_SAFE_INTEGER;
}

/** The boards on the student's own profile, which change at once. */
export const handleOwnBoards = (builder: ActionReducerMapBuilder<UserState>) =>
  builder
    .addCase(success<BoardRecord>(INSPIRATION.CREATE_SUCCESS), replaceBoard)
    .addCase(success<BoardRecord>(INSPIRATION.PIN_SUCCESS), replaceBoard)
    .addCase(success<BoardRecord>(INSPIRATION.CREATE_COLLECTION_SUCCESS), (state, { payload }) => {
      // The student's record may have been fetched with it meanwhile.
      if (!payload?.id || boardOf(state, payload.id)) return;
      state.current.inspirationCollections = [
        ...(state.current.inspirationCollections ?? []),
        toCollectionSummary(payload),
      ];
    })
    .addCase(request<PictureOfBoard>(INSPIRATION.DELETE_REQUEST), (state, { params }) => {
      const board = boardOf(state, params.collectionId);
      if (board) board.inspirations = board.inspirations?.filter(({ id }) => id !== params.inspirationId);
    })
    .addCase(request<BoardId>(INSPIRATION.DELETE_COLLECTION_REQUEST), ({ current }, { params }) => {
      current.inspirationCollections = current.inspirationCollections?.filter(
        ({ id }) => id !== params.inspirationCollectionId,
      );
    })
    .addCase(request<BoardTexts>(INSPIRATION.UPDATE_COLLECTION_REQUEST), (state, { params }) => {
      const { collectionId, title, caption, hobby } = params;
      // For an unknown board the texts go into a throwaway object and nothing changes. For a known
      // one all three are written, so a text missing from the params becomes undefined.
      Object.assign(boardOf(state, collectionId) ?? {}, { title, caption, hobby });
    })
    .addCase(request<{ newOrder: Order }>(INSPIRATION.SET_COLLECTION_POSITION_REQUEST), ({ current }, { params }) => {
      const place = placeIn(params.newOrder);
      current.inspirationCollections?.sort((a, b) => place(a.id) - place(b.id));
    });
