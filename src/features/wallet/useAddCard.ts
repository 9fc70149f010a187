import { useRef, useState } from 'react';
import { apiClient } from '#/core/requests/apiClient';
import { ask } from '#/core/requests/ask';
import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch } from '#/core/store';
import { usePaymentSheet } from '#/features/payments/usePaymentSheet';
import { UserActions } from '#/features/profile/actions';
import type { SavedCardDTO } from './types';

interface CardCheckout {
  checkoutId?: string;
  customerId?: string;
}

/** Saves a payment card through the provider's sheet. Who closes the sheet has thought better of it. */
export function useAddCard(onSaved?: (card: SavedCardDTO | undefined) => void) {
  const { saveCard, holder } = usePaymentSheet();
  const [adding, setAdding] = useState(false);
  const isBusy = useRef(false);

  const addCard = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setAdding(true);
    try {
      const { data } = await apiClient.post<CardCheckout>('/api/sumUp/createAddCardCheckout');
      const { checkoutId, customerId } = data || {};
      if (!checkoutId) throw new Error('No checkout came');
      if (await saveCard({ checkoutId, customerId, ...holder })) {
        const card = await ask(UserActions.onSetCardSavedRequest, { checkoutId });
        onSaved?.(card);
      }
    } catch (error) {
      tellFailure(error);
      // The card may have been saved, and only the answer lost.
      dispatch(UserActions.onGetUserSavedCardsRequest({}));
    }
    isBusy.current = false;
    setAdding(false);
  };

  return { addCard, adding };
}
