import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { LoadFailed } from '#/components/status/LoadFailed';
import { HEADER_HEIGHT } from '#/core/constants';
import type { AppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { reportError } from '#/platform/crashReports';
import { holdSecondTap } from '#/platform/window/secondTap';

// biome-ignore lint/suspicious/noExplicitAny: every screen names its own route
export type Screen = ComponentType<any>;

interface ScreenProps {
  navigation?: AppNavigation;
}

/** A screen whose code comes with the app's own, and runs when it is first drawn: a start pays for the one it shows. */
export const firstScreen = (get: () => Screen): Screen =>
  function FirstScreen(props: ScreenProps) {
    return <GuardedScreen of={get()} props={props} />;
  };

/**
 * A screen whose code is fetched when it is first opened, so that a start does not wait for it. React's own `lazy`
 * would hold every such screen back for 300 ms once its loading layout has shown.
 */
export function screen<Name extends string>(load: () => Promise<{ [Key in Name]: Screen }>, name: Name): Screen {
  let loaded: Screen | undefined;
  const fetchCode = () =>
    load().then((module) => {
      loaded = module[name];
      return loaded;
    });

  return function LazyScreen(props: ScreenProps) {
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
    if (failed) return <Apology onRetry={() => setFailed(false)} navigation={props.navigation} />;
    if (Loaded) return <GuardedScreen of={Loaded} props={props} />;
    return (
      <View style={styles.page}>
        <ActivityIndicator />
      </View>
    );
  };
}

/** A screen that can't be drawn leaves the others as they are. */
function GuardedScreen({ of: Shown, props }: { of: Screen; props: ScreenProps }) {
  const { navigation } = props;
  useEffect(() => {
    holdSecondTap();
    // Once it comes again, with what the screen above it had under the finger gone. Several steps back are meant.
    return navigation?.addListener('focus', () => holdSecondTap(HEADER_HEIGHT));
  }, [navigation]);
  return (
    <ErrorBoundary instead={(retry) => <Apology isBroken onRetry={retry} navigation={navigation} />}>
      <Shown {...props} />
    </ErrorBoundary>
  );
}

interface ApologyProps extends ScreenProps {
  /** It came, but can't be drawn. */
  isBroken?: boolean;
  onRetry: () => void;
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
