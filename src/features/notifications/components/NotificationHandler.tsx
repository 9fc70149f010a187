import { useEffect } from 'react';
import { useAppSelector } from '#/core/hooks';
import { dispatch, getState } from '#/core/store';
import { onForeground } from '#/platform/appState';
import { setBadge } from '#/platform/badge';
import { appPlatform } from '#/platform/device';
import { askInPlaceOfPushes, getPushToken, onPushOpened, onPushReceived } from '#/platform/push';
import { NotificationActions } from '../notificationActions';
import { openPushNotification, readPush } from '../openPush';
import { PushNotificationActions } from '../pushActions';
import { StatusActions } from '../statusActions';

/** An iPhone makes itself known at every start, other phones only with a token that the service does not have. */
async function register(mayAsk: boolean) {
  const token = await getPushToken(mayAsk);
  if (token && (appPlatform === 'ios' || token !== getState().pushNotification.deviceToken)) {
    dispatch(PushNotificationActions.onRegisterDeviceRequest(token));
  }
}

/** Draws nothing: while somebody is signed in, pushes reach them, count as unseen and open what they speak of. */
export function NotificationHandler() {
  const unseen = useAppSelector(({ status }) =>
    status.isKnown ? status.chatgroupIdsNotSeen.length + status.studentZelNotificationIdsNotSeen.length : null,
  );

  useEffect(() => {
    // A badge of 0 also clears the phone's list of pushes, and at a start nobody has read them yet.
    if (unseen !== null) setBadge(unseen);
  }, [unseen]);

  useEffect(() => {
    void register(true);
    // Pushes may have been allowed in the phone's settings.
    const stopWaiting = onForeground(() => {
      if (!getState().pushNotification.deviceToken) void register(false);
    });
    const stopReceiving = onPushReceived((object) => {
      const notification = readPush(object);
      if (notification) dispatch(NotificationActions.onGetPushNotificationSuccess({ notification }));
    });
    const stopOpening = onPushOpened((object) => {
      const record = readPush(object);
      if (record) openPushNotification(record);
    });
    const stopAsking = askInPlaceOfPushes(() => dispatch(StatusActions.onStatusPollRequest()));
    return () => {
      stopAsking();
      stopWaiting();
      stopReceiving();
      stopOpening();
      setBadge(0);
    };
  }, []);

  return null;
}
