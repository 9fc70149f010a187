import { isOpenForApplication, periodOf, roundPage } from './rounds';

const round = { courseEventId: 1 };

test('applications close by Stockholm’s clock', () => {
  jest.useFakeTimers({ now: new Date('2026-07-01T10:00:00Z') });
  const isOpen = (applicationLast?: string) => isOpenForApplication({ ...round, applicationLast });
  expect([isOpen('2026-07-01 12:01:00'), isOpen('2026-07-01 11:59:00'), isOpen()]).toEqual([true, false, false]);
  jest.useRealTimers();
});

test.each([
  ['sv', '2026-08-31 08:00:00', '2026-10-30 17:00:00', '31 aug. - 30 okt. 2026'],
  ['en', '2026-08-31 08:00:00', '2026-10-30 17:00:00', '31 Aug - 30 Oct 2026'],
  ['en', '2026-11-02 08:00:00', '2027-01-17 17:00:00', '02 Nov 2026 - 17 Jan 2027'],
  ['en', '2026-11-02 08:00:00', null, '02 Nov 2026 - '],
  ['en', null, null, ' - '],
])('%s: from %s to %s', (language, startDate, endDate, text) => {
  expect(periodOf({ ...round, startDate, endDate }, language)).toBe(text);
});

test('a round without a page of its own still leads somewhere', () => {
  const pages = { ...round, url: 'https://uni.example/1', antagningLink: 'https://portal.example/1' };
  expect([roundPage(pages, 'UNIVERSITY'), roundPage(pages, 'ANTAGNING')]).toEqual([pages.url, pages.antagningLink]);
  expect(roundPage({ ...pages, url: null }, 'UNIVERSITY')).toBe(pages.antagningLink);
  expect(roundPage({ ...round, antagningLink: '' }, 'ANTAGNING')).toMatch(/\/se\/start$/);
});
