import { StackActions, useRoute } from '@react-navigation/native';
import { useAppNavigation } from './routes';
import { letGo } from './useLeave';

/**
 * For a screen that is done with: closes it without a question, also where a link or a push has opened another over it
 * meanwhile. Of one that was left there is nothing more to close.
 */
export function useCloseScreen() {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  return () =>
    letGo(() => {
      const { routes, index, key: target } = navigation.getState();
      const place = routes.findIndex((route) => route.key === key);
      if (place === index) navigation.goBack();
      else if (place > 0) navigation.dispatch({ ...StackActions.pop(), source: key, target });
    });
}
