import { randomBytes } from 'node:crypto';
import { notFound } from '../errors';
import { Area } from './area';

export interface SavedCard {
  id: number;
  studentId: number;
  /** Of the sheet in which it was saved. */
  checkoutId: string;
  type: 'VISA' | 'MASTERCARD' | 'AMEX';
  last4Digits: string;
  /** The one that is charged where no other is named; each student has one at most. */
  isSelected: boolean;
  /** The bank takes a moment: a card can be charged once its owner has looked at the list again. */
  isVerified: boolean;
  hasMoney: boolean;
}

const TYPES = ['VISA', 'MASTERCARD', 'AMEX'] as const;

/** Payment cards that students have saved, to be charged without a sheet. */
export class Cards extends Area {
  private checkouts: { checkoutId: string; studentId: number }[] = [];
  all: SavedCard[] = [
    {
      id: 1,
      studentId: 3,
      checkoutId: '',
      type: 'VISA',
      last4Digits: '4241',
      isSelected: true,
      isVerified: true,
      hasMoney: true,
    },
  ];

  /** What the sheet that saves a card needs. */
  createCheckout(studentId: number) {
    const checkoutId = `card_${randomBytes(12).toString('hex')}`;
    this.checkouts.push({ checkoutId, studentId });
    return { checkoutId, customerId: `customer-${studentId}` };
  }

  /** The sheet's own report. */
  save(checkoutId: string, hasMoney: boolean) {
    const checkout = this.checkouts.find((entry) => entry.checkoutId === checkoutId);
    if (!checkout) throw notFound();
    this.checkouts = this.checkouts.filter((entry) => entry !== checkout);
    const card: SavedCard = {
      id: this.world.nextId(),
      ...checkout,
      type: TYPES[this.all.length % TYPES.length],
      last4Digits: String(4241 + this.all.length),
      isSelected: this.of(checkout.studentId).length === 0,
      isVerified: false,
      hasMoney,
    };
    this.all.push(card);
    return card;
  }

  of = (studentId: number) => this.all.filter((card) => card.studentId === studentId);
}
