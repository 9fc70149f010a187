import { saleOf } from './offerStatus';
import type { ProductOfferDTO } from './types';

type Offer = Partial<ProductOfferDTO>;

/** How a ticket sells: whoever may buy it, and how many, is another question. */
export function ticketSale(offer: Offer) {
  if (!offer.productsLeft) return 'soldOut';
  return saleOf(offer);
}

const PLACES: Record<ReturnType<typeof ticketSale>, number> = { open: 0, ahead: 1, ended: 2, soldOut: 2 };

/** What can be bought now comes first, and what can't be bought any more last. */
export const bySale = <Ticket extends Offer>(tickets: Ticket[]) =>
  [...tickets].sort((a, b) => PLACES[ticketSale(a)] - PLACES[ticketSale(b)]);
