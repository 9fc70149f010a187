import { execFileSync } from 'node:child_process';
import { setLanguage } from '#/i18n';
import {
  getDateDiffFromNow,
  getDateRangeFromDateTime,
  getDayMonthFromDTString,
  getEventDateFromDTString,
  getTimeAgoStringNoHooks,
  getTimeAgoStringShortNoHooks,
  getYearMonthDayObjFromDTString,
} from './dateTimeUtils';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-01-01T00:30:00+01:00') });
});
afterEach(() => jest.useRealTimers());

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
