/*
 * Lets students see, sync, cancel and renew their subscriptions and change the card that pays for
 * them. Signed-in routes that take an id find the subscription through `own`, and changes are made
 * on that object before its view is returned. Cancelling sets just the status, so the paid time in
 * validTo survives and decides whether a later reactivation costs money. The supplier page is open
 * to visitors without a session and registers the subscription named in its path.
 */
import * as v from 'valibot';
import { conflict } from '../errors';
import { type Asking, findById, page } from '../http';
import type { Router } from '../router';
import { id } from '../schemas';
import { escapeHtml, standInPage } from '../standInPage';
import { subscriptionView } from '../views/subscriptions';
import { inDays, serverTime } from '../world/time';

const subscriptionId = { subscriptionId: id };

/** Monthly subscriptions, charged to a saved card; they begin with an order. */
export function subscriptionRoutes({ get, post, open }: Router) {
  // Looks among the student's own subscriptions only, so another student's id is as unknown as one
  // that does not exist.
  const own = ({ world, student }: Asking, subscription: unknown) =>
    findById(world.subscriptions.of(student.id), subscription);

  get('/api/subscription/loggedInUser', ({ world, student, query }) =>
    page(world.subscriptions.of(student.id), query, (subscription) => subscriptionView(world, subscription)),
  );
  get('/api/subscription/:id', (call) => subscriptionView(call.world, own(call, call.params.id)));
  get('/api/subscription/:id/sync', (call) => {
    const subscription = own(call, call.params.id);
    call.world.subscriptions.sync(subscription);
    return subscriptionView(call.world, subscription);
  });
  // Where the suppliers' own pages would be.
  open.get('/supplier/:id(^\\d+$)', ({ world, params, query, reply }) => {
    reply.type('text/html; charset=utf-8');
    // The first visit shows a link back to the same address with done=1, and following it does the
    // registering.
    if (!query.done) return standInPage('Skapa konto', '<a href="?done=1">Skapa konto</a>', 'Leverantören');
    const service = world.subscriptions.register(Number(params.id));
    // The name goes into HTML and is therefore escaped. When register returns nothing, the page
    // greets without a name.
    return standInPage('Klart', `<p>Välkommen till ${escapeHtml(service?.name ?? '')}. Stäng sidan.</p>`);
  });

  post('/api/subscription/cancel', v.object(subscriptionId), (call) => {
    const subscription = own(call, call.body.subscriptionId);
    subscription.status = 'CANCELLED';
    return subscriptionView(call.world, subscription);
  });
  post('/api/subscription/reactivate', v.object(subscriptionId), (call) => {
    const { world, student } = call;
    const subscription = own(call, call.body.subscriptionId);
    // Or another of the same deal is: nobody is charged twice a month for one thing.
    const isHeld = subscription.offerId && world.subscriptions.isSubscribed(student.id, subscription.offerId);
    // Tested before any charge. A subscription without an offerId has no deal to compare, so its
    // own status alone decides.
    if (subscription.status === 'ACTIVE' || isHeld) throw conflict('ACTIVE_SUBSCRIPTION');
    // A month already paid for is not charged again: cancelled and taken up again before validTo,
    // the subscription just becomes active. The comparison needs both times in the same form, such
    // as '2025-01-01 12:00:00', where the order of text is the order of time.
    if (subscription.validTo < serverTime()) {
      const card = world.cards.of(student.id).find((entry) => entry.id === subscription.cardId);
      // A failed charge throws before anything is changed, so the subscription stays as it was,
      // with its old validTo.
      if (!world.till.charge(card, world.subscriptions.monthOf(subscription))) throw conflict('TRANSACTION_ERROR');
      subscription.validTo = inDays(30, 12);
    }
    subscription.status = 'ACTIVE';
    subscription.paymentFailed = false;
    return subscriptionView(world, subscription);
  });
  post(
    '/api/subscription/update',
    v.object({ ...subscriptionId, savedCard: v.optional(v.object({ savedCardId: id })) }),
    (call) => {
      const { world, student, body } = call;
      const subscription = own(call, body.subscriptionId);
      // The card is looked up among the student's own, so a foreign id is never stored. With no
      // card sent, the present one stays.
      if (body.savedCard) subscription.cardId = findById(world.cards.of(student.id), body.savedCard.savedCardId).id;
      return subscriptionView(world, subscription);
    },
  );
}
