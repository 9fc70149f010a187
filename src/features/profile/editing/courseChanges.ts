import type { StudentCourseDTO } from '../types';

/** A favourite, one that nobody else sees, or neither: never both. */
type CourseMark = 'important' | 'hidden' | 'visible';

/** How each course stands, by its name. */
export type CourseMarks = Record<string, CourseMark>;

interface NamedCourse extends StudentCourseDTO {
  name: string;
}

/**
 * An update from the portal gives all courses a new `studentCourseId`, so that what was marked here goes by what the
 * course is. One that was read twice is there twice.
 */
export const nameCourses = (courses: StudentCourseDTO[]): NamedCourse[] =>
  courses.map((entry, index) => {
    const isSame = ({ course }: StudentCourseDTO) => course?.id === entry.course?.id;
    return { ...entry, name: `${entry.course?.id} ${courses.slice(0, index).filter(isSame).length}` };
  });

const markOf = ({ important, visible }: StudentCourseDTO) =>
  visible === false ? 'hidden' : important ? 'important' : 'visible';

export const marksOf = (courses: NamedCourse[]): CourseMarks =>
  Object.fromEntries(courses.map((course) => [course.name, markOf(course)]));

export const idsWith = (mark: CourseMark, courses: NamedCourse[], marks: CourseMarks) =>
  courses.filter(({ name }) => marks[name] === mark).map(({ studentCourseId }) => studentCourseId);

/** Gives a mark to exactly these courses. */
export const setMark =
  (mark: CourseMark, courses: NamedCourse[], ids: number[]) =>
  (marks: CourseMarks): CourseMarks => {
    const newMark = ({ name, studentCourseId }: NamedCourse) => {
      if (ids.includes(studentCourseId)) return mark;
      return marks[name] === mark ? 'visible' : marks[name];
    };
    return Object.fromEntries(courses.map((course) => [course.name, newMark(course)]));
  };

/** Every course that has a mark, or had one. */
export const toCoursesRequest = (courses: NamedCourse[], marks: CourseMarks) =>
  courses
    .filter((course) => marks[course.name] !== 'visible' || markOf(course) !== 'visible')
    .map(({ name, studentCourseId }) => ({
      studentCourseId,
      visible: marks[name] !== 'hidden',
      important: marks[name] === 'important',
    }));
