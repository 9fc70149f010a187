import { ask } from '#/core/requests/ask';
import { tellFailure } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { CourseActions } from '#/features/education/actions';
import { UserActions } from '#/features/profile/actions';
import type { AntagningInstitution } from '../types';

const ownCourses = () => getState().user.current.studentCourses ?? [];

/**
 * Puts the portal's courses in place of those on the profile. They come without marks: favourites are marked again, and
 * what the student has hidden doesn't stay open to everybody.
 */
export async function updateCourses(antagningInstitutions: AntagningInstitution[]) {
  const marked = ownCourses().filter(({ important, visible }) => important || visible === false);
  await ask(UserActions.onSyncCoursesRequest, { antagningInstitutions });
  const courses = marked.flatMap(({ important = false, visible = true, course }) =>
    ownCourses()
      .filter((listed) => listed.course?.id === course?.id)
      .map(({ studentCourseId }) => ({ studentCourseId, important, visible })),
  );
  if (courses.length === 0) return;
  await ask(CourseActions.onUpdateStudentCoursesRequest, { courses, isMultipleEdit: true }).catch(tellFailure);
}
