import type { LoadState } from '#/core/useLoad';
import { countdownUnits, eventCountdown, eventGate, eventListControl, eventPageControls } from './eventRules';
import type { ZelEventDTO } from './types';

type Event = Partial<ZelEventDTO>;

beforeEach(() => {
  // 12:00 in Stockholm.
  jest.useFakeTimers({ now: new Date('2026-03-10T11:00:00Z') });
});
afterEach(() => jest.useRealTimers());

const YESTERDAY = '2026-03-09 12:00:00';
const SOON = '2026-03-10 12:00:01';
const TOMORROW = '2026-03-11 12:00:00';

test.each<[event: Event, isMember: boolean, load: LoadState, shows: string]>([
  [{ id: 0 }, true, 'loading', 'loading'],
  [{ id: 0 }, false, 'failed', 'failed'],
  [{ id: 0 }, false, 'done', 'gone'],
  [{ membersExclusive: false }, false, 'loading', 'page'],
  [{ membersExclusive: false }, false, 'failed', 'page'],
  [{ membersExclusive: false }, false, 'gone', 'gone'],
  [{ membersExclusive: true }, false, 'loading', 'loading'],
  [{ membersExclusive: true }, false, 'failed', 'failed'],
  [{ membersExclusive: true }, false, 'done', 'membersOnly'],
  [{ membersExclusive: true }, true, 'loading', 'page'],
  [{}, true, 'done', 'membersOnly'],
  [{ visible: false, membersExclusive: false }, true, 'loading', 'loading'],
  [{ visible: false, membersExclusive: false }, true, 'done', 'notPublished'],
  [{ visible: false, membersExclusive: true, loggedInUserIsPromoter: true }, false, 'loading', 'page'],
])('the page of %j, to a member: %s, %s: %s', (event, isMember, load, shows) => {
  expect(eventGate({ id: 1, ...event }, isMember, load)).toBe(shows);
});

const onSale: Event = { visible: true, hasTickets: true, newestTicketDate: YESTERDAY, latestTicketDate: TOMORROW };

test.each<[event: Event, control: string, withoutGuestList?: string]>([
  [{}, 'notPublished'],
  [{ ...onSale, visible: false, loggedInUserIsPromoter: true, loggedInUserHasUserProducts: true }, 'notPublished'],
  [{ ...onSale, loggedInUserIsPromoter: true, loggedInUserHasUserProducts: true }, 'guestList', 'purchases'],
  [{ ...onSale, loggedInUserIsPromoter: true }, 'guestList', 'promoter'],
  [{ visible: true, loggedInUserIsPromoter: true }, 'promoter'],
  [{ ...onSale, soldOut: true, loggedInUserHasUserProducts: true }, 'purchases'],
  [{ ...onSale, soldOut: true, latestTicketDate: YESTERDAY }, 'soldOut'],
  [{ ...onSale, latestTicketDate: YESTERDAY }, 'closed'],
  [{ ...onSale, newestTicketDate: SOON }, 'ahead'],
  [{ ...onSale, newestTicketDate: undefined }, 'ahead'],
  [{ ...onSale, loggedInUserFollows: true }, 'open'],
  [{ visible: true, soldOut: true }, 'follow'],
  [{ visible: true, loggedInUserFollows: true }, 'follows'],
])('a list offers for %j: %s', (event, control, withoutGuestList = control) => {
  expect(eventListControl(event)).toBe(control);
  expect(eventListControl(event, { hidesGuestList: true })).toBe(withoutGuestList);
});

test.each<[event: Event, facts: object, controls: string[]]>([
  [{ visible: false, loggedInUserIsPromoter: true, loggedInUserHasUserProducts: true }, {}, ['publish']],
  [{ ...onSale, loggedInUserIsPromoter: true, loggedInUserHasUserProducts: true }, {}, ['guestList', 'purchases']],
  [{ ...onSale, loggedInUserIsPromoter: true, newestTicketDate: SOON }, {}, []],
  [{ ...onSale, loggedInUserIsPromoter: true }, { hasTicketOffers: false }, []],
  [{ loggedInUserHasUserProducts: true }, {}, ['purchases']],
  [{ loggedInUserHasUserProducts: true }, { isLoaded: false }, []],
  [{ loggedInUserHasUserProducts: true, loggedInUserIsPromoter: true, zelEventType: 'ELECTION' }, {}, []],
])('the page of %j, %j, has the buttons %j', (event, facts, controls) => {
  const usual = { isLoaded: true, hasTicketOffers: true, countdown: eventCountdown(event) };
  expect(eventPageControls(event, { ...usual, ...facts })).toEqual(controls);
});

test.each<[event: Event, countdown: string]>([
  [{ newestTicketDate: SOON }, 'TICKET_SALE_START'],
  [{ newestTicketDate: YESTERDAY, electionDate: SOON }, 'NONE'],
  [{ zelEventType: 'ELECTION', electionDate: SOON, electionEndDate: TOMORROW }, 'VOTE_START'],
  [{ zelEventType: 'ELECTION', electionDate: YESTERDAY, electionEndDate: SOON }, 'VOTE_END'],
  [{ zelEventType: 'ELECTION', electionDate: YESTERDAY, electionEndDate: YESTERDAY }, 'NONE'],
])('%j counts down to %s', (event, countdown) => {
  expect(eventCountdown(event)).toBe(countdown);
});

test('a countdown says the three units that tell most', () => {
  const [MINUTE, HOUR, DAY] = [60, 3600, 86_400];
  const say = (seconds: number) => countdownUnits(seconds).map(({ unit, count }) => `${count} ${unit}`);
  expect(say(20 * DAY + 3 * HOUR)).toEqual(['2 weeks', '6 days', '3 hours']);
  expect(say(7 * DAY)).toEqual(['1 weeks', '0 days', '0 hours']);
  expect(say(7 * DAY - 1)).toEqual(['6 days', '23 hours', '59 minutes']);
  expect(say(3 * HOUR + 4 * MINUTE + 5)).toEqual(['3 hours', '4 minutes', '5 seconds']);
  expect(say(0)).toEqual(['0 hours', '0 minutes', '0 seconds']);
});
