import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import { isLost, type LoadState } from '#/core/useLoad';
import type { ZelEventDTO } from './types';

// What an event lets a student see and do. The rules look at the clock, so components ask them through `useClock`.

/** A missing date is neither ahead nor past. */
const isAhead = (date?: string) => getDateDiffFromNow(date) > 0;
const isPast = (date?: string) => getDateDiffFromNow(date) < 0;

/** Lists and links may know an event before they know whether it is published. */
export const isPublished = ({ visible }: Partial<ZelEventDTO>) => visible !== false;

/**
 * What the event's page shows. A private event shows itself to its club's members alone, and an event of which nothing
 * is known counts as private.
 */
export function eventGate(event: Partial<ZelEventDTO>, isMember: boolean, load: LoadState) {
  const { id, loggedInUserIsPromoter, membersExclusive } = event;
  if (isLost(load)) return load;
  if (loggedInUserIsPromoter) return 'page';
  if (isPublished(event) && (membersExclusive === false || (membersExclusive === true && isMember))) return 'page';
  if (load !== 'done') return load;
  // Deleted just now, here or by somebody else.
  if (!id) return 'gone';
  return isPublished(event) ? 'membersOnly' : 'notPublished';
}

/** How the sale of an event's tickets stands. */
export function ticketSale({ hasTickets, soldOut, newestTicketDate, latestTicketDate }: Partial<ZelEventDTO>) {
  if (!hasTickets) return 'none';
  if (soldOut) return 'soldOut';
  if (isPast(latestTicketDate)) return 'closed';
  return isPast(newestTicketDate) ? 'open' : 'ahead';
}

interface ListControlOptions {
  /** The guest list is for another place. */
  hidesGuestList?: boolean;
}

/** The one thing that an event's place in a list has room for. */
export function eventListControl(event: Partial<ZelEventDTO>, { hidesGuestList = false }: ListControlOptions = {}) {
  const { visible, hasTickets, loggedInUserIsPromoter, loggedInUserHasUserProducts, loggedInUserFollows } = event;
  if (!visible) return 'notPublished';
  if (loggedInUserIsPromoter && hasTickets && !hidesGuestList) return 'guestList';
  if (loggedInUserHasUserProducts) return 'purchases';
  if (loggedInUserIsPromoter) return 'promoter';
  const sale = ticketSale(event);
  if (sale !== 'none') return sale;
  return loggedInUserFollows ? 'follows' : 'follow';
}

type Countdown = 'TICKET_SALE_START' | 'VOTE_START' | 'VOTE_END' | 'NONE';

interface PageFacts {
  /** Everything that the page asks for has answered. */
  isLoaded: boolean;
  hasTicketOffers: boolean;
  countdown: Countdown;
}

/** The large buttons over the event's picture. */
export function eventPageControls(event: Partial<ZelEventDTO>, facts: PageFacts) {
  const { loggedInUserIsPromoter, loggedInUserHasUserProducts, zelEventType } = event;
  const { isLoaded, hasTicketOffers, countdown } = facts;
  if (!isLoaded) return [];
  if (!isPublished(event) && loggedInUserIsPromoter) return ['publish'] as const;
  if (zelEventType === 'ELECTION') return [];
  const hasGuestList = loggedInUserIsPromoter && hasTicketOffers && countdown !== 'TICKET_SALE_START';
  return [
    ...(hasGuestList ? (['guestList'] as const) : []),
    ...(loggedInUserHasUserProducts ? (['purchases'] as const) : []),
  ];
}

/** What the event's page counts down to: the first of its moments that lies ahead. */
export function eventCountdown({ zelEventType, ...dates }: Partial<ZelEventDTO>): Countdown {
  if (zelEventType !== 'ELECTION') return isAhead(dates.newestTicketDate) ? 'TICKET_SALE_START' : 'NONE';
  if (isAhead(dates.electionDate)) return 'VOTE_START';
  return isAhead(dates.electionEndDate) ? 'VOTE_END' : 'NONE';
}

const UNITS = [
  ['weeks', 7 * 24 * 60 * 60, Number.POSITIVE_INFINITY],
  ['days', 24 * 60 * 60, 7],
  ['hours', 60 * 60, 24],
  ['minutes', 60, 60],
  ['seconds', 1, 60],
] as const;

/** The three units that tell best how long some seconds are. */
export function countdownUnits(seconds: number) {
  const units = UNITS.map(([unit, length, most]) => ({ unit, count: Math.floor(seconds / length) % most }));
  const first = units.slice(0, 2).findIndex(({ count }) => count > 0);
  return first < 0 ? units.slice(2) : units.slice(first, first + 3);
}
