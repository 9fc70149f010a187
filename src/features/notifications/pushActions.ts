import { failure, request, success } from '#/core/requests/actions';
import { PUSH_NOTIFICATION } from '#/core/requests/actionTypes';

/** The parameter is the device's token. */
export const PushNotificationActions = {
  onRegisterDeviceRequest: request<string>(PUSH_NOTIFICATION.ADD_DEVICE_REQUEST),
  onRegisterDeviceSuccess: success<unknown, string>(PUSH_NOTIFICATION.ADD_DEVICE_SUCCESS),
  onRegisterDeviceFailure: failure<string>(PUSH_NOTIFICATION.ADD_DEVICE_FAILURE),
};
