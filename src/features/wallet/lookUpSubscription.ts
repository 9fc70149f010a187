import { ask } from '#/core/requests/ask';
import { UserActions } from '#/features/profile/actions';

/** A subscription as it is by now; nothing where that can't be asked for ten seconds. */
export const lookUpSubscription = (subscriptionId: number) =>
  ask(UserActions.onGetUserSubscriptionRequest, { subscriptionId }).catch(() => undefined);
