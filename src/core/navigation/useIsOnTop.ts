import { useRoute } from '@react-navigation/native';
import { useAppNavigation } from './routes';

/** Whether the screen still tops its stack, for answers that lead on: a notification may have opened another. */
export function useIsOnTop() {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  return () => {
    const { routes, index } = navigation.getState();
    return routes[index].key === key;
  };
}

/** Whether the student has closed the screen, so that an answer to what was sent from there opens nothing. */
export function useIsLeft() {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  return () => navigation.getState().routes.every((route) => route.key !== key);
}
