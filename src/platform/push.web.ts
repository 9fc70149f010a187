import type { Push } from './push.types';

// Pushes go to phones; in a browser the status poll brings the news.
export const getPushToken: Push['getPushToken'] = async () => null;

export const onPushReceived: Push['onPushReceived'] = () => () => undefined;

export const onPushOpened: Push['onPushOpened'] = () => () => undefined;

export const onPushInBackground: Push['onPushInBackground'] = () => undefined;
