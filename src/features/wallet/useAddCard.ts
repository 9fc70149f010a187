/*
 * Runs the steps of saving a card: ask the server for a checkout, let the user fill in the sheet,
 * then report the checkout as saved. If a step fails, the list of cards is fetched to see whether
 * a new one is there after all.
 */
import { apiClient } from '#/core/requests/apiClient';
import { ask } from '#/core/requests/ask';
import { listOf } from '#/core/requests/listOf';
import { tellFailure } from '#/core/requests/tellFailure';
import { untilAnswered } from '#/core/requests/untilAnswered';
import { getState } from '#/core/store';
import { useSteps } from '#/core/useSteps';
import { usePaymentSheet } from '#/features/payments/usePaymentSheet';
import { UserActions } from '#/features/profile/actions';
import type { SavedCardDTO } from './types';

interface CardCheckout {
  checkoutId?: string;
  customerId?: string;
}

/** Saves a payment card through the provider's sheet. Who closes the sheet has thought better of it. */
export function useAddCard(onSaved?: (card: SavedCardDTO | undefined) => void) {
  const { saveCard, holder, isWanted } = usePaymentSheet();

  const [addCard, adding] = useSteps(async () => {
    // Noted before anything is sent, and read from the store at that moment, so that a card added
    // by this run can be told from the older ones.
    const known = getState().user.savedCards.map(({ savedCardId }) => savedCardId);
    try {
      const { data } = await untilAnswered(() => apiClient.post<CardCheckout>('/api/sumUp/createAddCardCheckout'));
      const { checkoutId, customerId } = data || {};
      // Thrown to end up in the `catch` below, like a failed request.
      if (!checkoutId) throw new Error('No checkout came');
      // A sheet that is closed ends the run quietly: no message, and no call of `onSaved`.
      if (!isWanted() || !(await saveCard({ checkoutId, customerId, ...holder }))) return;
      const card = await ask(UserActions.onSetCardSavedRequest, { checkoutId });
      onSaved?.(card);
    } catch (error) {
      // It may be saved, and only the answer lost.
      const cards = await ask(UserActions.onGetUserSavedCardsRequest, {}).catch(() => undefined);
      // With 3 and 5 known and 3, 5 and 8 in the answer, 8 is the new card and counts as success.
      // If none is new, the user is told the first error, not that of this second look.
      const added = listOf(cards?.content).find(({ savedCardId }) => !known.includes(savedCardId));
      if (added) onSaved?.(added);
      else tellFailure(error);
    }
  });

  return { addCard, adding };
}
