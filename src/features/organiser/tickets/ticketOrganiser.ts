import { idOf } from '#/features/clubs/clubRecords';
import type { ZelEventDTO } from '#/features/events/types';

/** Who is paid for an event's tickets: its club, or else its company. */
export const ticketOrganiser = ({ zelClub, company }: Partial<ZelEventDTO>) => ({
  zelClubId: zelClub ? idOf(zelClub) : undefined,
  chargesEnabled: (zelClub ?? company)?.chargesEnabled ?? false,
});
