import { execFileSync } from 'node:child_process';
import {
  formatDateTime,
  getDateDiffFromNow,
  getDateRangeFromDateTime,
  getDayMonthFromDTString,
  getEventDateFromDTString,
  getTimeAgoStringNoHooks,
  getTimeAgoStringShortNoHooks,
  getTimeFromDateTime,
  getYearMonthDayObjFromDTString,
} from './dateTimeUtils';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-01-01T00:30:00+01:00') });
  // As on the phones, whose engine knows no time zone but their own.
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(() => {
    throw new RangeError('Invalid time zone');
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['Torsdag 5 mar', () => getEventDateFromDTString('2026-03-05 18:00:00', true, 'sv')],
  ['5 Mar', () => getEventDateFromDTString('2026-03-05T18:00:00', false, 'en')],
  ['31 Dec 2025', () => getEventDateFromDTString('2025-12-31 23:00:00', false, 'en')],
  ['5 mars', () => getDayMonthFromDTString('2026-03-05 18:00:00', 'sv')],
  ['5 Mar 2025', () => getDayMonthFromDTString('2025-03-05 18:00:00', 'en')],
  ['2025,03,5', () => Object.values(getYearMonthDayObjFromDTString('2025-03-05 18:00:00')).join()],
  ['aug 2024 - Pågående', () => getDateRangeFromDateTime('2024-08-01 00:00:00', null, 'sv')],
  ['30 minuter sedan', () => getTimeAgoStringNoHooks('2026-01-01 00:00:00', 'sv')],
  ['About 1 hour ago', () => getTimeAgoStringNoHooks('2025-12-31T22:30:00Z', 'en')],
  ['1 hour ago', () => getTimeAgoStringShortNoHooks('2025-12-31 22:31:00', 'en')],
  ['Just nu', () => getTimeAgoStringShortNoHooks('2026-01-01 00:29:01', 'sv')],
  ['2 år sedan', () => getTimeAgoStringShortNoHooks('2023-12-24 15:00:00', 'sv')],
  ['90000', () => String(getDateDiffFromNow('2026-01-01 00:31:30'))],
  ['0', () => String(getDateDiffFromNow(''))],
  ['01:59', () => getTimeFromDateTime('2026-03-29T00:59:59.000+0000')],
  ['03:00', () => getTimeFromDateTime('2026-03-29T01:00:00Z')],
  ['02:59', () => getTimeFromDateTime('2026-10-25T00:59:00+00:00')],
  ['02:00', () => getTimeFromDateTime('2026-10-25T01:00:00Z')],
  [String(181 * 24 - 1), () => String(getDateDiffFromNow('2026-07-01 00:30:00') / 3_600_000)],
  ['03:30', () => formatDateTime('2026-03-29 02:30:00', 'HH:mm', 'en')],
])('%s', (text, make) => {
  expect(make()).toBe(text);
});

test('the same wherever the phone is', () => {
  if (process.env.TZ_RUN) return;
  for (const TZ of ['America/New_York', 'UTC']) {
    execFileSync('npx', ['jest', 'src/core/dateTimeUtils'], {
      env: { ...process.env, TZ, TZ_RUN: '1' },
      stdio: 'pipe',
    });
  }
}, 60_000);
