import * as v from 'valibot';
import type { StoredClub } from '#/features/clubs/types';
import type { CompanySummary } from '#/features/feed/types';
import { type OwnRecord, onlyOneself } from '#/features/organiser/choices';
import { neededPicture, storedPicture } from '#/features/organiser/formPictures';
import type { StudentSmallDTO } from '#/features/profile/types';
import type { Translate } from '#/i18n';

interface Source {
  /** What is changed; without it the form is for a new club. */
  club?: StoredClub;
  currentUser?: OwnRecord;
  parentMembersExclusive?: boolean;
}

export function getClubDefaultValues({ club, currentUser, parentMembersExclusive }: Source = {}): ClubForm {
  const { zelClubUsers = [], metadatas = [] } = club ?? {};
  return {
    headerLogo: storedPicture(club?.headerLogo),
    logo: storedPicture(club?.logo),
    zelClubName: club?.zelClubName ?? '',
    about: club?.about ?? '',
    metadataIds: metadatas.map(({ id }) => id),
    zelClubUsers: club ? zelClubUsers.flatMap(({ student }) => student ?? []) : onlyOneself(currentUser),
    companies: club?.companies ?? [],
    membersExclusive: (club ? club.membersExclusive : parentMembersExclusive) ?? false,
    visible: club?.visible ?? false,
  };
}

export const getClubValidationSchema = (t: Translate) =>
  v.object({
    headerLogo: neededPicture,
    logo: neededPicture,
    // A name of blanks alone would leave the club out of every list.
    zelClubName: v.pipe(v.string(), v.regex(/\S/)),
    about: v.pipe(v.string(), v.nonEmpty()),
    metadataIds: v.pipe(v.array(v.number()), v.minLength(1, t('general.inputError.minimumNumber', { count: 1 }))),
    /** Who runs it. */
    zelClubUsers: v.pipe(v.array(v.custom<StudentSmallDTO>(Boolean)), v.minLength(1)),
    /** Its sponsors. */
    companies: v.array(v.custom<CompanySummary>(Boolean)),
    membersExclusive: v.boolean(),
    visible: v.boolean(),
  });

export type ClubForm = v.InferOutput<ReturnType<typeof getClubValidationSchema>>;

interface Filled {
  values: ClubForm;
}

/** A private club is shown to its members, so there is nothing to publish later. */
export const formatClubValues = ({ values: { zelClubUsers, companies, ...values } }: Filled) => ({
  ...values,
  visible: values.visible || values.membersExclusive,
  zelClubUserIds: zelClubUsers.map(({ studentId }) => studentId),
  companyIds: companies.map(({ id, companyId = id }) => companyId),
});

export type ClubFormValues = ReturnType<typeof formatClubValues>;
