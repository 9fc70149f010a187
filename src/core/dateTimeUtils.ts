import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { differenceInMonths } from 'date-fns/differenceInMonths';
import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { formatDistance } from 'date-fns/formatDistance';
import { isValid } from 'date-fns/isValid';
import { enUS } from 'date-fns/locale/en-US';
import { sv } from 'date-fns/locale/sv';
import { StockholmDate } from './StockholmDate';
import { serviceNow } from './serviceClock';

const WITH_ZONE = /(Z|[+-]\d\d:?\d\d)$/;

/**
 * The service's times without a zone are Stockholm's wall clock. All values here are dates in that zone, so that they
 * compare rightly with "now" wherever the phone is.
 */
export function readDateTime(text: string | null | undefined): StockholmDate | null {
  if (!text) return null;
  const parts = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d))?)?/.exec(text.trim());
  if (!parts) return null;
  if (WITH_ZONE.test(text)) {
    const date = new StockholmDate(
      text
        .trim()
        .replace(' ', 'T')
        .replace(/([+-]\d\d)(\d\d)$/, '$1:$2'),
    );
    return isValid(date) ? date : null;
  }
  const [year, month, day, hour = 0, minute = 0, second = 0] = parts.slice(1).map((part) => Number(part ?? 0));
  return StockholmDate.at(year, month - 1, day, hour, minute, second);
}

export { readDateTime as parseDateTimeString };

const locale = (language: string) => (language === 'sv' ? sv : enUS);
const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** An unreadable or missing time gives an empty text. Digits alone are the same in each language. */
function write(text: string | null | undefined, pattern: string, language = 'en'): string {
  const date = readDateTime(text);
  return date && pattern ? format(date, pattern, { locale: locale(language) }) : '';
}

const shortMonth = (text: string | null | undefined, language: string) => write(text, 'MMMM', language).slice(0, 3);

export const getCurrentDateTimeInSthlmTimeZone = () => new StockholmDate(serviceNow());

/**
 * Pickers show dates by the phone's clock, so this one reads there as the service's does in Stockholm. Without a time
 * to read it is now.
 */
export function pickerDate(text?: string | null): Date {
  const date = readDateTime(text) ?? getCurrentDateTimeInSthlmTimeZone();
  return new Date(
    date.getFullYear(),
    date.getMonth(),
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
  );
}

/**
 * A picked date as the service writes times, to the minute; empty without one. One that is still what the picker made
 * of `before` goes back as it came: a phone elsewhere may skip that very hour in spring.
 */
export function pickerText(date: Date | null | undefined, before?: string | null): string {
  if (!date) return '';
  const isUnchanged = readDateTime(before) !== null && date.getTime() === pickerDate(before).getTime();
  return isUnchanged ? write(before, 'yyyy-MM-dd HH:mm:ss') : format(date, 'yyyy-MM-dd HH:mm:00');
}

/** Stockholm now in the form in which the service writes times. */
export const nowAsServerText = () => format(getCurrentDateTimeInSthlmTimeZone(), 'yyyy-MM-dd HH:mm:ss');

// What is written in words asks for the language, so that a page that was drawn with it is drawn anew in another one.

export const formatDateTime = (text: string | null | undefined, pattern: string, language: string) =>
  write(text, pattern, language);

/** For comparing days. */
export const getDayFromDateTime = (text: string | null | undefined) => write(text, 'yyyy-MM-dd');

export const getTicketReleaseShortFromDTString = (text: string) => write(text, 'd/M HH:mm');

export const getSalesDateFromDTString = ({
  dtString,
  includeTime = false,
  language,
}: {
  dtString: string;
  language: string;
  includeTime?: boolean;
}) =>
  readDateTime(dtString)
    ? `${write(dtString, 'd')} ${shortMonth(dtString, language)}${includeTime ? write(dtString, ' HH:mm') : ''}`
    : '';

