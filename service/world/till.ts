import { randomBytes } from 'node:crypto';
import { conflict, notFound } from '../errors';
import { Area } from './area';
import type { SavedCard } from './cards';
import type { Target } from './reactions';
import { serverTime } from './time';

/** What is paid for, by whom, and how it stands in the list of payments. The amount is in whole kronor. */
export interface Purchase extends Target {
  studentId: number;
  amount: number;
  description: string;
  /** Which try to pay for it this is, where each may buy something else. */
  tryId?: number;
}

export interface Payment extends Purchase {
  id: number;
  /** By this the payment sheet knows what is to be paid. */
  key: string;
  paidDate?: string;
  /** The sheet has ended well, and the bank has not decided yet. */
  isPending?: boolean;
}

/**
 * The one place that takes money. An area opens a payment for what it sells and hands the answer to the app, which
 * hands it to the provider's sheet. Only the sheet's own report makes it paid: what the app says is no proof.
 */
export class Till extends Area {
  payments: Payment[] = [];
  private closedKeys: string[] = [];
  /** Banks may take days for a payment whose sheet has ended well. */
  isBankSlow = false;
  /** Areas of the service believe the app when it says that something was paid. */
  isTrusting = false;

  /** What Stripe's sheet needs. */
  createIntent(purchase: Purchase) {
    const { key } = this.open(purchase, 'pi');
    const customer = `cus_${purchase.studentId}`;
    return { paymentIntent: JSON.stringify({ client_secret: key }), ephemeralKey: `ek_${key}`, customer };
  }

  /** What SumUp's sheet needs. */
  createCheckout(purchase: Purchase) {
    return { checkoutId: this.open(purchase, 'checkout').key, customerId: `customer-${purchase.studentId}` };
  }

  private open(purchase: Purchase, kind: string) {
    if (this.isPaid(purchase)) throw conflict('ALREADY_PAID');
    // Whoever asks again, on another device too, goes on with the same payment: it is taken once.
    const isSame = (payment: Payment) =>
      Object.entries(purchase).every(([name, value]) => payment[name as keyof Purchase] === value);
    const opened = this.payments.find(
      (payment) => isUnpaid(payment) && payment.key.startsWith(kind) && isSame(payment),
    );
    if (opened) return opened;
    // Of two prices for one thing only the newer can be paid.
    this.closeSheet(purchase);
    return this.add(purchase, `${kind}_${randomBytes(12).toString('hex')}`);
  }

  /** Wherever it is still open, it takes no money any more. What a bank has already can't be stopped. */
  closeSheet(purchase: Target) {
    const closed = this.payments.filter((payment) => isUnpaid(payment) && isFor(purchase)(payment));
    this.closedKeys.push(...closed.map(({ key }) => key));
    this.payments = this.payments.filter((payment) => !closed.includes(payment));
  }

  /** Without a key no sheet can pay it: it was paid in another way. */
  add(purchase: Purchase, key = '', paidDate?: string) {
    const payment: Payment = { ...purchase, id: this.world.nextId(), key, paidDate };
    this.payments.unshift(payment);
    return payment;
  }

  isPaid = (purchase: Pick<Purchase, 'entityType' | 'entityId' | 'amount'>) =>
    this.payments.some((payment) => payment.paidDate && isFor(purchase)(payment) && payment.amount >= purchase.amount);

  paidFor = (target: Target) => this.payments.find((payment) => payment.paidDate && isFor(target)(payment));

  /** The payment that a sheet asks about. */
  get(key: string) {
    const payment = this.payments.find((entry) => entry.key === key && isUnpaid(entry));
    if (!payment) throw notFound();
    return payment;
  }

  /** A sheet whose report was not answered repeats it, and takes nothing more by that. */
  take(key: string) {
    const payment = this.payments.find((entry) => entry.key === key);
    if (!payment) throw notFound();
    if (this.isBankSlow) payment.isPending = !payment.paidDate;
    else payment.paidDate ??= serverTime();
  }

  /** What the provider says of a payment, whatever the app or an area of the service makes of it. */
  stateOf(key: string) {
    const payment = this.payments.find((entry) => entry.key === key);
    if (!payment && !this.closedKeys.includes(key)) throw notFound();
    return payment?.paidDate ? 'paid' : payment?.isPending ? 'pending' : 'unpaid';
  }

  /** The bank has taken what it was slow with, or refuses it. */
  decide(isTaken: boolean) {
    for (const payment of this.payments.filter(({ isPending }) => isPending)) {
      payment.isPending = false;
      if (isTaken) payment.paidDate = serverTime();
    }
  }

  /** Draws money from a saved card, without a sheet; false when the bank refuses. */
  charge(card: SavedCard | undefined, purchase: Purchase, paidDate = serverTime()) {
    if (!card?.isVerified || !card.hasMoney) return false;
    this.add(purchase, '', paidDate);
    return true;
  }
}

const isUnpaid = ({ paidDate, isPending }: Payment) => !paidDate && !isPending;

const isFor =
  ({ entityType, entityId }: Target) =>
  (payment: Target) =>
    payment.entityType === entityType && payment.entityId === entityId;
