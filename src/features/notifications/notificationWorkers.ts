import { apiClient } from '#/core/apiClient';
import { url } from '#/core/url';
import { workers } from '#/core/workers';
import { NotificationActions } from './notificationActions';

export const notificationWorkers = workers(NotificationActions, {
  onGetNotificationRequest: ({ size = 10, page = 0 }, { signal }) =>
    apiClient.get(url`/api/zelNotification/get?sort=created,desc&size=${size}&page=${page}`, { signal }),
});
