/*
 * Keeps the ids of unseen chats and notifications as the latest successful poll gave them, with a
 * flag for a poll under way.
 */
import { createReducer } from '@reduxjs/toolkit';
import { StatusActions } from './statusActions';

export interface StatusState {
  isLoading: boolean;
  chatgroupIdsNotSeen: number[];
  studentZelNotificationIdsNotSeen: number[];
}

/**
 * Adds this slice to the app-wide state type, so that selectors can read state.status with its
 * types.
 */
declare module '#/core/rootState' {
  interface RootState {
    status: StatusState;
  }
}

const INITIAL_STATE: StatusState = {
  isLoading: false,
  chatgroupIdsNotSeen: [],
  studentZelNotificationIdsNotSeen: [],
};

export const statusReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(StatusActions.onStatusPollRequest, (state) => {
      state.isLoading = true;
    })
    .addCase(StatusActions.onStatusPollSuccess, (state, { payload }) => {
      state.isLoading = false;
      // Each answer replaces the lists instead of adding to them, and a list missing from it
      // empties the old one.
      state.chatgroupIdsNotSeen = payload.chatgroupIdsNotSeen ?? [];
      state.studentZelNotificationIdsNotSeen = payload.studentZelNotificationIdsNotSeen ?? [];
    })
    .addCase(StatusActions.onStatusPollFailure, (state) => {
      // The ids of the last successful poll stay.
      state.isLoading = false;
    }),
);
