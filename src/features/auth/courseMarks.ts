import type { AntagningCoursePart, AntagningInstitution } from './types';

/** So many of a student's courses can interest them more than the others. */
export const MOST_FAVOURITES = 5;

/** By what a course from the portal is marked. Not every course has a code. */
export const courseKey = ({ courseCode, courseName }: AntagningCoursePart) => courseCode || courseName || '';

/** Favourites and hidden courses, by the keys of their rows. */
export interface CourseMarks {
  interesting: string[];
  hidden: string[];
}

/** What the service gets of the courses read from the portal: none that are hidden, the favourites marked. */
export const withMarks = (institutions: AntagningInstitution[], { interesting, hidden }: CourseMarks) =>
  institutions.map((institution) => ({
    ...institution,
    courses: (institution.courses ?? [])
      .filter((course) => !hidden.includes(courseKey(course)))
      .map((course) => ({ ...course, important: interesting.includes(courseKey(course)) })),
  }));
