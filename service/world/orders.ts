/*
 * Takes an order from cart to purchase and keeps the single units that come of it. A cart is found
 * or made by cartFor, filled by setQuantity and checked by reserve, which sets units aside for a
 * limited time; pay then makes them the student's, while release gives them up and opens the cart
 * again. Deals take a shorter way through charge, which reserves and pays in one go. Orders and
 * units are separate lists, tied by order and line id, and money is handled by the till, which
 * knows an order by what purchaseOf says.
 */
import { randomBytes } from 'node:crypto';
import { Area } from './area';
import type { CampusEvent } from './events';
import type { Offer, Seller } from './shop';
import { inDays, serverTime } from './time';

export interface OrderLine {
  id: number;
  offerId: number;
  quantity: number;
  /** Why it could not be reserved. */
  declined?: Reason;
}

export interface Order extends Seller {
  id: number;
  studentId: number;
  status: 'OPEN' | 'VALIDATED' | 'ACCEPTED' | 'DECLINED' | 'PAID';
  lines: OrderLine[];
  reason?: Reason;
  /** Its tickets are kept until then. */
  expireDate?: string;
  paidDate?: string;
  cardId?: number;
  recipientEmail?: string;
  subscriptionId?: number;
}

/** One ticket or product that somebody holds, or that is kept for an order. */
export interface Unit {
  /**
   * A line for three tickets becomes three of these, each with its own identifier and holder. The
   * price is the one at the time of reservation.
   */
  id: number;
  offerId: number;
  orderId: number;
  lineId: number;
  /** Who holds it now. */
  studentId: number;
  identifier: string;
  status: 'RESERVED' | 'PAID' | 'USED';
  usedDate?: string;
  price: number;
  answersId?: number;
}

interface Answers {
  id: number;
  formId: number;
  answers: { question: { questionId: number }; textAnswer?: string; choiceAnswers?: { choiceId: number }[] }[];
}

const REASONS = {
  soldOut: { sv: 'Det finns inte så många kvar.', en: 'There are not that many left.' },
  closed: { sv: 'Försäljningen är stängd.', en: 'The sale is closed.' },
  limit: { sv: 'Du får inte köpa så många.', en: 'You may not buy that many.' },
  membership: { sv: 'Det här är bara för medlemmar.', en: 'This is for members only.' },
  required: { sv: 'Du behöver en biljett först.', en: 'You need a ticket first.' },
  card: { sv: 'Banken nekade köpet.', en: 'The bank declined the purchase.' },
};
type Reason = keyof typeof REASONS;

export const reasonTexts = (reason: Reason | undefined) => (reason ? REASONS[reason] : undefined);

const RESERVED_FOR = 15 * 60_000;

/** Carts, what was bought, and who holds it. */
export class Orders extends Area {
  /** How long a reservation lasts, in milliseconds. */
  reservedFor = RESERVED_FOR;
  all: Order[] = [];
  units: Unit[] = [];
  answers: Answers[] = [];

  override fill() {
    // The first number of each row is the offer, the rest are the students who get it: offer 4
    // goes to students 21, 22 and 23.
    for (const [offerId, ...studentIds] of [
      [4, 21, 22, 23],
      [6, 5, 6],
      [7, 1],
    ]) {
      for (const studentId of studentIds) this.give(studentId, offerId);
    }
    // A guest list to scroll in.
    for (let studentId = 11; studentId <= 40; studentId++) this.give(studentId, 14, 10);
  }

  /** Bought before anybody signed in. */
  private give(studentId: number, offerId: number, quantity = 1) {
    const offer = this.offer(offerId);
    if (!offer) return;
    const order = this.cartFor(studentId, offer);
    this.setQuantity(order, offer, quantity);
    this.reserve(order);
    const paidDate = inDays(-2, 12);
    // Free orders leave no payment in the till.
    if (this.amountOf(order) > 0) this.world.till.add(this.purchaseOf(order), '', paidDate);
    this.pay(order, paidDate);
  }

  offer = (offerId: number) => this.world.shop.offers.find(({ id }) => id === offerId);

  /**
   * Lines whose offer no longer exists are left out, so the result may be shorter than the order.
   */
  offersIn = ({ lines }: Order) => lines.flatMap(({ offerId }) => this.offer(offerId) ?? []);

