import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { navigationRef } from './navigationRef';
import { useAppNavigation } from './routes';
import { placeOf } from './stackRouter';

/** Whether what calls this is drawn no more, as after a sign-out, which closes screens that don't hear of it. */
function useIsGone() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return isGone;
}

/** Whether the screen still tops its stack, for answers that lead on: a notification may have opened another. */
export function useIsOnTop() {
  const isGone = useIsGone();
  const navigation = useAppNavigation();
  const { key } = useRoute();
  return () => {
    if (isGone.current) return false;
    const { routes, index } = navigation.getState();
    return routes[index]?.key === key;
  };
}

/**
 * Whether the student has closed the screen, or what stood over it, so that an answer to what was sent from there opens
 * nothing.
 */
export function useIsLeft() {
  const isGone = useIsGone();
  const { key } = useRoute();
  return () => isGone.current || (navigationRef.isReady() && placeOf(navigationRef.getRootState(), key) < 0);
}
