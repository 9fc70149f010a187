/*
 * Connects the app to the phone's notifications: it gets and ends the device's push token, and
 * hands the "object" text of each push to a listener. Pushes received in front and pushes tapped
 * go through `handOver`, while the background task reads its own payload. `getPushToken` waits for
 * the last `stopPushes`, which share the promise `stopped`. Tapped pushes are remembered in memory
 * and in storage, so that each is opened once.
 */
import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appPlatform } from './device';
import type { Push, PushListener } from './push.types';
import { storage } from './storage/storage';

Notifications.setNotificationHandler({
  // The app marks what is new by itself while somebody looks at it.
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
});

/** Each platform keeps the service's own fields in another place. */
function handOver({ request }: Notifications.Notification, listener: PushListener) {
  const trigger =
    request.trigger && 'type' in request.trigger && request.trigger.type === 'push' ? request.trigger : null;
  const places = [request.content.data, trigger?.payload, trigger?.remoteMessage?.data];
  // The first place with a text wins; a push without one is dropped silently.
  const object = places.map((place) => place?.object).find((value) => typeof value === 'string');
  if (typeof object === 'string') {
    listener(object);
  }
}

let stopped = Promise.resolve();

export const stopPushes: Push['stopPushes'] = () => {
  // The catch keeps `stopped` from rejecting, so a failed ending doesn't cost the next student the
  // token.
  stopped = Notifications.unregisterForNotificationsAsync().catch(() => undefined);
  Notifications.dismissAllNotificationsAsync().catch(() => undefined);
};

export const getPushToken: Push['getPushToken'] = async (mayAsk) => {
  try {
    // Ended late, they would end for the next student too.
    await stopped;
    if (appPlatform === 'android') {
      // Newer phones ask for permission only once there is a channel.
      await Notifications.setNotificationChannelAsync('default', {
        name: 'Zeltora',
        importance: Notifications.AndroidImportance.HIGH,
      });
    }
    const { granted } = await (mayAsk
      ? Notifications.requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } })
      : Notifications.getPermissionsAsync());
    // This is the token of the platform's own push service, not one of Expo's.
    return granted ? String((await Notifications.getDevicePushTokenAsync()).data) : null;
  } catch {
    return null;
  }
};

export const onPushReceived: Push['onPushReceived'] = (listener) => {
  const subscription = Notifications.addNotificationReceivedListener((notification) =>
    handOver(notification, listener),
  );
  return () => subscription.remove();
};

const OPENED_PUSHES = 'openedPushes';
/**
 * The list is written whole at each tap, so it needs an end.
 */
const MOST_KEPT = 50;

let lastOpened = '';

export const onPushOpened: Push['onPushOpened'] = (listener) => {
  const open = async ({ notification }: Notifications.NotificationResponse) => {
    const { identifier } = notification.request;
    // The push that started the app can arrive on both roads,
    if (identifier === lastOpened) return;
    // Set before the first wait: a second copy that arrives during the storage read is then
    // stopped above.
    lastOpened = identifier;
    // and Android gives it at the app's later starts too, whatever pushes were tapped since.
    const opened = (await storage.getItem(OPENED_PUSHES).catch(() => null))?.split(' ') ?? [];
    if (opened.includes(identifier)) return;
    // Newest first, so the oldest identifier falls out when a 51st comes.
    const kept = [identifier, ...opened].slice(0, MOST_KEPT);
    void storage.setItem(OPENED_PUSHES, kept.join(' ')).catch(() => undefined);
    handOver(notification, listener);
  };
  const subscription = Notifications.addNotificationResponseReceivedListener(open);
  // The tap that started the app may have come before the listener above was there, so it is
  // fetched separately.
  const first = Notifications.getLastNotificationResponse();
  if (first) {
    Notifications.clearLastNotificationResponse();
    void open(first);
  }
  return () => subscription.remove();
};

const BACKGROUND_TASK = 'push';

export const onPushInBackground: Push['onPushInBackground'] = (listener) => {
  // The listener is awaited, so the task isn't reported done before its work is.
  defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
    // The payload comes in more than one shape, and not every one has `data`.
    const object = 'data' in data ? data.data?.object : undefined;
    if (typeof object === 'string') await listener(object);
  });
  Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => undefined);
};

export const askInPlaceOfPushes: Push['askInPlaceOfPushes'] = () => () => undefined;
