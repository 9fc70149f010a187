/*
 * Keeps the characteristics, hobbies, areas of expertise and counties in the store. Each list
 * starts empty and is replaced as a whole when its success action arrives, after the payload has
 * gone through `listOf`.
 */
import { createReducer } from '@reduxjs/toolkit';
import { listOf } from '#/core/requests/listOf';
import { MetadataActions } from './actions';
import type { CharacteristicDTO, CountyDTO, HobbyDTO, MetadataDTO } from './types';

export interface MetadataState {
  characteristics: { list: CharacteristicDTO[] };
  hobbies: { list: HobbyDTO[] };
  /** The areas of expertise. */
  experience: { list: MetadataDTO[] };
  counties: { list: CountyDTO[] };
}

/**
 * Merges `metadata` into the shared `RootState` type. This has no effect at run time, so the
 * reducer has to be registered under the same key.
 */
declare module '#/core/rootState' {
  interface RootState {
    metadata: MetadataState;
  }
}

const INITIAL_STATE: MetadataState = {
  characteristics: { list: [] },
  hobbies: { list: [] },
  experience: { list: [] },
  counties: { list: [] },
};

export const metadataReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(MetadataActions.onGetCharacteristicsSuccess, (state, { payload }) => {
      state.characteristics = { list: listOf(payload) };
    })
    .addCase(MetadataActions.onGetHobbiesSuccess, (state, { payload }) => {
      state.hobbies = { list: listOf(payload) };
    })
    .addCase(MetadataActions.onGetAllMetadataSuccess, (state, { payload }) => {
      // What this action calls all metadata is kept under `experience`.
      state.experience = { list: listOf(payload) };
    })
    .addCase(MetadataActions.onGetCountiesSuccess, (state, { payload }) => {
      state.counties = { list: listOf(payload) };
    }),
);
