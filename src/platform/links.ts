/*
 * Opens addresses outside the app and passes on links that lead into it, through `Linking`; a
 * failed opening gives false instead of a rejection.
 */
import { Linking } from 'react-native';
import type { Links } from './links.types';

export const openLink: Links['openLink'] = (url) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

export const initialLink: Links['initialLink'] = () => Linking.getInitialURL();

export const onLink: Links['onLink'] = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
