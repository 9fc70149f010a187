import { apiClient } from '#/core/requests/apiClient';
import { workers } from '#/core/requests/workers';
import { appPlatform } from '#/platform/device';
import { PushNotificationActions } from './pushActions';

const PATH = appPlatform === 'ios' ? '/api/app/setIosDeviceToken' : '/api/app/setAndroidDeviceToken';

export const pushNotificationWorkers = workers(PushNotificationActions, {
  onRegisterDeviceRequest: (token) => apiClient.post(PATH, JSON.stringify(token)),
});
