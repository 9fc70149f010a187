import type { Links } from './links.types';

const OUTSIDE = /^(https?|mailto|tel|sms):/i;

export const canOpen: Links['canOpen'] = async (url) => OUTSIDE.test(url);

export const openLink: Links['openLink'] = async (url) => {
  if (!OUTSIDE.test(url)) {
    return false;
  }
  window.open(url, '_blank', 'noopener');
  return true;
};

/** The page address does not follow the screens; a link into the app travels as "?link=". */
export const initialLink: Links['initialLink'] = async () => new URLSearchParams(window.location.search).get('link');

export const onLink: Links['onLink'] = () => () => undefined;
