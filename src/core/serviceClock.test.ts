import { getDateDiffFromNow } from './dateTimeUtils';
import { hearTime } from './serviceClock';

const NOON = Date.parse('2026-03-10T12:00:00+01:00');
const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['is right', 0],
  ['is fast', 16 * MINUTE],
  ['was set back since', -MINUTE],
])('what ends in a minute does so on a phone whose clock %s, though answers are slow', (_, isAhead) => {
  for (const seconds of [1, 50]) {
    jest.setSystemTime(NOON + isAhead);
    const askedAt = Date.now();
    jest.setSystemTime(askedAt + seconds * 1000);
    hearTime(new Date(NOON + 700).toUTCString(), askedAt);
    const left = getDateDiffFromNow('2026-03-10 12:01:00') + seconds * 1000;
    expect(Math.abs(left - MINUTE)).toBeLessThanOrEqual(1000);
  }
});

test('reading alone sets a fast clock right, and what was stored on the way does not set it back', () => {
  const later = NOON + 60 * MINUTE;
  jest.setSystemTime(later + 5 * MINUTE);
  for (const written of [later, NOON + 30 * MINUTE]) {
    hearTime(new Date(written).toUTCString(), Date.now(), true);
    expect(getDateDiffFromNow('2026-03-10 13:01:00')).toBe(MINUTE);
  }
});
