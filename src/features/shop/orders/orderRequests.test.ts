import { ask } from '#/core/requests/ask';
import { setAppStore } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import { slowService } from '#/shell/testing/slowService';
import { ZelProductActions } from '../actions';

const card = { savedCardId: 3 };
const order = { orderId: 7 };
const subscription = { subscriptionId: 7 };

test.each([
  [
    'an order',
    ZelProductActions.onUpdateOrderRequest({ ...order, ...card }),
    ZelProductActions.onProcessOrderRequest(order),
  ],
  [
    'a subscription',
    UserActions.onUpdateUserSubscriptionRequest({ ...subscription, ...card }),
    UserActions.onRenewUserSubscriptionRequest(subscription),
  ],
])('%s is not charged before the card that was just chosen for it is known', async (_, choose, charge) => {
  const { store, calls } = slowService();
  store.dispatch(choose);
  store.dispatch(charge);
  expect(calls).toHaveLength(1);
  await calls[0].answer({});
  expect(calls).toHaveLength(2);
});

test.each([
  [
    'an order that another device has paid',
    () => ask(ZelProductActions.onUpdateOrderRequest, { ...order, ...card }),
    409,
    { ...order, orderStatus: 'PAID' },
  ],
  [
    'a subscription that was renewed though the answer is lost',
    () => ask(UserActions.onRenewUserSubscriptionRequest, subscription),
    undefined,
    { ...subscription, subscriptionStatus: 'ACTIVE' },
  ],
])('%s is done', async (_, change, status, found) => {
  const { store, calls } = slowService();
  setAppStore(store);
  const answer = change();
  await calls[0].refuse(status);
  await calls[1].answer(found);
  expect(await answer).toEqual(found);
});

test.each([
  [
    'a deal',
    () => ask(ZelProductActions.onProcessOrderRequest, order),
    { ...order, orderStatus: 'OPEN' },
    { ...order, orderStatus: 'VALIDATED' },
  ],
  [
    'a renewal',
    () => ask(UserActions.onRenewUserSubscriptionRequest, subscription),
    { ...subscription, subscriptionStatus: 'CANCELLED' },
    { ...subscription, subscriptionStatus: 'ACTIVE' },
  ],
  [
    'a free order',
    () => ask(ZelProductActions.onSetOrderPaidRequest, order),
    { ...order, orderStatus: 'ACCEPTED' },
    { ...order, orderStatus: 'PAID' },
  ],
])('%s gets through a gap in the connection, and is charged once', async (_, charge, before, after) => {
  const { calls } = slowService();
  const gap = () => new Promise((resolve) => setTimeout(resolve, 600));
  const answer = charge();
  // It has never arrived, and nobody can be asked at first.
  await calls[0].refuse();
  await calls[1].refuse();
  await gap();
  await calls[2].answer(before);
  // It has arrived, and its answer is lost.
  await calls[3].refuse();
  await calls[4].answer(after);
  expect(await answer).toEqual(after);
  expect(calls.map(({ path }) => path === calls[0].path)).toEqual([true, false, false, true, false]);
});