  unitsOf = (order: Order) => this.units.filter(({ orderId }) => orderId === order.id);

  isDeal = (order: Order) => this.world.shop.isDeal(order);

  /** What was reserved keeps its price, whatever the offer costs by now. */
  priceOf = ({ id, offerId }: OrderLine) =>
    this.units.find(({ lineId }) => lineId === id)?.price ?? this.offer(offerId)?.price ?? 0;

  amountOf = ({ lines }: Order) => lines.reduce((sum, line) => sum + line.quantity * this.priceOf(line), 0);

  /**
   * Counts by who placed the order, not by who holds the unit now, so a ticket in other hands
   * still counts towards its buyer's limit.
   */
  boughtBy = (studentId: number, offerId: number) =>
    this.units.filter((unit) => {
      const buyer = this.all.find(({ id }) => id === unit.orderId)?.studentId;
      return unit.offerId === offerId && buyer === studentId && unit.status !== 'RESERVED';
    }).length;

  /** Tickets and products that were paid for, of one event. */
  soldFor = (event: CampusEvent) =>
    this.units.filter(({ offerId, status }) => {
      const offer = this.offer(offerId);
      return status !== 'RESERVED' && offer?.entityType === 'ZEL_EVENT' && offer.entityId === event.id;
    });

  private ordersFrom = ({ entityType, entityId }: Seller, studentId: number) =>
    this.all.filter(
      (order) => order.studentId === studentId && order.entityType === entityType && order.entityId === entityId,
    );

  hasBoughtFrom = (seller: Seller, studentId: number) =>
    this.ordersFrom(seller, studentId).some(({ status }) => status === 'PAID');

  cartFor(studentId: number, { entityType, entityId }: Seller) {
    // A student has one unpaid order per seller, and a declined or reserved one is taken up again.
    // Once it is paid, the next call starts a new one.
    const known = this.ordersFrom({ entityType, entityId }, studentId).find(({ status }) => status !== 'PAID');
    if (known) return known;
    const recipientEmail = this.world.students.find(studentId)?.email;
    // Only a deal gets a card beforehand, and only one that is both selected and verified.
    const cardId = this.world.shop.isDeal({ entityType, entityId })
      ? this.world.cards.of(studentId).find(({ isSelected, isVerified }) => isSelected && isVerified)?.id
      : undefined;
    const order: Order = {
      id: this.world.nextId(),
      studentId,
      entityType,
      entityId,
      status: 'OPEN',
      lines: [],
      recipientEmail,
      cardId,
    };
    this.all.push(order);
    return order;
  }

  /** A cart that changes is no longer the one that was reserved. */
  setQuantity(order: Order, offer: Offer, quantity: number) {
    this.release(order);
    // The quantity replaces the earlier one: 2 and then 3 leaves 3, not 5. With 0 the line goes
    // away in the filter below.
    const line = order.lines.find(({ offerId }) => offerId === offer.id);
    if (line) line.quantity = quantity;
    else order.lines.push({ id: this.world.nextId(), offerId: offer.id, quantity });
    order.lines = order.lines.filter((entry) => entry.quantity > 0);
  }

  release(order: Order) {
    if (order.status === 'PAID') return;
    // Nobody pays for what is no longer kept, or at a price that may have changed.
    this.world.till.closeSheet(this.purchaseOf(order));
    // Comes after the sheet is closed, because purchaseOf reads the reserved prices from these
    // units.
    this.units = this.units.filter(({ orderId }) => orderId !== order.id);
    for (const line of order.lines) line.declined = undefined;
    order.status = 'OPEN';
    order.reason = undefined;
    order.expireDate = undefined;
  }

  /** Whoever asks sees no reservation that has run out. */
  releaseExpired() {
    const now = serverTime();
    for (const order of this.all) {
      // An accepted order without an expiry date counts as still running. Neither pay nor release
      // adds to or removes from the list of orders, so the loop can call them as it goes.
      if (order.status !== 'ACCEPTED' || (order.expireDate ?? now) >= now) continue;
      // Whoever has paid gets the tickets, though the app has never said so.
      if (this.world.till.isPaid(this.purchaseOf(order))) this.pay(order);
      else this.release(order);
    }
  }

