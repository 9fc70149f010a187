import { useAppSelector } from '#/core/hooks';
import type { Seller } from '#/features/shop/types';

/** The club behind a shop, which may be an event's. Until it is known it takes no payments. */
export function useOwnerClub({ entityType, entityId = 0 }: Partial<Seller> = {}) {
  const club = useAppSelector(({ zelClub, zelEvent }) =>
    entityType === 'ZEL_EVENT' ? zelEvent.items[entityId]?.zelClub : zelClub.items[entityId],
  );
  return { zelClubId: club?.zelClubId ?? club?.id, chargesEnabled: club?.chargesEnabled ?? false };
}
