/** What callers outside src/ most often need of the core. */
export { checkProductOfferStatus } from '#/features/shop/offerStatus';
export { useProcessOrderWithBackoff } from '#/features/shop/spare/useProcessOrderWithBackoff';
export { STORE_LANGUAGE_KEY } from '#/i18n';
export {
  FOOTER_HEIGHT,
  HEADER_HEIGHT,
  MONTHS_SWE,
  RATING_MODEL,
  STORAGE_KEY,
  SUPPORTED_LANGUAGES,
  WINDOW_HEIGHT,
  WINDOW_WIDTH,
} from './constants';
export {
  getCurrentDateTimeInSthlmTimeZone,
  getDateFromDateTime,
  getDateRangeFromDateTime,
  getEventDateFromDTString,
  getMonthDayFromDTString,
  getMonthFromDTString,
  getTimeAgoStringNoHooks,
  getTimeFromDateTime,
  getWeekDayFromDTString,
  getYearFromDTString,
} from './dateTimeUtils';
export { apiClient } from './requests/apiClient';
export { getTimeAgoString } from './spare/TimeAgo';
