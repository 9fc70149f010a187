import { useRoute } from '@react-navigation/native';
import { useIsGone } from '../useIsGone';
import { navigationRef } from './navigationRef';
import { useAppNavigation } from './routes';

interface Place {
  routes: readonly { key?: string; state?: Place }[];
}

const holds = (stack: Place | undefined, screen: string): boolean =>
  stack?.routes.some(({ key, state }) => key === screen || holds(state, screen)) ?? false;

/** Whether the screen still tops its stack, for answers that lead on: a notification may have opened another. */
export function useIsOnTop() {
  const isGone = useIsGone();
  const navigation = useAppNavigation();
  const { key } = useRoute();
  return () => {
    if (isGone()) return false;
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
  return () => isGone() || (navigationRef.isReady() && !holds(navigationRef.getRootState(), key));
}
