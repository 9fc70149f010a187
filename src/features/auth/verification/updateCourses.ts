import { ask } from '#/core/requests/ask';
import { tellFailure } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { CourseActions } from '#/features/education/actions';
import { UserActions } from '#/features/profile/actions';
import type { StudentCourseDTO } from '#/features/profile/types';
import type { AntagningInstitution } from '../types';

const ownCourses = () => getState().user.current.studentCourses ?? [];

/** Marks that an update has taken away and could not give back, and whose they are. */
let owed: { studentId?: number; marked: StudentCourseDTO[] } = { marked: [] };

/**
 * Puts the portal's courses in place of those on the profile. They come without marks: favourites are marked again, and
 * what the student has hidden doesn't stay open to everybody.
 */
export async function updateCourses(antagningInstitutions: AntagningInstitution[]) {
  const { studentId } = getState().user.current;
  const marked = ownCourses().filter(({ important, visible }) => important || visible === false);
  const isMarked = ({ course }: StudentCourseDTO) => marked.some((other) => other.course?.id === course?.id);
  if (owed.studentId === studentId) marked.push(...owed.marked.filter((other) => !isMarked(other)));
  await ask(UserActions.onSyncCoursesRequest, { antagningInstitutions });
  const courses = marked.flatMap(({ important = false, visible = true, course }) =>
    ownCourses()
      .filter((listed) => listed.course?.id === course?.id)
      .map(({ studentCourseId }) => ({ studentCourseId, important, visible })),
  );
  if (courses.length === 0) return;
  owed = { studentId, marked };
  await ask(CourseActions.onUpdateStudentCoursesRequest, { courses, isMultipleEdit: true }).then(() => {
    owed = { marked: [] };
  }, tellFailure);
}
