/*
 * Defines the actions for loading notifications page by page, and one for a push that arrives. The
 * first three follow a request through to its success or failure; the push has only a success, as
 * nothing was asked for.
 */
import { failure, request, success } from '#/core/requests/actions';
import { NOTIFICATION } from '#/core/requests/actionTypes';
import type { Page } from '#/core/usePages';
import type { PushRecord, StudentZelNotificationDTO } from './notificationTypes';

interface PageParams {
  page?: number;
  size?: number;
}

export const NotificationActions = {
  onGetNotificationRequest: request<PageParams, Page<StudentZelNotificationDTO>>(NOTIFICATION.GET_REQUEST),
  onGetNotificationSuccess: success<Page<StudentZelNotificationDTO>, PageParams>(NOTIFICATION.GET_SUCCESS),
  onGetNotificationFailure: failure<PageParams>(NOTIFICATION.GET_FAILURE),
  /** A push came while the app was in front. */
  onGetPushNotificationSuccess: success<{ notification: PushRecord }>(NOTIFICATION.GET_PUSH_SUCCESS),
};
