import { createContext, type ReactNode, use } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

const WindowInsets = createContext<EdgeInsets | null>(null);

/** The window's own edges, for what lies over all of it, also where it is opened inside of `ClearOfEdges`. */
export function useWindowInsets(): EdgeInsets {
  const insets = useSafeAreaInsets();
  return use(WindowInsets) ?? insets;
}

/** For what keeps clear of the window's edges already: headers and bars inside must not do so a second time. */
export function ClearOfEdges({ children }: { children: ReactNode }) {
  return (
    <WindowInsets value={useWindowInsets()}>
      <SafeAreaInsetsContext value={NO_INSETS}>{children}</SafeAreaInsetsContext>
    </WindowInsets>
  );
}
