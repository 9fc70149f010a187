import { ask } from '#/core/requests/ask';
import { untilAnswered } from '#/features/payments/untilAnswered';
import { UserActions } from '#/features/profile/actions';

/** A subscription as it is by now; nothing where that can't be asked. */
export const lookUpSubscription = (subscriptionId: number) =>
  untilAnswered(() => ask(UserActions.onGetUserSubscriptionRequest, { subscriptionId })).catch(() => undefined);
