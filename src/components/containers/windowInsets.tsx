import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

const WindowInsets = createContext<EdgeInsets | null>(null);

/** The window's own edges, for what lies over all of it, also where it is opened inside of `ClearOfEdges`. */
export function useWindowInsets(): EdgeInsets {
  const insets = useSafeAreaInsets();
  return use(WindowInsets) ?? insets;
}

/**
 * Keeps its content clear of the window's edges: headers and bars inside must not do so a second time. Not by the
 * package's own view, which asks where it is on an iPhone's screen, and in a modal that is still on its way. By margins,
 * since a bar that lies over the bottom would ignore a padding.
 */
export function ClearOfEdges({ children }: { children: ReactNode }) {
  const insets = useWindowInsets();
  const { top, right, bottom, left } = insets;
  return (
    <WindowInsets value={insets}>
      <SafeAreaInsetsContext value={NO_INSETS}>
        <View style={{ flex: 1, marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left }}>
          {children}
        </View>
      </SafeAreaInsetsContext>
    </WindowInsets>
  );
}
