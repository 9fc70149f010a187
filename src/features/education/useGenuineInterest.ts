/*
 * Finds the student's own entry for a course and returns its mark with a function that flips it.
 * The request goes out for that entry alone.
 */
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { MOST_FAVOURITES } from '#/features/auth/courseMarks';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { CourseActions } from './actions';
import type { Id } from './types';

/** Lets a student say that one of their own courses interests them for real; others see it on the profile. */
export function useGenuineInterest(courseId: Id) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const courses = useAppSelector(({ user }) => user.current.studentCourses) ?? [];
  // Both ids are compared as texts, so "3" from a link finds the course with number 3.
  const entry = courses.find(({ course }) => String(course?.id) === String(courseId));
  if (!entry) return { isOwn: false, isInterested: false, toggle: () => {} };

  const { studentCourseId, important = false, visible = false } = entry;
  const toggle = () => {
    // The limit stops just the setting of a new mark; taking one away is possible even when the
    // limit is reached.
    if (!important && courses.filter((course) => course.important).length >= MOST_FAVOURITES) {
      showAlert(t('course.zelProfile.genuineInterest.errorMessage'));
      return;
    }
    // Marking a course makes it visible as well. Taking the mark away leaves visibility as it was.
    const next = { studentCourseId, visible: visible || !important, important: !important };
    dispatch(CourseActions.onUpdateStudentCoursesRequest({ next }, tellFailure));
  };
  return { isOwn: true, isInterested: important, toggle };
}
