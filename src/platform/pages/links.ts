import { Linking } from 'react-native';
import { appPlatform } from '../device';
import { secureStorage } from '../storage/secureStorage';
import type { Links } from './links.types';

export const openLink: Links['openLink'] = (url) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

const SPENT_LINK = 'spentLink';

export const initialLink: Links['initialLink'] = async () => {
  const link = await Linking.getInitialURL();
  return link === (await secureStorage.read(SPENT_LINK).catch(() => null)) ? null : link;
};

/** Android gives the link that once started the app at its later starts too, whatever links have opened it since. */
export const spendLink: Links['spendLink'] = async (text) => {
  const link = appPlatform === 'android' ? await Linking.getInitialURL() : null;
  if (link?.includes(text)) await secureStorage.write(SPENT_LINK, link).catch(() => undefined);
};

/** A link that was tapped twice comes twice. */
const AGAIN_MS = 1000;

export const onLink: Links['onLink'] = (listener) => {
  let last = { url: '', time: 0 };
  const subscription = Linking.addEventListener('url', ({ url }) => {
    const isAgain = url === last.url && Date.now() - last.time < AGAIN_MS;
    last = { url, time: Date.now() };
    if (!isAgain) listener(url);
  });
  return () => subscription.remove();
};
