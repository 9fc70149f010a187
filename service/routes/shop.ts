import { page } from '../http';
import type { Router } from '../router';

/** Nothing is for sale yet. */
export function shopRoutes({ get }: Router) {
  get('/api/order/orders', ({ query }) => page([], query));
  get('/api/product/offer/recommendations', ({ query }) => page([], query));
  get('/api/product/userTickets', ({ query }) => page([], query));
}
