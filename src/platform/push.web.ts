import type { Push } from './push.types';

// Pushes go to phones; in a browser somebody has to ask for the news.
const ASK_EVERY = 20_000;

export const getPushToken: Push['getPushToken'] = async () => null;

export const stopPushes: Push['stopPushes'] = () => undefined;

export const onPushReceived: Push['onPushReceived'] = () => () => undefined;

export const onPushOpened: Push['onPushOpened'] = () => () => undefined;

export const onPushInBackground: Push['onPushInBackground'] = () => undefined;

export const askInPlaceOfPushes: Push['askInPlaceOfPushes'] = (ask) => {
  const timer = setInterval(() => {
    if (document.visibilityState === 'visible') ask();
  }, ASK_EVERY);
  return () => clearInterval(timer);
};
