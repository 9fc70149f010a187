import { getCurrentDateTimeInSthlmTimeZone } from '#/core/dateTimeUtils';
import { t } from '#/i18n';

export interface SemesterOption {
  /** "VT" (spring) or "HT" (autumn) and the year. */
  id: string;
  label: string;
}

/** The terms in which a student can graduate: this year's and the nine next years', and the springs before them. */
export function graduationSemesterOptions(year = getCurrentDateTimeInSthlmTimeZone().getFullYear()) {
  const upcomingGradYears: SemesterOption[] = Array.from({ length: 10 }, (_, offset) => year + offset).flatMap((y) => [
    { id: `VT${y}`, label: `${y} ${t('general.text.springSemester')}` },
    { id: `HT${y}`, label: `${y} ${t('general.text.autumnSemester')}` },
  ]);
  const previousGradYears: SemesterOption[] = Array.from({ length: 50 }, (_, index) => year - 1 - index).map((y) => ({
    id: `VT${y}`,
    label: String(y),
  }));
  return { upcomingGradYears, previousGradYears };
}
