import { ask } from '#/core/requests/ask';
import type { RequestError } from '#/core/requests/RequestError';
import { dispatch, getState } from '#/core/store';
import { CourseActions } from '#/features/education/actions';
import { UserActions } from '#/features/profile/actions';
import type { StudentCourseDTO } from '#/features/profile/types';
import type { AntagningInstitution } from '../types';

const owe = (marked: StudentCourseDTO[]) => dispatch(UserActions.onKeepCourseMarksRequest({ marked }));

/** Marks again what an update of the courses has taken the marks from, as far as it is still on the profile. */
async function giveMarksBack() {
  const { current, owedCourseMarks } = getState().user;
  const courses = owedCourseMarks.flatMap(({ important = false, visible = true, course }) =>
    (current.studentCourses ?? [])
      .filter((listed) => listed.course?.id === course?.id)
      .map(({ studentCourseId }) => ({ studentCourseId, important, visible })),
  );
  if (courses.length) await ask(CourseActions.onUpdateStudentCoursesRequest, { courses, isMultipleEdit: true });
  owe([]);
}

/**
 * Puts the portal's courses in place of those on the profile. They come without marks: favourites are marked again, and
 * what the student has hidden doesn't stay open to everybody, though the app may be closed half-way.
 */
export async function updateCourses(antagningInstitutions: AntagningInstitution[]) {
  const { current, owedCourseMarks } = getState().user;
  const marked = (current.studentCourses ?? []).filter(({ important, visible }) => important || visible === false);
  const isMarked = ({ course }: StudentCourseDTO) => marked.some((other) => other.course?.id === course?.id);
  const owed = [...marked, ...owedCourseMarks.filter((other) => !isMarked(other))];
  owe(owed);
  await ask(UserActions.onSyncCoursesRequest, { antagningInstitutions }).catch((error: RequestError) => {
    if (error.isFinal) owe(owedCourseMarks);
    throw error;
  });
  // Whoever came back to the app meanwhile has settled them too early.
  owe(owed);
  // The courses are there. What of their marks is missing comes by itself, and another update would not bring it.
  await giveMarksBack().catch(() => undefined);
}

/** For a student who is here again: the last update may have been cut short, and only the service knows how far it came. */
export async function finishCourseUpdate() {
  if (getState().user.owedCourseMarks.length === 0) return;
  await ask(UserActions.onGetCurrentUserRequest, {})
    .then(giveMarksBack)
    .catch(() => undefined);
}
