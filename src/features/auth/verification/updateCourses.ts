import { ask } from '#/core/requests/ask';
import type { RequestError } from '#/core/requests/RequestError';
import { dispatch, getState } from '#/core/store';
import { CourseActions } from '#/features/education/actions';
import { UserActions } from '#/features/profile/actions';
import { type CourseMarks, markIn, markOf, marksOf, toCoursesRequest, withFavourites } from '../courseMarks';
import type { SyncCoursesParams } from '../types';

/** For courses that are not on the profile yet. */
export const keepMarks = (marks: CourseMarks) => dispatch(UserActions.onKeepCourseMarksRequest({ marks }));

/** Marks courses on the profile as the student has, where an update has left them open to everybody. */
async function giveMarks() {
  const { current, courseMarks } = getState().user;
  // A new student marks them before any has come.
  if (!current.studentCourses?.length) return;
  const unmarked = current.studentCourses.filter((entry) => {
    const mark = markIn(courseMarks, entry.course ?? {});
    // What has no mark here may have got one on another phone.
    return mark !== 'visible' && mark !== markOf(entry);
  });
  const courses = toCoursesRequest(unmarked, courseMarks);
  if (courses.length) await ask(CourseActions.onUpdateStudentCoursesRequest, { courses, isMultipleEdit: true });
  keepMarks({});
}

/** What the student has marked so far. */
export function ownMarks(): CourseMarks {
  const { current, courseMarks } = getState().user;
  return { ...marksOf(current.studentCourses ?? []), ...courseMarks };
}

/**
 * The one way to send courses of the portal, which take the place of those on the profile. All of them come there open
 * to everybody: those that the student hides are hidden at once, though the app may be closed half-way.
 */
export async function updateCourses(
  { antagningInstitutions, ...params }: SyncCoursesParams,
  marks: CourseMarks = ownMarks(),
) {
  const { courseMarks } = getState().user;
  keepMarks(marks);
  const answer = await ask(UserActions.onSyncCoursesRequest, {
    ...params,
    antagningInstitutions: antagningInstitutions && withFavourites(antagningInstitutions, marks),
  }).catch((error: RequestError) => {
    if (error.isFinal) keepMarks(courseMarks);
    throw error;
  });
  // Whoever came back to the app meanwhile has settled them too early.
  keepMarks(marks);
  // The courses are there. What of their marks is missing comes by itself, and another update would not bring it.
  await giveMarks().catch(() => undefined);
  return answer?.data;
}

/** For a student who is here again: the last update may have been cut short, and only the service knows how far it came. */
export async function finishCourseUpdate() {
  if (Object.keys(getState().user.courseMarks).length === 0) return;
  await ask(UserActions.onGetCurrentUserRequest, {})
    .then(giveMarks)
    .catch(() => undefined);
}
