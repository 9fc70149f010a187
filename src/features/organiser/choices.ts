import { idOf } from '#/features/clubs/clubRecords';
import type { ZelClubDTO } from '#/features/clubs/types';
import type { CompanySummary } from '#/features/feed/types';
import type { StudentSmallDTO } from '#/features/profile/types';

/** How forms and their pickers show whom or what one can choose, and tell them apart. */
export interface Choice {
  id: number;
  name: string;
  pictureUrl?: string | null;
}

export const studentChoice = ({ id, fullName = '', pictureUrl }: StudentSmallDTO): Choice => ({
  id,
  name: fullName,
  pictureUrl,
});

export const clubChoice = (club: ZelClubDTO): Choice => ({
  id: idOf(club) ?? 0,
  name: club.zelClubName ?? '',
  pictureUrl: club.logo?.small,
});

export const companyChoice = ({ id, companyName = '', pictureUrl }: CompanySummary): Choice => ({
  id,
  name: companyName,
  pictureUrl,
});

export type OwnRecord = Partial<Pick<StudentSmallDTO, 'id' | 'studentId' | 'firstName' | 'fullName' | 'pictureUrl'>>;

/** A new club or event begins in the hands of whoever makes it. */
export const onlyOneself = ({
  id,
  studentId = id,
  firstName,
  fullName,
  pictureUrl,
}: OwnRecord = {}): StudentSmallDTO[] =>
  studentId ? [{ id: studentId, studentId, firstName, fullName, pictureUrl }] : [];
