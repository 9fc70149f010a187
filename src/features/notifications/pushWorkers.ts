/*
 * Sends the phone's push token to the service, at the address that belongs to its platform.
 */
import { apiClient } from '#/core/requests/apiClient';
import { orAgain } from '#/core/requests/lostAnswers';
import { workers } from '#/core/requests/workers';
import { appPlatform } from '#/platform/device';
import { PushNotificationActions } from './pushActions';

const PATH = appPlatform === 'ios' ? '/api/app/setIosDeviceToken' : '/api/app/setAndroidDeviceToken';

export const pushNotificationWorkers = workers(PushNotificationActions, {
  // The body is the token as a JSON string, so abc goes out as "abc" with its quotes.
  onRegisterDeviceRequest: (token) => orAgain(() => apiClient.post(PATH, JSON.stringify(token))),
});
