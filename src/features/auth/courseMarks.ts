import type { StudentCourseDTO } from '#/features/profile/types';
import type { AntagningInstitution } from './types';

/** So many of a student's courses can interest them more than the others. */
export const MOST_FAVOURITES = 5;

/** A favourite, one that nobody else sees, or neither: never both. */
type CourseMark = 'important' | 'hidden' | 'visible';

/** What a student has marked, by the codes and the names of the courses. */
export type CourseMarks = Record<string, CourseMark>;

/** A course as the portal has it, or as a profile does. */
export interface NamedCourse {
  courseCode?: string;
  courseName?: string;
  titleSv?: string;
  titleEn?: string;
}

/** The service may know a course of the portal by another code, and not every course has one: its name counts too. */
const namesOf = ({ courseCode, courseName, titleSv }: NamedCourse) =>
  [courseCode, courseName, titleSv].flatMap((name) => name || []);

/** A table of the portal without rows leaves a course without a name. */
export const isNamed = (course: NamedCourse) => namesOf(course).length > 0;

export const markIn = (marks: CourseMarks, course: NamedCourse) =>
  namesOf(course).flatMap((name) => marks[name] ?? [])[0] ?? 'visible';

export const withMark = (marks: CourseMarks, course: NamedCourse, mark: CourseMark): CourseMarks => ({
  ...marks,
  ...Object.fromEntries(namesOf(course).map((name) => [name, mark])),
});

export const countFavourites = (marks: CourseMarks, courses: NamedCourse[]) =>
  courses.filter((course) => markIn(marks, course) === 'important').length;

/** How a course stands on the profile. */
export const markOf = ({ important, visible }: StudentCourseDTO): CourseMark =>
  visible ? (important ? 'important' : 'visible') : 'hidden';

export const marksOf = (courses: StudentCourseDTO[]) =>
  courses.reduce<CourseMarks>((marks, entry) => withMark(marks, entry.course ?? {}, markOf(entry)), {});

/** What is known of these courses, by no other names than theirs. */
export const marksFor = (courses: NamedCourse[], known: CourseMarks) =>
  [...courses]
    .sort((a, b) => Number(!a.courseCode) - Number(!b.courseCode))
    .reduce<CourseMarks>((marks, course) => withMark(marks, course, markIn(known, course)), {});

/** The courses of the portal as the service takes them. */
export const withFavourites = (institutions: AntagningInstitution[], marks: CourseMarks) =>
  institutions.map((institution) => ({
    ...institution,
    courses: (institution.courses ?? []).map((course) => ({
      ...course,
      important: markIn(marks, course) === 'important',
    })),
  }));

/** Every course on the profile that has a mark, or had one. */
export const toCoursesRequest = (courses: StudentCourseDTO[], marks: CourseMarks) =>
  courses
    .map((entry) => ({ entry, mark: markIn(marks, entry.course ?? {}) }))
    .filter(({ entry, mark }) => mark !== 'visible' || markOf(entry) !== 'visible')
    .map(({ entry: { studentCourseId }, mark }) => ({
      studentCourseId,
      visible: mark !== 'hidden',
      important: mark === 'important',
    }));
