import type { StudentCourseDTO } from '../types';

/** The favourites and the hidden ones among the courses, by their `studentCourseId`. */
export interface CourseMarks {
  important: number[];
  hidden: number[];
}

const idsOf = (courses: StudentCourseDTO[]) => courses.map(({ studentCourseId }) => studentCourseId);

/** In the order in which they are shown: favourites, the other visible ones, hidden ones. */
export function groupCourses(courses: StudentCourseDTO[]) {
  const visible = courses.filter((course) => course.visible !== false);
  return {
    important: visible.filter((course) => course.important),
    others: visible.filter((course) => !course.important),
    hidden: courses.filter((course) => course.visible === false),
  };
}

export function marksOf(courses: StudentCourseDTO[]): CourseMarks {
  const { important, hidden } = groupCourses(courses);
  return { important: idsOf(important), hidden: idsOf(hidden) };
}

/** The courses as they will be. What was changed of one that is gone meanwhile counts no more. */
export const withChanges = (courses: StudentCourseDTO[], changes: StudentCourseDTO[]) =>
  courses.map((course) => ({
    ...course,
    ...changes.find(({ studentCourseId }) => studentCourseId === course.studentCourseId),
  }));

const isSame = (one: number[], other: number[]) => one.length === other.length && one.every((id) => other.includes(id));

export const isChanged = (now: CourseMarks, before: CourseMarks) =>
  !isSame(now.important, before.important) || !isSame(now.hidden, before.hidden);

/** Every course that has a mark, or had one. */
export const toCoursesRequest = (now: CourseMarks, before: CourseMarks) =>
  [
    ...now.important,
    ...now.hidden,
    ...before.important.filter((id) => !now.important.includes(id)),
    ...before.hidden.filter((id) => !now.hidden.includes(id)),
  ].map((studentCourseId) => ({
    studentCourseId,
    visible: !now.hidden.includes(studentCourseId),
    important: now.important.includes(studentCourseId),
  }));
