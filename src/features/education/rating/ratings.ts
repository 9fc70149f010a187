import { RATING_MODEL } from '#/core/constants';
import { counter } from '#/core/requests/counter';
import { calcNewAverageScore, sumArray } from '#/core/sharedUtils';
import type { Rated, RatedKind, RatingDTO } from '../types';

const COUNT = { course: 'numberOfCourseRatings', institution: 'numberOfInstitutionRatings' } as const;
const COUNTERS = { course: counter(COUNT.course), institution: counter(COUNT.institution) };
const LIST = { course: 'courseRatings', institution: 'institutionRatings' } as const;

/** The id of the student's own rating until the list is loaded anew. */
export const OWN_RATING = -1;

export const ratingsOf = (kind: RatedKind, record: Rated | undefined) => ({
  count: record?.[COUNT[kind]] ?? 0,
  list: record?.[LIST[kind]] ?? [],
});

/** Counts a rating in before the service has taken it. */
export function countRating(kind: RatedKind, record: Rated | undefined, rating: RatingDTO) {
  if (!record) return;
  const { count, list } = ratingsOf(kind, record);
  const averages = RATING_MODEL[kind].map(({ id, averageScoreKey }) => {
    record[averageScoreKey] = calcNewAverageScore(record[averageScoreKey] ?? 0, rating[id] ?? 0, count, true);
    return record[averageScoreKey];
  });
  record.averageScore = Math.round((100 * sumArray(averages)) / averages.length) / 100;
  record.hasRated = true;
  COUNTERS[kind](record, 1);
  record[LIST[kind]] = [{ ...rating, id: OWN_RATING }, ...list];
}
