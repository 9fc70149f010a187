import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs as often as its page comes to the front: what it shows may have changed elsewhere. */
export function useWhenInFront(run: () => void) {
  const isFocused = useIsFocused();
  const runNow = useEffectEvent(run);
  useEffect(() => {
    if (isFocused) runNow();
  }, [isFocused]);
}
