import { execFileSync } from 'node:child_process';
import { setLanguage } from '#/i18n';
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
  ['sv', () => getEventDateFromDTString('2026-03-05 18:00:00'), 'Torsdag 5 mar'],
  ['en', () => getEventDateFromDTString('2026-03-05T18:00:00', false), '5 Mar'],
  ['en', () => getEventDateFromDTString('2025-12-31 23:00:00', false), '31 Dec 2025'],
  ['sv', () => getDayMonthFromDTString('2026-03-05 18:00:00'), '5 mars'],
  ['en', () => getDayMonthFromDTString('2025-03-05 18:00:00'), '5 Mar 2025'],
  ['en', () => Object.values(getYearMonthDayObjFromDTString('2025-03-05 18:00:00')).join(), '2025,03,5'],
  ['sv', () => getDateRangeFromDateTime('2024-08-01 00:00:00', null), 'aug 2024 - Pågående'],
  ['sv', () => getTimeAgoStringNoHooks('2026-01-01 00:00:00'), '30 minuter sedan'],
  ['en', () => getTimeAgoStringNoHooks('2025-12-31T22:30:00Z'), 'About 1 hour ago'],
  ['en', () => getTimeAgoStringShortNoHooks('2025-12-31 22:31:00'), '1 hour ago'],
  ['sv', () => getTimeAgoStringShortNoHooks('2026-01-01 00:29:01'), 'Just nu'],
  ['sv', () => getTimeAgoStringShortNoHooks('2023-12-24 15:00:00'), '2 år sedan'],
  ['sv', () => String(getDateDiffFromNow('2026-01-01 00:31:30')), '90000'],
  ['sv', () => String(getDateDiffFromNow('')), '0'],
  ['en', () => getTimeFromDateTime('2026-03-29T00:59:59.000+0000'), '01:59'],
  ['en', () => getTimeFromDateTime('2026-03-29T01:00:00Z'), '03:00'],
  ['en', () => getTimeFromDateTime('2026-10-25T00:59:00+00:00'), '02:59'],
  ['en', () => getTimeFromDateTime('2026-10-25T01:00:00Z'), '02:00'],
  ['en', () => String(getDateDiffFromNow('2026-07-01 00:30:00') / 3_600_000), String(181 * 24 - 1)],
  ['en', () => formatDateTime('2026-03-29 02:30:00', 'HH:mm'), '03:30'],
])('%s: %s', async (language, make, text) => {
  await setLanguage(language);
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
