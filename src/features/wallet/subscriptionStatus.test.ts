/*
 * Runs `getUserSubscriptionStatus` over a table of subscriptions, each with the code and the count
 * that must come out.
 */
import { getUserSubscriptionStatus } from './subscriptionStatus';
import type { SubscriptionDTO } from './types';

/**
 * Both dates lie so far off that the results don't hang on the day of the run.
 */
const AHEAD = '2999-01-01 12:00:00';
const PAST = '2001-01-01 12:00:00';

// Several rows carry a rival that must lose: the first has a failed service beside the failed
// payment, the second has more registered services than failed ones.
test.each<[Partial<SubscriptionDTO>, string, number]>([
  [{ subscriptionStatus: 'ACTIVE', paymentFailed: true, numberOfError: 1 }, 'ACTIVE_PAYMENT_ERROR', 0],
  [{ subscriptionStatus: 'ACTIVE', numberOfError: 1, numberOfRegistered: 2 }, 'ERROR_NEW', 1],
  [{ subscriptionStatus: 'ACTIVE', numberOfRegistered: 1, numberOfInitiated: 2 }, 'REGISTERED', 1],
  [{ subscriptionStatus: 'ACTIVE', numberOfInitiated: 2, numberOfNew: 3 }, 'INITIATED', 2],
  [{ subscriptionStatus: 'ACTIVE', numberOfNew: 3 }, 'NEW', 3],
  [{ subscriptionStatus: 'ACTIVE' }, 'UNKNOWN', 0],
  [{ subscriptionStatus: 'CANCELLED', paymentFailed: true, validToDate: AHEAD }, 'CANCELLED_NOT_EXPIRED', 0],
  [{ subscriptionStatus: 'CANCELLED', paymentFailed: true, validToDate: PAST }, 'CANCELLED_PAYMENT_ERROR', 0],
  [{ subscriptionStatus: 'CANCELLED', validToDate: PAST }, 'CANCELLED_EXPIRED', 0],
  [{ subscriptionStatus: 'CANCELLED' }, 'CANCELLED_EXPIRED', 0],
  [{}, 'UNKNOWN', 0],
])('%j is %s', (subscription, statusCode, statusCount) => {
  // `toMatchObject` compares only the fields named here, so `totalCount` is left unchecked.
  expect(getUserSubscriptionStatus(subscription)).toMatchObject({ statusCode, statusCount });
});
