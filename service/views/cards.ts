import type { SavedCard } from '../world/cards';

export const cardView = ({ id, type, last4Digits, isSelected, isVerified }: SavedCard) => ({
  id,
  savedCardId: id,
  type,
  last4Digits,
  selected: isSelected,
  savedCardStatus: isVerified ? 'ACTIVE' : 'NOT_VERIFIED',
});
