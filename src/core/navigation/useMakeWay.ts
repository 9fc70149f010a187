import { useEffect, useEffectEvent } from 'react';
import { getCurrentRoute, navigationRef } from './navigationRef';

/** A page learns its name only when it has loaded. */
function frontPage() {
  const { key, params } = getCurrentRoute() ?? {};
  return JSON.stringify([key, { ...params, name: '' }]);
}

/** For what lies over the pages: what a link or a push opens beneath it would not be seen. */
export function useMakeWay(isOpen: boolean, close: () => void) {
  const makeWay = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    let front = frontPage();
    return navigationRef.addListener('state', () => {
      const now = frontPage();
      if (now === front) return;
      front = now;
      makeWay();
    });
  }, [isOpen]);
}
