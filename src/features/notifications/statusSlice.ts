/*
 * Keeps the ids of chats and notifications that the student has not seen, from which the numbers
 * are counted. A poll replaces both lists, a push adds one id to the list of its kind, and loading
 * or opening things takes ids away. Ids are kept instead of plain counts so that the same chat is
 * not counted twice and a listed item can be removed exactly.
 */
import { createReducer } from '@reduxjs/toolkit';
import { listOf } from '#/core/requests/listOf';
import { ChatActions } from '#/features/chat/actions';
import { NotificationActions } from './notificationActions';
import { StatusActions } from './statusActions';

export interface StatusState {
  /** The oldest app that the service is known to take. */
  allowedVersion: string;
  isLoading: boolean;
  /** The service has said what is new, so the numbers count. */
  isKnown: boolean;
  chatgroupIdsNotSeen: number[];
  studentZelNotificationIdsNotSeen: number[];
}

declare module '#/core/rootState' {
  interface RootState {
    status: StatusState;
  }
}

const INITIAL_STATE: StatusState = {
  allowedVersion: '2.0.0',
  isLoading: false,
  isKnown: false,
  chatgroupIdsNotSeen: [],
  studentZelNotificationIdsNotSeen: [],
};

/**
 * Ids in `seen` that are not held change nothing, so the same page can be loaded again without
 * harm.
 */
const without = (ids: number[], seen: (number | undefined)[]) => ids.filter((id) => !seen.includes(id));
/**
 * Adds an id once: [3] with 5 gives [3, 5], and 5 again leaves it so. Two messages in one chat
 * therefore count as one, and a push without a chat id adds nothing.
 */
const withId = (ids: number[], id?: number) => (id === undefined || ids.includes(id) ? ids : [...ids, id]);

/** What the student has not seen yet: the numbers on the tab, the chat button and the app's icon. */
export const statusReducer = createReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(StatusActions.onStatusPollRequest, (state) => {
      state.isLoading = true;
    })
    .addCase(StatusActions.onStatusPollSuccess, (state, { payload }) => {
      state.isLoading = false;
      // No case here sets this back, so a later poll that fails leaves the last known numbers in
      // use.
      state.isKnown = true;
      // The answer is taken whole, not merged: an id that a push added is dropped if the service
      // does not name it.
      state.chatgroupIdsNotSeen = payload.chatgroupIdsNotSeen ?? [];
      state.studentZelNotificationIdsNotSeen = payload.studentZelNotificationIdsNotSeen ?? [];
    })
    .addCase(StatusActions.onStatusPollFailure, (state) => {
      // Only the loading ends; the lists and `isKnown` stay as they were.
      state.isLoading = false;
    })
    .addCase(NotificationActions.onGetPushNotificationSuccess, (state, { payload: { notification } }) => {
      // A push can come before the first poll has been answered. Its id is then held, but
      // `isKnown` stays false. Pushes of other kinds pass through both branches unchanged.
      if (notification.type === 'ChatMessageDTO') {
        state.chatgroupIdsNotSeen = withId(state.chatgroupIdsNotSeen, notification.chatGroup?.chatGroupId);
      } else if (notification.type === 'StudentZelNotificationDTO') {
        const { studentZelNotificationId } = notification;
        state.studentZelNotificationIdsNotSeen = withId(
          state.studentZelNotificationIdsNotSeen,
          studentZelNotificationId,
        );
      }
    })
    .addCase(NotificationActions.onGetNotificationSuccess, (state, { payload }) => {
      // Only the notifications on the loaded page are taken away. With 1, 2 and 3 unseen and a
      // page that lists 2 and 3, 1 still counts.
      const listed = listOf(payload.content).map(({ studentZelNotificationId }) => studentZelNotificationId);
      state.studentZelNotificationIdsNotSeen = without(state.studentZelNotificationIdsNotSeen, listed);
    })
    .addCase(ChatActions.onGetCurrentChatGroupsSuccess, (state, { payload }) => {
      const listed = payload.list.map(({ chatGroupId }) => chatGroupId);
      state.chatgroupIdsNotSeen = without(state.chatgroupIdsNotSeen, listed);
    })
    .addCase(ChatActions.onSetChatGroupSeenAndClickedRequest, (state, { params }) => {
      // This acts on the request, so the number drops at once without waiting for the service's
      // answer.
      state.chatgroupIdsNotSeen = without(state.chatgroupIdsNotSeen, [params.chatGroupId]);
    }),
);
