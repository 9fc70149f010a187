import { type AppNavigation, useAppNavigation } from './routes';
import { useLeadOn } from './useLeave';

/**
 * Opens a screen only from the one in front: whoever went on before an answer came stays there, and finds in its list
 * what was made.
 */
export function usePushOnce() {
  const navigation = useAppNavigation();
  const leadOn = useLeadOn();
  const push = (...screen: Parameters<AppNavigation['push']>) => {
    if (navigation.isFocused()) leadOn(() => navigation.push(...screen));
  };
  return push as AppNavigation['push'];
}
