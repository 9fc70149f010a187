import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';
import { reportError } from '#/platform/crashReports';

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
    const [failed, setFailed] = useState(false);
    useEffect(() => {
      if (Loaded || failed) return;
      load().then(
        (module) => {
          loaded = module[name];
          setLoaded(() => loaded);
        },
        (error) => {
          // In a browser a lost connection is enough.
          reportError(error);
          setFailed(true);
        },
      );
    }, [Loaded, failed]);
    if (Loaded) return <Loaded {...props} />;
    return (
      <View style={{ flex: 1, justifyContent: 'center', backgroundColor: 'white' }}>
        {failed ? <LoadFailed onRetry={() => setFailed(false)} /> : <ActivityIndicator />}
      </View>
    );
  };
}
