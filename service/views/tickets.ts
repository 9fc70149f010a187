/*
 * Presents an event's ticket offer in the shape of a shop product, with the ticket's own id also
 * serving as the id of its base.
 */
import type { TicketOffer } from '../world/tickets';
import type { World } from '../world/world';

export function ticketOfferView(world: World, offer: TicketOffer) {
  // Read once, so that the number and the flag below agree.
  const numberOfProductsLeft = world.tickets.numberLeft(offer);
  return {
    id: offer.id,
    productOfferId: offer.id,
    entityType: 'ZEL_EVENT',
    entityId: offer.eventId,
    label: offer.name,
    price: offer.price,
    productSalesType: 'FIXED',
    productSalesFromDate: offer.from,
    productSalesToDate: offer.to,
    numberOfProducts: offer.total,
    numberOfProductsLeft,
    productsLeft: numberOfProductsLeft > 0,
    productBase: { productBaseId: offer.id, name: offer.name, productType: 'TICKET' },
  };
}
