import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAppNavigation } from './routes';

/** The routes beside a screen, itself among them. None once a sign-out has closed them all, which they don't show. */
function useOwnStack() {
  const navigation = useAppNavigation();
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);
  return () => (isClosed.current ? { routes: [], index: 0 } : navigation.getState());
}

/** Whether the screen still tops its stack, for answers that lead on: a notification may have opened another. */
export function useIsOnTop() {
  const getStack = useOwnStack();
  const { key } = useRoute();
  return () => {
    const { routes, index } = getStack();
    return routes[index]?.key === key;
  };
}

/** Whether the student has closed the screen, so that an answer to what was sent from there opens nothing. */
export function useIsLeft() {
  const getStack = useOwnStack();
  const { key } = useRoute();
  return () => getStack().routes.every((route) => route.key !== key);
}
