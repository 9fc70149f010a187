import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { onForeground } from '#/platform/appState';
import { requestSurroundings } from './requestStartData';
import { FRESH_FOR } from './useFeed';

/** Asks for what stands around the posts while they are in front. */
export function useSurroundings() {
  const isFocused = useIsFocused();
  const asked = useRef(0);
  const ask = () => {
    asked.current = Date.now();
    requestSurroundings(() => {
      asked.current = 0;
    });
  };
  /** Where it is old, or did not come. */
  const askAnew = () => {
    if (Date.now() - asked.current >= FRESH_FOR) ask();
  };

  const comeToFront = useEffectEvent(askAnew);
  useEffect(() => {
    if (!isFocused) return;
    comeToFront();
    // A phone may keep the app for days, until the events are over.
    return onForeground(() => comeToFront());
  }, [isFocused]);

  return { ask, askAnew };
}
