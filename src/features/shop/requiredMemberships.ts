import type { AppNavigation } from '#/core/navigation/routes';
import type { ZelClubDTO } from '#/features/clubs/types';
import type { MembershipOfferDTO } from '#/features/memberships/types';

const clubIdOf = ({ zelClubId, id }: ZelClubDTO) => zelClubId ?? id ?? 0;

/** The clubs of which a buyer has to be a member, each once. */
export function clubsOfMemberships(offers: MembershipOfferDTO[] = []) {
  const clubs = offers.flatMap(({ zelClub }) => (zelClub ? { ...zelClub, zelClubId: clubIdOf(zelClub) } : []));
  return [...new Map(clubs.map((club) => [club.zelClubId, club])).values()];
}

interface Demand {
  onlyForMembershipOffers?: MembershipOfferDTO[];
}

/** Leads to those memberships of one club that open something to its buyer. */
export function openRequiredMemberships(
  push: AppNavigation['push'],
  { onlyForMembershipOffers = [] }: Demand,
  club: { zelClubId: number; name?: string },
  requiredIdsType: 'TICKET' | 'PRODUCT_GROUP',
) {
  const requiredIds = onlyForMembershipOffers
    .filter(({ zelClub }) => zelClub && clubIdOf(zelClub) === club.zelClubId)
    .map(({ id, membershipOfferId }) => membershipOfferId ?? id);
  push('MembershipOffers', { ...club, requiredIds, requiredIdsType });
}
