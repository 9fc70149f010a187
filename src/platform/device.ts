import { manufacturer as deviceManufacturer } from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import type { AppPlatform } from './device.types';

export const appPlatform: AppPlatform = Platform.OS === 'ios' ? 'ios' : 'android';

export const manufacturer: string | null = deviceManufacturer;

/** The two letters of the device's own language, which need not be one that the app speaks. */
export const deviceLanguage = (): string => (getLocales()[0]?.languageTag ?? 'sv').slice(0, 2);

/** Screen readers on phones go by the device's own settings. */
export const tellTextLanguage = (_language: string): void => undefined;
