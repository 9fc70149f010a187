import type { StudentCourseDTO } from '../types';

/** A favourite, one that nobody else sees, or neither: never both. */
type CourseMark = 'important' | 'hidden' | 'visible';

/** How each course stands, by its `studentCourseId`. */
export type CourseMarks = Record<string, CourseMark>;

const markOf = ({ important, visible }: StudentCourseDTO) =>
  visible === false ? 'hidden' : important ? 'important' : 'visible';

export const marksOf = (courses: StudentCourseDTO[]): CourseMarks =>
  Object.fromEntries(courses.map((course) => [course.studentCourseId, markOf(course)]));

export const idsWith = (mark: CourseMark, marks: CourseMarks) =>
  Object.keys(marks)
    .filter((id) => marks[id] === mark)
    .map(Number);

/** Gives a mark to exactly these courses. */
export function setMark(mark: CourseMark, ids: number[], marks: CourseMarks): CourseMarks {
  const newMark = (id: string, now: CourseMark) => (ids.includes(Number(id)) ? mark : now === mark ? 'visible' : now);
  return Object.fromEntries(Object.entries(marks).map(([id, now]) => [id, newMark(id, now)]));
}

/** Every course that has a mark, or had one. */
export const toCoursesRequest = (now: CourseMarks, before: CourseMarks) =>
  Object.keys(now)
    .filter((id) => now[id] !== 'visible' || before[id] !== 'visible')
    .map((id) => ({
      studentCourseId: Number(id),
      visible: now[id] !== 'hidden',
      important: now[id] === 'important',
    }));
