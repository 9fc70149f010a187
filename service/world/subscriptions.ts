import { Area } from './area';
import { inDays } from './time';

export interface Subscription {
  id: number;
  studentId: number;
  title: string;
  price: number;
  status: 'ACTIVE' | 'CANCELLED';
  validTo: string;
  /** The saved card that is charged every month. */
  cardId?: number;
}

export class Subscriptions extends Area {
  /** Somebody whose account cannot be deleted before the subscription has ended. */
  all: Subscription[] = [
    { id: 1, studentId: 3, title: 'Strömma Student', price: 59, status: 'ACTIVE', validTo: inDays(20, 12), cardId: 1 },
  ];

  override fill() {
    for (const subscription of this.all) {
      const card = this.world.cards.all.find(({ id }) => id === subscription.cardId);
      for (const days of [-70, -40, -10]) this.world.till.charge(card, this.monthOf(subscription), inDays(days, 12));
    }
  }

  of = (studentId: number) => this.all.filter((subscription) => subscription.studentId === studentId);

  monthOf = ({ id, studentId, title, price }: Subscription) => ({
    entityType: 'SUBSCRIPTION',
    entityId: id,
    studentId,
    amount: price,
    description: title,
  });
}
