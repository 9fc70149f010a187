/*
 * Holds the offers that events sell and the tickets bought, and works out from the two how a sale
 * stands. No count is stored: what is left of an offer is found anew each time by counting the
 * tickets that name it. A ticket knows its offer but not its event, so questions about an event go
 * through its offers first.
 */
import { Area } from './area';
import type { CampusEvent } from './events';
import { inDays, serverTime } from './time';

/** A kind of ticket to an event. */
export interface TicketOffer {
  id: number;
  eventId: number;
  name: string;
  price: number;
  /** When it is sold, and how many there are. */
  from: string;
  to: string;
  total: number;
}

export interface Ticket {
  id: number;
  offerId: number;
  studentId: number;
}

/**
 * Sales run from noon to noon, in days from now: [-3, 5] began three days ago and ends in five.
 */
const offer = (id: number, eventId: number, name: string, price: number, days: [number, number], total = 50) => ({
  id,
  eventId,
  name,
  price,
  from: inDays(days[0], 12),
  to: inDays(days[1], 12),
  total,
});

/** What events sell, and who has bought it. */
export class Tickets extends Area {
  offers: TicketOffer[] = [
    offer(1, 2, 'Student', 450, [-3, 5]),
    offer(2, 2, 'Bara efterfesten', 120, [-3, 5]),
    offer(3, 3, 'Pubbiljett', 60, [2, 9]),
    offer(4, 5, 'Startnummer', 100, [-10, 15], 3),
    offer(5, 7, 'Plats vid bordet', 20, [-10, -1]),
    offer(6, 8, 'Lunchkupong', 0, [-5, 20]),
    offer(7, 16, 'Bord för två', 80, [-5, 2]),
  ];
  tickets: Ticket[] = [];

  override fill() {
    // Offer 4 has a total of 3 and gets three tickets here, so event 5 starts out sold out.
    for (const [offerId, ...studentIds] of [
      [4, 21, 22, 23],
      [6, 5, 6],
      [7, 1],
    ]) {
      for (const studentId of studentIds) this.tickets.push({ id: this.world.nextId(), offerId, studentId });
    }
  }

  offersOf = ({ id }: CampusEvent) => this.offers.filter(({ eventId }) => eventId === id);

  soldFor = (event: CampusEvent) => {
    const ids = this.offersOf(event).map(({ id }) => id);
    return this.tickets.filter(({ offerId }) => ids.includes(offerId));
  };

  numberLeft = ({ id, total }: TicketOffer) => total - this.tickets.filter(({ offerId }) => offerId === id).length;

  /** How an event's sale stands as a whole. */
  saleOf(event: CampusEvent) {
    const offers = this.offersOf(event);
    // Without this an event that sells nothing would count as sold out, as `every` is true of an
    // empty list.
    if (offers.length === 0) return { hasTickets: false, soldOut: false };
    // Compared as text, which follows time because the year comes first and the parts are padded.
    const open = offers.filter(({ to }) => to > serverTime());
    return {
      hasTickets: true,
      soldOut: offers.every((entry) => this.numberLeft(entry) <= 0),
      newestTicketDate: (open.length ? open : offers).map(({ from }) => from).sort()[0],
      latestTicketDate: offers
        .map(({ to }) => to)
        .sort()
        .at(-1),
    };
  }
}
