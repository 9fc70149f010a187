import { Area } from './area';
import type { Offer } from './shop';
import { inDays } from './time';

/** A supplier's part of a subscription: made ready there, registered by the student, and then of use. */
export interface Service {
  id: number;
  name: string;
  status: 'NEW' | 'INITIATED' | 'REGISTERED' | 'ERROR';
}

export interface Subscription {
  id: number;
  studentId: number;
  title: string;
  price: number;
  status: 'ACTIVE' | 'CANCELLED';
  validTo: string;
  /** The saved card that is charged every month. */
  cardId?: number;
  /** The deal with which it began. */
  offerId?: number;
  services: Service[];
  paymentFailed?: boolean;
}

export class Subscriptions extends Area {
  /** Somebody whose account cannot be deleted before the subscription has ended. */
  all: Subscription[] = [
    {
      id: 1,
      studentId: 3,
      title: 'Strömma Student',
      price: 59,
      status: 'ACTIVE',
      validTo: inDays(20, 12),
      cardId: 1,
      offerId: 21,
      services: [{ id: 1, name: 'Strömma', status: 'REGISTERED' }],
    },
    {
      id: 2,
      studentId: 3,
      title: 'Kartor utan nät',
      price: 29,
      status: 'CANCELLED',
      validTo: inDays(-40, 12),
      cardId: 1,
      services: [{ id: 2, name: 'Kartor utan nät', status: 'REGISTERED' }],
    },
  ];

  override fill() {
    const [current] = this.all;
    const card = this.world.cards.all.find(({ id }) => id === current.cardId);
    for (const days of [-70, -40, -10]) this.world.till.charge(card, this.monthOf(current), inDays(days, 12));
  }

  of = (studentId: number) => this.all.filter((subscription) => subscription.studentId === studentId);

  isSubscribed = (studentId: number, offerId: number) =>
    this.of(studentId).some((subscription) => subscription.offerId === offerId && subscription.status === 'ACTIVE');

  begin(studentId: number, { id: offerId, label: title, price, suppliers = [] }: Offer, cardId?: number) {
    const subscription: Subscription = {
      id: this.world.nextId(),
      studentId,
      title,
      price,
      status: 'ACTIVE',
      validTo: inDays(30, 12),
      cardId,
      offerId,
      services: suppliers.map(({ name }) => ({ id: this.world.nextId(), name, status: 'NEW' })),
    };
    this.all.unshift(subscription);
    return subscription;
  }

  forget(subscription: Subscription) {
    this.all = this.all.filter((entry) => entry !== subscription);
  }

  /** The suppliers have made ready what was new. */
  sync({ services }: Subscription) {
    for (const service of services) if (service.status === 'NEW') service.status = 'INITIATED';
  }

  /** At the supplier's own page. */
  register(serviceId: number) {
    const service = this.all.flatMap(({ services }) => services).find(({ id }) => id === serviceId);
    if (service) service.status = 'REGISTERED';
    return service;
  }

  monthOf = ({ id, studentId, title, price }: Subscription) => ({
    entityType: 'SUBSCRIPTION',
    entityId: id,
    studentId,
    amount: price,
    description: title,
  });
}
