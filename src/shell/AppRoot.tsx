import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { CustomAlert } from '#/components/status/CustomAlert';
import type { AppStore } from '#/core/store';
import { PaymentProviders } from '#/platform/payments';
import { RootNavigator } from './RootNavigator';
import { startUp } from './startUp';

const started = startUp();

/** Draws nothing until the last run's state is back; the boot picture stands meanwhile. */
export function AppRoot() {
  const [store, setStore] = useState<AppStore>();
  useEffect(() => {
    started.then(setStore);
  }, []);

  if (!store) return null;
  return (
    <Provider store={store}>
      <GestureHandlerRootView style={styles.window}>
        <SafeAreaProvider>
          <StatusBar style="dark" animated />
          <PaymentProviders stripeAccountId="None">
            <RootNavigator />
          </PaymentProviders>
          <CustomAlert />
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
