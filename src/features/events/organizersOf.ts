import type { ZelClubDTO } from '#/features/clubs/types';
import type { ZelEventDTO } from './types';

const asOrganizer = (club: ZelClubDTO) => ({
  ...club,
  id: club.zelClubId ?? club.id ?? 0,
  pictureUrl: club.logo?.default,
});

/** Who arranges an event: its club or its company first, then everybody who helps. */
export function organizersOf(event: Partial<ZelEventDTO>) {
  const { zelClub, company, additionalZelClubs = [], additionalCompanies = [] } = event;
  const own = zelClub && asOrganizer(zelClub);
  const first = own ? [own] : company ? [company] : [];
  // A club may have been chosen to help itself.
  const clubs = additionalZelClubs.map(asOrganizer).filter(({ id }) => id !== own?.id);
  return [...first, ...clubs, ...additionalCompanies];
}
