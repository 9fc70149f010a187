import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { listOf } from '#/core/requests/listOf';
import { UserActions } from '#/features/profile/actions';
import type { UserState } from '#/features/profile/userState';
import type { SubscriptionDTO } from '#/features/wallet/types';

function keepSubscription(state: UserState, { payload }: { payload: SubscriptionDTO }) {
  const known = state.subscriptions.find(({ subscriptionId }) => subscriptionId === payload.subscriptionId);
  if (known) Object.assign(known, payload);
  else if (payload.subscriptionId) state.subscriptions.push(payload);
}

export const handleOwnWallet = (builder: ActionReducerMapBuilder<UserState>) =>
  builder
    .addCase(UserActions.onGetUserSubscriptionsSuccess, (state, { payload }) => {
      state.subscriptions = listOf(payload.content);
    })
    .addCase(UserActions.onGetUserSubscriptionSuccess, keepSubscription)
    .addCase(UserActions.onGetUserSubscriptionAndSyncSuccess, keepSubscription)
    .addCase(UserActions.onUpdateUserSubscriptionSuccess, keepSubscription)
    .addCase(UserActions.onCancelUserSubscriptionSuccess, keepSubscription)
    .addCase(UserActions.onRenewUserSubscriptionSuccess, keepSubscription)
    .addCase(UserActions.onGetUserSavedCardsSuccess, (state, { payload }) => {
      state.savedCards = listOf(payload.content);
    })
    .addCase(UserActions.onSetCardSavedSuccess, (state, { payload }) => {
      if (payload.selected) for (const card of state.savedCards) card.selected = false;
      const index = state.savedCards.findIndex(({ savedCardId }) => savedCardId === payload.savedCardId);
      if (index < 0) state.savedCards.push(payload);
      else state.savedCards[index] = payload;
    })
    .addCase(UserActions.onSelectUserSavedCardSuccess, (state, { payload }) => {
      if (!payload.savedCardId) return;
      for (const card of state.savedCards) card.selected = card.savedCardId === payload.savedCardId;
    });
