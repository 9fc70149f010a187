import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { LoadFailed } from '#/components/status/LoadFailed';
import type { AppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { reportError } from '#/platform/crashReports';

// biome-ignore lint/suspicious/noExplicitAny: every screen names its own route
export type Screen = ComponentType<any> & {
  /** Fetches the code ahead of the first opening. Whatever goes wrong is told there. */
  prepare?: () => Promise<unknown>;
};

/**
 * A screen whose code is fetched when it is first opened, so that a start waits for none but the first. React's own
 * `lazy` would hold every such screen back for 300 ms once its loading layout has shown.
 */
export function screen<Name extends string>(load: () => Promise<{ [Key in Name]: Screen }>, name: Name): Screen {
  let loaded: Screen | undefined;
  const fetchCode = () =>
    load().then((module) => {
      loaded = module[name];
      return loaded;
    });

  function LazyScreen(props: { navigation?: AppNavigation }) {
    const [Loaded, setLoaded] = useState(() => loaded);
    const [failed, setFailed] = useState(false);
    useEffect(() => {
      if (Loaded || failed) return;
      fetchCode().then(
        (code) => setLoaded(() => code),
        (error) => {
          // In a browser a lost connection is enough.
          reportError(error);
          setFailed(true);
        },
      );
    }, [Loaded, failed]);
    const { navigation } = props;
    if (failed) return <Apology onRetry={() => setFailed(false)} navigation={navigation} />;
    if (Loaded) {
      return (
        <ErrorBoundary instead={(retry) => <Apology isBroken onRetry={retry} navigation={navigation} />}>
          <Loaded {...props} />
        </ErrorBoundary>
      );
    }
    return (
      <View style={styles.page}>
        <ActivityIndicator />
      </View>
    );
  }
  LazyScreen.prepare = () => fetchCode().catch(() => undefined);
  return LazyScreen;
}

interface ApologyProps {
  /** It came, but can't be drawn. */
  isBroken?: boolean;
  onRetry: () => void;
  navigation?: AppNavigation;
}

/** Stands in place of a screen that can't be shown. Many screens draw their own header, so the way back is here too. */
function Apology({ isBroken = false, onRetry, navigation }: ApologyProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <LoadFailed onRetry={onRetry} text={isBroken ? t('shell.error.title') : undefined} />
      {navigation?.canGoBack() && (
        <View style={styles.back}>
          <BasicButton text={t('general.actions.goBack')} onPress={navigation.goBack} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: 'white' },
  back: { alignItems: 'center' },
});
