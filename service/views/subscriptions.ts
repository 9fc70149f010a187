/*
 * Describes a subscription together with its services. subscriptionView looks up the saved card,
 * counts the services by status and turns each into an entry of its own through serviceView.
 */
import { sized } from '../world/pictures';
import type { Service, Subscription } from '../world/subscriptions';
import type { World } from '../world/world';
import { cardView } from './cards';

/**
 * The picture number runs from 1 to 6 and repeats: id 8 gives 8 % 6 + 1 = 3. An error text is
 * present only with the status ERROR.
 */
const serviceView = ({ id, name, status }: Service) => ({
  id,
  userProductSubscriptionId: id,
  userProductSubscriptionStatus: status,
  title: name,
  image: sized(`/media/company/${(id % 6) + 1}.svg`),
  registrationUrl: `/supplier/${id}`,
  errorMessage: status === 'ERROR' ? 'Leverantören känner inte igen adressen.' : undefined,
  downloadLinkIos: '/app-store',
  downloadLinkAndroid: '/play-store',
});

export function subscriptionView(world: World, subscription: Subscription) {
  const { id, title, price, status, validTo, cardId, services, paymentFailed = false } = subscription;
  const card = world.cards.all.find((entry) => entry.id === cardId);
  // A single INITIATED service is enough to make registration possible, whatever the status of the
  // others.
  const count = (wanted: Service['status']) => services.filter((service) => service.status === wanted).length;
  return {
    id,
    subscriptionId: id,
    title,
    image: sized('/media/photo/990.svg'),
    price,
    subscriptionStatus: status,
    paymentFailed,
    validToDate: validTo,
    nextDebitDate: validTo,
    savedCard: card && cardView(card),
    registrationPossible: count('INITIATED') > 0,
    hasRegistered: count('REGISTERED') > 0,
    numberOfNew: count('NEW'),
    numberOfInitiated: count('INITIATED'),
    numberOfRegistered: count('REGISTERED'),
    numberOfError: count('ERROR'),
    userProductSubscriptions: services.map(serviceView),
  };
}
