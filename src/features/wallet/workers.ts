/*
 * Maps each wallet action to the request that carries it out. Reads pass on the `signal`, so they
 * can be called off, while writes take none. Changes to a subscription share `inTurn`, keyed by
 * its id, and renewing and cancelling also look the subscription up to learn whether the wanted
 * state is reached.
 */
import { apiClient } from '#/core/requests/apiClient';
import { untilAnswered, untilDone } from '#/core/requests/untilAnswered';
import { url } from '#/core/requests/url';
import { workers } from '#/core/requests/workers';
import type { Page } from '#/core/usePages';
import { UserActions } from '#/features/profile/actions';
import { lookUpSubscription } from './lookUpSubscription';
import type { SavedCardDTO, SubscriptionDTO } from './types';

/** One after the other: a card that was just chosen is the one that pays. */
const inTurn = { target: ({ subscriptionId }: { subscriptionId: number }) => subscriptionId };

/** A try whose answer was lost, or another phone, may have renewed or ended it: then it is done, if it is paid. */
const become = (status: 'ACTIVE' | 'CANCELLED', subscriptionId: number, path: string) =>
  untilDone<SubscriptionDTO>(
    () => apiClient.post(path, { subscriptionId }),
    () => lookUpSubscription(subscriptionId),
    ({ subscriptionStatus, paymentFailed }) => subscriptionStatus === status && !(status === 'ACTIVE' && paymentFailed),
  );

/**
 * An entry is either the sending function alone or an object that adds a `target` to it.
 */
export const walletWorkers = workers(UserActions, {
  // Newest first, and without arguments the first 20.
  onGetUserSubscriptionsRequest: ({ size = 20, page = 0 }, { signal }) =>
    apiClient.get<Page<SubscriptionDTO>>(
      url`/api/subscription/loggedInUser?size=${size}&page=${page}&sort=created,desc`,
      { signal },
    ),
  onGetUserSubscriptionRequest: ({ subscriptionId }, { signal }) =>
    untilAnswered(
      () => apiClient.get<SubscriptionDTO>(url`/api/subscription/${subscriptionId}`, { signal, timeLimit: 10_000 }),
      signal,
    ),
  // Differs from the plain request above in its path and in setting no time limit of its own.
  onGetUserSubscriptionAndSyncRequest: ({ subscriptionId }, { signal }) =>
    untilAnswered(
      () => apiClient.get<SubscriptionDTO>(url`/api/subscription/${subscriptionId}/sync`, { signal }),
      signal,
    ),
  onRenewUserSubscriptionRequest: {
    ...inTurn,
    // An 'ACTIVE' subscription whose payment failed does not count as renewed, so the status alone
    // is not enough here.
    send: ({ subscriptionId }) => become('ACTIVE', subscriptionId, '/api/subscription/reactivate'),
  },
  onCancelUserSubscriptionRequest: {
    ...inTurn,
    // For a cancellation the status alone decides, whether or not a payment failed.
    send: ({ subscriptionId }) => become('CANCELLED', subscriptionId, '/api/subscription/cancel'),
  },
  onUpdateUserSubscriptionRequest: {
    ...inTurn,
    // Without a `savedCardId` the spread adds nothing, and the body holds only the
    // `subscriptionId` and no empty `savedCard`.
    send: ({ subscriptionId, savedCardId }) =>
      untilAnswered(() =>
        apiClient.post<SubscriptionDTO>('/api/subscription/update', {
          subscriptionId,
          ...(savedCardId && { savedCard: { savedCardId } }),
        }),
      ),
  },
  // Asked once, without `untilAnswered`. `useAddCard` also uses this list to find a card whose
  // confirmation failed.
  onGetUserSavedCardsRequest: (_, { signal }) => apiClient.get<Page<SavedCardDTO>>('/api/order/savedCards', { signal }),
  onSetCardSavedRequest: ({ checkoutId }) =>
    untilAnswered(() => apiClient.post<SavedCardDTO>('/api/order/cardSaved', { checkoutId })),
  onSelectUserSavedCardRequest: (card) =>
    untilAnswered(() => apiClient.post<SavedCardDTO>('/api/order/selectCard', card)),
  // With `||` a missing page becomes 0, and a size that is missing or 0 becomes 10.
  onGetUserTransactionsRequest: ({ page, size }, { signal }) =>
    apiClient.get(url`/api/transaction/loggedInUser?page=${page || 0}&size=${size || 10}&sort=paidDate,desc`, {
      signal,
    }),
});
