import { useTranslation } from '#/i18n';
import { getTimeAgoStringNoHooks, getTimeAgoStringShortNoHooks } from './dateTimeUtils';
import { useClock } from './useClock';

type Time = string | null | undefined;

const MINUTE = 60_000;

/**
 * Says how long ago something was. Another language or another minute gives another function, so that what was drawn
 * with it is drawn anew.
 */
export function useTimeAgo({ short = false } = {}) {
  const { language } = useTranslation();
  const minute = useClock(() => Math.floor(Date.now() / MINUTE));
  return timeAgoIn(language, short, minute);
}

/** The minute is not read: it tells one function from the next. */
function timeAgoIn(language: string, short: boolean, _minute: number) {
  const write = short ? getTimeAgoStringShortNoHooks : getTimeAgoStringNoHooks;
  return (time: Time) => write(time, language);
}
