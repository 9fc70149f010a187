import * as SplashScreen from 'expo-splash-screen';

/** Keeps the boot picture up until `hideSplash`. */
export const keepSplash = (): void => {
  // iPhones drop it at once unless told.
  SplashScreen.setOptions({ fade: true });
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
};

export const hideSplash = (): void => {
  SplashScreen.hideAsync().catch(() => undefined);
};
