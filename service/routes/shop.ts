import { page } from '../http';
import type { Router } from '../router';
import { ticketOfferView } from '../views/tickets';

/** Tickets can be looked at; nothing can be bought yet. */
export function shopRoutes({ get }: Router) {
  get('/api/order/orders', ({ query }) => page([], query));
  get('/api/product/offer/recommendations', ({ query }) => page([], query));
  get('/api/product/userTickets', ({ query }) => page([], query));
  get('/api/product/group', ({ query }) => page([], query));
  get('/api/product/offer/search', ({ world, student, query }) => {
    const event = query.entityType === 'ZEL_EVENT' ? world.events.find(Number(query.entityId)) : undefined;
    const offers = event && world.events.isOpenTo(student.id, event) ? world.tickets.offersOf(event) : [];
    return page(offers, query, (offer) => ticketOfferView(world, offer));
  });
}
