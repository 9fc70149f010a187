import { useAppSelector } from '#/core/hooks';
import { selectCurrentUserClubMemberStatus } from '#/core/selectors';
import type { StoredClub } from '#/features/clubs/types';

const UNKNOWN: StoredClub = {};

/** A club as far as it is known, with the best of the student's memberships in it. */
export function useClubStanding(zelClubId: number | string) {
  const club = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? UNKNOWN;
  const membership = useAppSelector((state) => selectCurrentUserClubMemberStatus(state, { zelClubId }));
  return { club, ...membership };
}
