import { useTranslation } from '#/i18n';
import { getTimeAgoStringNoHooks, getTimeAgoStringShortNoHooks, readDateTime } from './dateTimeUtils';
import { serviceNow } from './serviceClock';
import { useClock } from './useClock';

const MINUTE = 60_000;

/** Says how long ago something was, and says it anew as it grows older: what is new, more often. */
export function useTimeAgo(time: string | null | undefined, { short = false } = {}) {
  const { language } = useTranslation();
  const start = readDateTime(time)?.getTime() ?? 0;
  const step = useClock(() => Math.floor(serviceNow() / (serviceNow() - start < MINUTE ? MINUTE / 6 : MINUTE)));
  return timeAgoAt(step, time, language, short);
}

/** The step is not read: it tells one moment from the next. */
function timeAgoAt(_step: number, time: string | null | undefined, language: string, short: boolean) {
  return (short ? getTimeAgoStringShortNoHooks : getTimeAgoStringNoHooks)(time, language);
}
