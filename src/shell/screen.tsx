import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';

// biome-ignore lint/suspicious/noExplicitAny: every screen names its own route
export type Screen = ComponentType<any>;

/**
 * A screen whose code is fetched when it is first opened, so that a start waits for none but the first. React's own
 * `lazy` would hold every such screen back for 300 ms once its loading layout has shown.
 */
export function screen<Name extends string>(load: () => Promise<{ [Key in Name]: Screen }>, name: Name): Screen {
  let loaded: Screen | undefined;

  return function LazyScreen(props: object) {
    const [Loaded, setLoaded] = useState(() => loaded);
    useEffect(() => {
      if (Loaded) return;
      load().then(
        (module) => {
          loaded = module[name];
          setLoaded(() => loaded);
        },
        // Thrown while drawing, so that it ends where every screen's faults end.
        (error) =>
          setLoaded(() => {
            throw error;
          }),
      );
    }, [Loaded]);
    return Loaded ? <Loaded {...props} /> : <ScreenLoading />;
  };
}

function ScreenLoading() {
  return (
    <View style={{ flex: 1, justifyContent: 'center', backgroundColor: 'white' }}>
      <ActivityIndicator />
    </View>
  );
}
