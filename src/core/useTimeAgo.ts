import { useTranslation } from '#/i18n';
import { getTimeAgoStringNoHooks, getTimeAgoStringShortNoHooks } from './dateTimeUtils';

type Time = string | null | undefined;

/** Says how long ago something was. Another language is another function, so that what was drawn with it is drawn anew. */
export function useTimeAgo({ short = false } = {}) {
  const { language } = useTranslation();
  const write = short ? getTimeAgoStringShortNoHooks : getTimeAgoStringNoHooks;
  return (time: Time) => write(time, language);
}
