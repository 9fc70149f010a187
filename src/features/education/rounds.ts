import { formatDateTime, getDateDiffFromNow, getYearFromDTString } from '#/core/dateTimeUtils';
import { PORTAL_START } from '#/features/auth/verification/portalPages';
import type { CourseEventDTO } from './types';

/** Whose page of a round is meant: the university's or the admissions portal's. */
export type RoundLink = 'UNIVERSITY' | 'ANTAGNING';

/** Universities have no page for some rounds; the portal always has one to start from. */
export const roundPage = ({ url, antagningLink }: CourseEventDTO, link: RoundLink) =>
  (link === 'UNIVERSITY' && url) || antagningLink || PORTAL_START;

export const isOpenForApplication = ({ applicationLast }: CourseEventDTO) => getDateDiffFromNow(applicationLast) > 0;

/** The year stands once where both ends have the same. */
export function periodOf({ startDate, endDate }: CourseEventDTO, language: string) {
  const isOneYear = startDate && endDate && getYearFromDTString(startDate) === getYearFromDTString(endDate);
  const start = formatDateTime(startDate, isOneYear ? 'dd MMM' : 'dd MMM yyyy', language);
  return `${start} - ${formatDateTime(endDate, 'dd MMM yyyy', language)}`;
}
