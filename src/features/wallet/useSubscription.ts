import { useAppSelector } from '#/core/hooks';
import type { SubscriptionDTO } from './types';

const UNKNOWN: Partial<SubscriptionDTO> = {};

/** One of the student's subscriptions, as far as it is known. */
export const useSubscription = (subscriptionId?: number): Partial<SubscriptionDTO> =>
  useAppSelector(({ user }) => user.subscriptions.find((entry) => entry.subscriptionId === subscriptionId)) ?? UNKNOWN;
