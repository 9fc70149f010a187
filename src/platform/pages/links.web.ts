import type { Links } from './links.types';

const OUTSIDE = /^(https?|mailto|tel|sms):/i;

export const openLink: Links['openLink'] = async (url) => {
  if (!OUTSIDE.test(url)) {
    return false;
  }
  window.open(url, '_blank', 'noopener');
  return true;
};

/**
 * The page address does not follow the screens; a link into the app travels as "?link=". It counts once: left in the
 * address, a sign-in link would sign its student in again when the page is reloaded after a log-out.
 */
export const initialLink: Links['initialLink'] = async () => {
  const address = new URL(window.location.href);
  const link = address.searchParams.get('link');
  if (link) {
    address.searchParams.delete('link');
    window.history.replaceState(window.history.state, '', address);
  }
  return link;
};

/** None is given twice. */
export const spendLink: Links['spendLink'] = async () => undefined;

export const onLink: Links['onLink'] = () => () => undefined;
