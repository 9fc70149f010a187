import { createReducer } from '@reduxjs/toolkit';
import { PushNotificationActions } from './pushActions';

export interface PushNotificationState {
  /** The last one that the service took, for the student who is signed in. */
  deviceToken: string;
}

declare module '#/core/rootState' {
  interface RootState {
    pushNotification: PushNotificationState;
  }
}

export const pushNotificationReducer = createReducer<PushNotificationState>({ deviceToken: '' }, (builder) =>
  builder.addCase(PushNotificationActions.onRegisterDeviceSuccess, (state, { params }) => {
    state.deviceToken = params;
  }),
);
