import { Area } from './area';
import { inDays } from './time';

export interface Subscription {
  id: number;
  studentId: number;
  title: string;
  price: number;
  status: 'ACTIVE' | 'CANCELLED';
  validTo: string;
}

export class Subscriptions extends Area {
  /** Somebody whose account cannot be deleted before the subscription has ended. */
  all: Subscription[] = [
    { id: 1, studentId: 3, title: 'Strömma Student', price: 59, status: 'ACTIVE', validTo: inDays(20, 12) },
  ];
}
