/*
 * Boils the fields of a subscription down to a single code, by a fixed order of precedence, and
 * tells from that code whether it has ended. `hasExpired` asks `getUserSubscriptionStatus` instead
 * of reading the fields itself, so the tabs and the shown status can't disagree.
 */
import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import type { SubscriptionDTO } from './types';

export type SubscriptionStatusCode =
  | 'NEW'
  | 'INITIATED'
  | 'REGISTERED'
  | 'ERROR_NEW'
  | 'ACTIVE_PAYMENT_ERROR'
  | 'CANCELLED_NOT_EXPIRED'
  | 'CANCELLED_EXPIRED'
  | 'CANCELLED_PAYMENT_ERROR'
  | 'UNKNOWN';

interface SubscriptionStatus {
  statusCode: SubscriptionStatusCode;
  /** How many of its services decided that, */
  statusCount: number;
  /** and of how many. */
  totalCount: number;
}

/** Where a subscription stands. One failed service counts for more than all that work. */
export function getUserSubscriptionStatus(subscription: Partial<SubscriptionDTO> = {}): SubscriptionStatus {
  const { subscriptionStatus, paymentFailed, validToDate } = subscription;
  const { numberOfError = 0, numberOfRegistered = 0, numberOfInitiated = 0, numberOfNew = 0 } = subscription;
  const totalCount = numberOfError + numberOfRegistered + numberOfInitiated + numberOfNew;
  const status = (statusCode: SubscriptionStatusCode, statusCount = 0) => ({ statusCode, statusCount, totalCount });

  if (subscriptionStatus === 'CANCELLED') {
    // Without an end date a cancelled subscription counts as ended. A difference of exactly 0 does
    // not yet.
    const isExpired = !validToDate || getDateDiffFromNow(validToDate) < 0;
    if (!isExpired) return status('CANCELLED_NOT_EXPIRED');
    return status(paymentFailed ? 'CANCELLED_PAYMENT_ERROR' : 'CANCELLED_EXPIRED');
  }
  if (subscriptionStatus !== 'ACTIVE') return status('UNKNOWN');
  if (paymentFailed) return status('ACTIVE_PAYMENT_ERROR');
  // From here on the first count above 0 wins, however large the later ones are: 1 failed, 2
  // registered and 3 new give 'ERROR_NEW' with 1 of 6.
  if (numberOfError > 0) return status('ERROR_NEW', numberOfError);
  if (numberOfRegistered > 0) return status('REGISTERED', numberOfRegistered);
  if (numberOfInitiated > 0) return status('INITIATED', numberOfInitiated);
  return numberOfNew > 0 ? status('NEW', numberOfNew) : status('UNKNOWN');
}

/**
 * 'ACTIVE_PAYMENT_ERROR' is left out, as such a subscription has not been cancelled.
 */
const EXPIRED: SubscriptionStatusCode[] = ['CANCELLED_EXPIRED', 'CANCELLED_PAYMENT_ERROR'];

/**
 * Takes one argument, so it can be handed to `filter` as it stands.
 */
export const hasExpired = (subscription: SubscriptionDTO) =>
  EXPIRED.includes(getUserSubscriptionStatus(subscription).statusCode);
