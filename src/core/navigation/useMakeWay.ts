import { useEffect, useEffectEvent } from 'react';
import { getCurrentRoute, navigationRef } from './navigationRef';

/** A page learns its name only when it has loaded. */
function frontPage() {
  const { key, params } = getCurrentRoute() ?? {};
  return JSON.stringify([key, { ...params, name: '' }]);
}

let openLayers = 0;

/**
 * For an answer that leads on: the function that it gives says whether the student has stayed on that page since, and
 * opened nothing over it.
 */
export function watchFront() {
  const seen = [frontPage(), openLayers].join();
  return () => [frontPage(), openLayers].join() === seen;
}

/** For what lies over the pages: what a link or a push opens beneath it would not be seen. */
export function useMakeWay(isOpen: boolean, close: () => void) {
  const makeWay = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    openLayers++;
    const own = frontPage();
    let front = own;
    const stop = navigationRef.addListener('state', () => {
      const now = frontPage();
      if (now === front) return;
      front = now;
      // Who comes back to its page has kept it.
      if (now !== own) makeWay();
    });
    return () => {
      openLayers--;
      stop();
    };
  }, [isOpen]);
}
