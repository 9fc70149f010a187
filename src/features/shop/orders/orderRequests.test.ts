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
