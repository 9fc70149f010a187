import { getCurrentDateTimeInSthlmTimeZone } from '#/core/dateTimeUtils';
import type { Translate } from '#/i18n';

const thisYear = () => getCurrentDateTimeInSthlmTimeZone().getFullYear();
export const isPastSemester = (id: string, year = thisYear()) => Number(id.slice(2)) < year;

export const termName = (id: string, t: Translate) =>
  t(id.startsWith('VT') ? 'general.text.springSemester' : 'general.text.autumnSemester');

/** `id` is "VT" (spring) or "HT" (autumn) and the year. Of years gone by only the year counts. */
export function semesterLabel(id: string, t: Translate, year = thisYear()) {
  if (isPastSemester(id, year)) return id.slice(2);
  return `${id.slice(2)} ${termName(id, t)}`;
}

/** The terms in which a student can graduate: this year's and the nine next years', and the springs before them. */
export function graduationSemesterOptions(t: Translate, year = thisYear()) {
  const options = (ids: string[]) => ids.map((id) => ({ id, label: semesterLabel(id, t, year) }));
  return {
    upcomingGradYears: options(
      Array.from({ length: 10 }, (_, offset) => year + offset).flatMap((y) => [`VT${y}`, `HT${y}`]),
    ),
    previousGradYears: options(Array.from({ length: 50 }, (_, index) => `VT${year - 1 - index}`)),
  };
}
