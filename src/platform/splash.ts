import * as SplashScreen from 'expo-splash-screen';

/** Keeps the boot picture up until `hideSplash`. */
export const keepSplash = (): void => {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
};

export const hideSplash = (): void => {
  SplashScreen.hideAsync().catch(() => undefined);
};
