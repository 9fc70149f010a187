import { StatusBar } from 'expo-status-bar';
import { type ComponentType, lazy, type ReactNode, Suspense, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { CustomAlert } from '#/components/status/CustomAlert';
import { ErrorBoundary } from '#/components/status/ErrorBoundary';
import { LoadFailed } from '#/components/status/LoadFailed';
import { useAppSelector } from '#/core/hooks';
import type { AppStore } from '#/core/store';
import { registerBackgroundNotifications } from '#/features/notifications/openPush';
import { whenInFront } from '#/platform/appState';
import { PaymentProviders } from '#/platform/payments/payments';
import { KeyboardProvider } from '#/platform/window/keyboard';
import { noteTouch } from '#/platform/window/modalKeeper';
import { takeSecondTap } from '#/platform/window/tapListener';
import { RootNavigator } from './RootNavigator';
import { startUp } from './startUp';

const started = startUp();
registerBackgroundNotifications(started);

let Shown: ComponentType = RootNavigator;
// Development builds show the UI kit at ?gallery; the condition alone keeps its code out of the others.
if (__DEV__) {
  if (globalThis.location?.search?.startsWith('?gallery')) Shown = lazy(() => import('#/features/dev/Gallery'));
}

/**
 * Draws nothing until the last run's state is back; the boot picture stands meanwhile. Nor is there anything to draw on
 * before the app comes to the front: an iPhone has no window then, and would keep an empty one.
 */
export function AppRoot() {
  const [store, setStore] = useState<AppStore>();
  useEffect(() => {
    Promise.all([started, whenInFront()]).then(([ready]) => setStore(ready));
  }, []);

  if (!store) return null;
  return (
    <Provider store={store}>
      <GestureHandlerRootView
        style={styles.window}
        onTouchStart={noteTouch}
        onStartShouldSetResponderCapture={takeSecondTap}
      >
        <SafeAreaProvider>
          <KeyboardProvider>
            <StatusBar style="dark" animated />
            <SellersPayments>
              <ErrorBoundary instead={(retry) => <LoadFailed onRetry={retry} />}>
                <Suspense>
                  <Shown />
                </Suspense>
              </ErrorBoundary>
            </SellersPayments>
            <CustomAlert />
          </KeyboardProvider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}

/** Payments reach the club that sells: the club screens keep its account in the store while something is bought. */
function SellersPayments({ children }: { children: ReactNode }) {
  const account = useAppSelector(({ zelClub }) => zelClub.currentStripeAccountId);
  const studentId = useAppSelector(({ authentication }) => authentication.instance?.studentId);
  return (
    <PaymentProviders stripeAccountId={account || 'None'} studentId={studentId}>
      {children}
    </PaymentProviders>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
