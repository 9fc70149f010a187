import * as v from 'valibot';
import { conflict, forbidden } from '../errors';
import { type Asking, type Call, findById, page } from '../http';
import type { Router } from '../router';
import { id, text } from '../schemas';
import { orderView } from '../views/shop';
import type { Order } from '../world/orders';

/** The bank and the stock take a moment. */
const RESERVING_TIME = 400;

function ownOrder({ world, student }: Asking, orderId: unknown) {
  world.orders.releaseExpired();
  return findById(
    world.orders.all.filter(({ studentId }) => studentId === student.id),
    orderId,
  );
}

const orderId = v.object({ orderId: id });
const offerOf = v.object({ productOfferId: id });
const addition = v.object({
  productOffer: offerOf,
  quantity: v.pipe(v.number(), v.integer()),
  qrCode: v.optional(text),
  productCode: v.optional(text),
});

/**
 * Another phone may have paid it and be gone: nobody pays a second time for that, or loses it. What was paid for but is
 * sold out by then is for the seller to pay back, and the cart is free for something else.
 */
function refusePaid({ world }: Asking, order: Order) {
  const isPaid = order.status === 'PAID' || world.till.isPaid(world.orders.purchaseOf(order));
  if (!isPaid || order.status === 'DECLINED') return;
  if (order.status === 'ACCEPTED') world.orders.pay(order);
  throw conflict('PAID');
}

/** Carts, from the first ticket to the paid order. */
export function orderRoutes({ get, post }: Router) {
  const show = ({ world, student }: Asking, order: Order) => orderView(world, student, order);

  function put(call: Asking, { productOffer, quantity, productCode, qrCode }: v.InferOutput<typeof addition>) {
    const { world, student } = call;
    const offer = findById(world.shop.offers, productOffer.productOfferId);
    if (!world.shop.isOpenTo(student.id, offer)) throw forbidden();
    if (world.shop.isDeal(offer) && world.subscriptions.isSubscribed(student.id, offer.id)) {
      throw conflict('ACTIVE_SUBSCRIPTION');
    }
    const order = world.orders.cartFor(student.id, offer);
    refusePaid(call, order);
    const before = order.lines.find(({ offerId }) => offerId === offer.id)?.quantity ?? 0;
    const isLocked = before === 0 && quantity > 0;
    if (isLocked && offer.productCode && !world.shop.isCodeOf(offer, productCode)) throw forbidden();
    if (isLocked && offer.hasQrCode && world.shop.qrCodeOf(offer) !== qrCode) throw forbidden();
    world.orders.setQuantity(order, offer, Math.max(0, quantity));
    return order;
  }

  post('/api/order/v3/addToOrder', v.pipe(v.array(addition), v.minLength(1)), (call) => {
    const orders = call.body.map((entry) => put(call, entry));
    return show(call, orders[0]);
  });
  post('/api/order/addToOrder', addition, (call) => {
    const { world, student, body } = call;
    const offer = findById(world.shop.offers, body.productOffer.productOfferId);
    const before = world.orders.cartFor(student.id, offer).lines.find(({ offerId }) => offerId === offer.id)?.quantity;
    return show(call, put(call, { ...body, quantity: (before ?? 0) + body.quantity }));
  });
  post(
    '/api/order/updateOrder',
    v.object({ orderId: id, savedCard: v.optional(v.object({ savedCardId: id })), recipientEmail: v.optional(text) }),
    (call) => {
      const { world, student, body } = call;
      const order = ownOrder(call, body.orderId);
      if (order.status === 'PAID') throw conflict('PAID');
      if (body.savedCard) order.cardId = findById(world.cards.of(student.id), body.savedCard.savedCardId).id;
      if (body.recipientEmail) order.recipientEmail = body.recipientEmail;
      return show(call, order);
    },
  );

  const process = (call: Call<{ orderId: number }>) => {
    const { world, student, notify } = call;
    const order = ownOrder(call, call.body.orderId);
    if (order.lines.length === 0) throw conflict('EMPTY');
    if (!['OPEN', 'DECLINED'].includes(order.status)) return show(call, order);
    order.status = 'VALIDATED';
    const settle = () => {
      if (order.status !== 'VALIDATED') return;
      if (world.orders.isDeal(order)) world.orders.charge(order);
      else world.orders.reserve(order);
      notify(student.id, '/user/notify/orderReservation', show(call, order));
    };
    setTimeout(settle, RESERVING_TIME).unref();
    return show(call, order);
  };
  post('/api/order/v1/processOrder', orderId, process);
  post('/api/order/processOrder', orderId, process);

  for (const path of ['cancelOrder', 'abortOrder']) {
    post(`/api/order/${path}`, orderId, (call) => {
      const order = ownOrder(call, call.body.orderId);
      refusePaid(call, order);
      call.world.orders.release(order);
      if (path === 'cancelOrder') order.lines = [];
    });
  }

  const purchaseOf = (call: Call<{ orderId: number }>) => {
    const order = ownOrder(call, call.body.orderId);
    if (order.status !== 'ACCEPTED') throw conflict(order.status);
    refusePaid(call, order);
    return call.world.orders.purchaseOf(order);
  };
  post('/api/order/createOrderPaymentIntent', orderId, (call) => call.world.till.createIntent(purchaseOf(call)));
  post('/api/order/createOrderCheckout', orderId, (call) => call.world.till.createCheckout(purchaseOf(call)));
  post('/api/order/orderPayed', orderId, (call) => {
    const { world, body } = call;
    const order = ownOrder(call, body.orderId);
    if (order.status === 'PAID') return show(call, order);
    if (order.status !== 'ACCEPTED') throw conflict(order.status);
    const purchase = world.orders.purchaseOf(order);
    if (purchase.amount > 0 && !world.till.isPaid(purchase) && !world.till.isTrusting) throw conflict('NOT_PAID');
    world.orders.pay(order);
    return show(call, order);
  });

  get('/api/order/orders', (call) => {
    const { world, student, query } = call;
    world.orders.releaseExpired();
    const statuses = (query.orderStatuses ?? '').split(',');
    const orders = world.orders.all
      .filter(({ studentId, status, lines }) => studentId === student.id && statuses.includes(status) && lines.length)
      .filter(
        ({ entityType, entityId }) =>
          !query.entityId || (entityType === query.entityType && entityId === Number(query.entityId)),
      )
      .sort((a, b) => String(b.paidDate ?? '').localeCompare(String(a.paidDate ?? '')));
    return page(orders, query, (order) => {
      const { orderItems, ...told } = show(call, order);
      // Only an order on its own tells the single tickets.
      return { ...told, orderItems: orderItems.map((line) => ({ ...line, userProducts: undefined })) };
    });
  });
  // Whoever holds a ticket of an order may see it, but not how its buyer paid.
  get('/api/order/:id(^\\d+$)', (call) => {
    const { world, student, params } = call;
    const held = world.orders.all.find(
      (order) =>
        order.id === Number(params.id) &&
        order.studentId !== student.id &&
        world.orders.unitsOf(order).some(({ studentId }) => studentId === student.id),
    );
    if (!held) return show(call, ownOrder(call, params.id));
    return { ...show(call, held), savedCard: undefined, recipientEmail: undefined };
  });
}
