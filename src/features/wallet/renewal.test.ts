import { ask } from '#/core/requests/ask';
import { UserActions } from '#/features/profile/actions';
import { slowService } from '#/shell/testing/slowService';

test.each([
  ['is renewed', 'ACTIVE', false, 'done'],
  ['is refused for another of the same service', 'CANCELLED', false, 'ACTIVE_SUBSCRIPTION'],
  ['is refused while it is not paid', 'ACTIVE', true, 'ACTIVE_SUBSCRIPTION'],
])('a subscription that another phone may have renewed %s', async (_, subscriptionStatus, paymentFailed, outcome) => {
  const { calls } = slowService();
  const renewal = ask(UserActions.onRenewUserSubscriptionRequest, { subscriptionId: 7 }).then(
    () => 'done',
    ({ responseCode }) => responseCode,
  );
  await calls[0].refuse(409, 'ACTIVE_SUBSCRIPTION');
  await calls[1].answer({ subscriptionId: 7, subscriptionStatus, paymentFailed });
  expect(await renewal).toBe(outcome);
});
