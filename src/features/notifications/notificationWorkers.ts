/*
 * Fetches one page of the student's notifications, the newest first, for the request action.
 */
import { apiClient } from '#/core/requests/apiClient';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import { NotificationActions } from './notificationActions';

export const notificationWorkers = workers(NotificationActions, {
  // Without parameters this asks for `size=10&page=0`, so pages count from 0.
  onGetNotificationRequest: ({ size = 10, page = 0 }, { signal }) =>
    apiClient.get(url`/api/zelNotification/get?sort=created,desc&size=${size}&page=${page}`, { signal }),
});
