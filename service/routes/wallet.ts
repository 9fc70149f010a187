import * as v from 'valibot';
import { type Call, findById, page } from '../http';
import type { Router } from '../router';
import { id } from '../schemas';
import { sized } from '../world/pictures';
import type { Subscription } from '../world/subscriptions';

const subscriptionView = ({ id, title, price, status, validTo }: Subscription) => ({
  subscriptionId: id,
  title,
  image: sized('/media/photo/990.svg'),
  price,
  subscriptionStatus: status,
  paymentFailed: false,
  validToDate: validTo,
  nextDebitDate: validTo,
  registrationPossible: false,
  hasRegistered: false,
  numberOfNew: 0,
  numberOfInitiated: 0,
  numberOfRegistered: 0,
  numberOfError: 0,
  userProductSubscriptions: [],
});

/** Subscriptions can be looked at and ended; shopping, cards and payments are still to come. */
export function walletRoutes({ get, post }: Router) {
  const listOf = ({ world, student }: Pick<Call, 'world' | 'student'>) =>
    world.subscriptions.all.filter(({ studentId }) => studentId === student.id);

  get('/api/subscription/loggedInUser', (call) => page(listOf(call).map(subscriptionView), call.query));
  get('/api/subscription/:id', (call) => subscriptionView(findById(listOf(call), call.params.id)));
  get('/api/subscription/:id/sync', (call) => subscriptionView(findById(listOf(call), call.params.id)));
  post('/api/subscription/cancel', v.object({ subscriptionId: id }), (call) => {
    const subscription = findById(listOf(call), call.body.subscriptionId);
    subscription.status = 'CANCELLED';
    return subscriptionView(subscription);
  });

  get('/api/order/savedCards', ({ query }) => page([], query));
  get('/api/order/orders', ({ query }) => page([], query));
  get('/api/transaction/loggedInUser', ({ query }) => page([], query));
  get('/api/product/offer/recommendations', ({ query }) => page([], query));
  get('/api/product/userTickets', ({ query }) => page([], query));
}
