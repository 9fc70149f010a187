import { EXPECTED_EXAM } from '#/core/constants';
import { getCurrentDateTimeInSthlmTimeZone } from '#/core/dateTimeUtils';
import type { Translate } from '#/i18n';

const thisYear = () => getCurrentDateTimeInSthlmTimeZone().getFullYear();
export const isPastSemester = (id: string) => Number(id.slice(2)) < thisYear();

export const termName = (id: string, t: Translate) =>
  t(id.startsWith('VT') ? 'general.text.springSemester' : 'general.text.autumnSemester');

/** `id` is "VT" (spring) or "HT" (autumn) and the year. Of years gone by only the year counts. */
export function semesterLabel(id: string, t: Translate) {
  if (isPastSemester(id)) return id.slice(2);
  return `${id.slice(2)} ${termName(id, t)}`;
}

/** The terms in which a student can graduate: this year's and the nine next years', and the springs before them. */
export function graduationSemesterOptions(t: Translate) {
  const options = (ids: string[]) => ids.map((id) => ({ id, label: semesterLabel(id, t) }));
  return {
    upcomingGradYears: options(EXPECTED_EXAM.map(({ id }) => id).filter((id) => !isPastSemester(id))),
    previousGradYears: options(Array.from({ length: 50 }, (_, index) => `VT${thisYear() - 1 - index}`)),
  };
}
