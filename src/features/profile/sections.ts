import type { AppNavigation } from '#/core/navigation/routes';
import type { CurrentStudent, VisitedStudent } from './types';

/** The student on show: one's own record holds its boards itself, another student's only their ids. */
export type ShownStudent = CurrentStudent | VisitedStudent;

export interface SectionProps {
  isCurrentUser: boolean;
  userObject: ShownStudent;
  navigation: AppNavigation;
}
