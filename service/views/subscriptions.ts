import { sized } from '../world/pictures';
import type { Subscription } from '../world/subscriptions';
import type { World } from '../world/world';
import { cardView } from './cards';

export function subscriptionView(world: World, { id, title, price, status, validTo, cardId }: Subscription) {
  const card = world.cards.all.find((entry) => entry.id === cardId);
  return {
    id,
    subscriptionId: id,
    title,
    image: sized('/media/photo/990.svg'),
    price,
    subscriptionStatus: status,
    paymentFailed: false,
    validToDate: validTo,
    nextDebitDate: validTo,
    savedCard: card && cardView(card),
    registrationPossible: false,
    hasRegistered: false,
    numberOfNew: 0,
    numberOfInitiated: 0,
    numberOfRegistered: 0,
    numberOfError: 0,
    userProductSubscriptions: [],
  };
}