export const getDateFromDateTime = (text: string, language: string) =>
  `${shortMonth(text, language)} ${write(text, 'yyyy')}`.trim();

export const getTimeFromDateTime = (text: string) => write(text, 'HH:mm');

export function getDateRangeFromDateTime(
  start: string | null | undefined,
  end: string | null | undefined,
  language: string,
) {
  const ongoing = language === 'sv' ? 'Pågående' : 'Ongoing';
  return `${start ? getDateFromDateTime(start, language) : ''} - ${end ? getDateFromDateTime(end, language) : ongoing}`;
}

export const getYearFromDTString = (text: string) => write(text, 'yyyy');

export function getMonthFromDTString(text: string, short: boolean, language: string) {
  if (!short) return write(text, 'MMMM', language);
  const month = shortMonth(text, language);
  return language === 'sv' ? month : capitalised(month);
}

export const getMonthDayFromDTString = (text: string) => write(text, 'd');

/** Weekday, day and month; the year only where it is not this one. */
export function getEventDateFromDTString(text: string, withWeekday: boolean, language: string) {
  if (!readDateTime(text)) return '';
  const year = write(text, 'yyyy');
  const isThisYear = year === String(getCurrentDateTimeInSthlmTimeZone().getFullYear());
  return [
    ...(withWeekday ? [capitalised(write(text, 'EEEE', language))] : []),
    write(text, 'd'),
    shortMonth(text, language),
    ...(isThisYear ? [] : [year]),
  ].join(' ');
}

/** The whole month's name while the year goes without saying. */
export function getDayMonthFromDTString(text: string, language: string) {
  const isThisYear = write(text, 'yyyy') === String(getCurrentDateTimeInSthlmTimeZone().getFullYear());
  return isThisYear
    ? write(text, 'd MMMM', language)
    : [write(text, 'd'), shortMonth(text, language), write(text, 'yyyy')].join(' ').trim();
}

export const getTicketDateFromDTString = (text: string) => write(text, 'd');

export const getWeekDayFromDTString = (text: string, language: string) => write(text, 'EEEE', language);

/** For the menus in which a date is chosen part by part. */
export const getYearMonthDayObjFromDTString = (text: string) => ({
  year: write(text, 'yyyy'),
  month: write(text, 'MM'),
  day: write(text, 'd'),
});

export const getHourMinuteObjFromDTString = (text: string) => ({ hour: write(text, 'HH'), minute: write(text, 'mm') });

/** Milliseconds from now to the time, positive while it lies ahead. */
export const getDateDiffFromNow = (text: string | null | undefined) => {
  const date = readDateTime(text);
  return date ? date.getTime() - serviceNow() : 0;
};

export function getTimeAgoStringNoHooks(text: string | null | undefined, language: string) {
  const date = readDateTime(text);
  return date
    ? capitalised(
        formatDistance(date, serviceNow(), { addSuffix: true, includeSeconds: true, locale: locale(language) }),
      )
    : '';
}

const UNITS = [
  [differenceInYears, 'år', 'år', 'year', 'years'],
  [differenceInMonths, 'månad', 'månader', 'month', 'months'],
  [differenceInDays, 'dag', 'dagar', 'day', 'days'],
  [differenceInHours, 'timme', 'timmar', 'hour', 'hours'],
  [differenceInMinutes, 'minut', 'minuter', 'minute', 'minutes'],
] as const;

export function getTimeAgoStringShortNoHooks(text: string | null | undefined, language: string) {
  const date = readDateTime(text);
  if (!date) return '';
  const isSwedish = language === 'sv';
  for (const [difference, one, many, oneEnglish, manyEnglish] of UNITS) {
    const count = difference(getCurrentDateTimeInSthlmTimeZone(), date);
    if (count > 0) {
      return isSwedish
        ? `${count} ${count === 1 ? one : many} sedan`
        : `${count} ${count === 1 ? oneEnglish : manyEnglish} ago`;
    }
  }
  return isSwedish ? 'Just nu' : 'Just now';
}