  /**
   * The first check that fails gives the reason, so a closed sale is reported before a missing
   * membership, and sold out comes last.
   */
  private refusalOf({ studentId, lines }: Order, { offerId, quantity }: OrderLine): Reason | undefined {
    const offer = this.offer(offerId);
    const now = serverTime();
    if (!offer) return 'closed';
    // The defaults make a missing date harmless: an empty start lies before every time, and an end
    // of now has not passed yet.
    const { productSalesFromDate = '', productSalesToDate = now, maxProductsPerUser, requiredOfferIds } = offer;
    if (productSalesFromDate > now || productSalesToDate < now) return 'closed';
    const { shop } = this.world;
    if (!shop.mayBuy(studentId, offer) || !shop.isShelfOpen(studentId, offer.groupId)) return 'membership';
    // With a limit of 2 and one already bought, asking for 2 more gives 1 + 2 = 3 and is refused.
    // No limit, or 0, lets any number through.
    if (maxProductsPerUser && this.boughtBy(studentId, offerId) + quantity > maxProductsPerUser) return 'limit';
    // One of the required offers is enough, bought earlier or lying in the same cart.
    const hasRequired = requiredOfferIds.some(
      (id) => this.boughtBy(studentId, id) > 0 || lines.some((line) => line.offerId === id),
    );
    if (requiredOfferIds.length > 0 && !hasRequired) return 'required';
    // Where numberLeft gives no number, the quantity is compared with itself and passes. With 3
    // left, 4 are refused.
    return (shop.numberLeft(offer) ?? quantity) < quantity ? 'soldOut' : undefined;
  }

  /** All of an order or nothing. */
  reserve(order: Order) {
    // Every line is checked before any unit is made, so a refusal leaves nothing half reserved.
    // Expects an order without units, as release leaves it, since the loop below adds new ones
    // without looking for earlier ones.
    for (const line of order.lines) line.declined = this.refusalOf(order, line);
    order.reason = order.lines.find(({ declined }) => declined)?.declined;
    order.status = order.reason ? 'DECLINED' : 'ACCEPTED';
    if (order.reason) return;
    order.expireDate = serverTime(new Date(Date.now() + this.reservedFor));
    for (const { id: lineId, offerId, quantity } of order.lines) {
      for (let unit = 0; unit < quantity; unit++) {
        this.units.push({
          id: this.world.nextId(),
          offerId,
          orderId: order.id,
          lineId,
          studentId: order.studentId,
          identifier: randomBytes(12).toString('hex'),
          status: 'RESERVED',
          price: this.offer(offerId)?.price ?? 0,
        });
      }
    }
  }

  /**
   * Takes no money itself; it records that the order is settled. From then on release leaves the
   * order alone and releaseExpired passes it by.
   */
  pay(order: Order, paidDate = serverTime()) {
    order.status = 'PAID';
    order.paidDate = paidDate;
    for (const unit of this.unitsOf(order)) unit.status = 'PAID';
  }

  /** A deal is charged at once, every month from now on. */
  charge(order: Order) {
    this.reserve(order);
    if (order.status !== 'ACCEPTED') return;
    // Only the first offer in the order becomes the subscription.
    const [deal] = this.offersIn(order);
    const card = this.world.cards.of(order.studentId).find(({ id }) => id === order.cardId);
    // Has to begin before the charge, since the till is charged for a month of this subscription.
    // If the card is refused, it is forgotten again.
    const subscription = this.world.subscriptions.begin(order.studentId, deal, order.cardId);
    if (this.world.till.charge(card, this.world.subscriptions.monthOf(subscription))) {
      order.subscriptionId = subscription.id;
      this.pay(order);
    } else {
      this.world.subscriptions.forget(subscription);
      this.release(order);
      // Must follow release, which sets the status back to OPEN and clears the reason.
      Object.assign(order, { status: 'DECLINED', reason: 'card' });
    }
  }

  /**
   * The amount is worked out at each call: reserved prices while the units exist, the offers'
   * present prices otherwise.
   */
  purchaseOf = (order: Order) => ({
    entityType: 'ORDER',
    entityId: order.id,
    studentId: order.studentId,
    amount: this.amountOf(order),
    description: this.offersIn(order)
      .map(({ label }) => label)
      .join(', '),
  });
}
