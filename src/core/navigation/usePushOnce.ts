import { type AppNavigation, useAppNavigation } from './routes';

/** Opens a screen only from the one in front: whoever went on before an answer came stays there. */
export function usePushOnce() {
  const navigation = useAppNavigation();
  const push = (...screen: Parameters<AppNavigation['push']>) => {
    if (navigation.isFocused()) navigation.push(...screen);
  };
  return push as AppNavigation['push'];
}
