import type { RouteName } from '#/core/navigation/routes';
import type { AuthenticationState } from './authenticationSlice';

type Progress = Pick<AuthenticationState, 'instance' | 'baseInfo' | 'handleCourses'>;

/** What the student's own record says about the steps. */
interface StudentFacts {
  studentStatus?: string | null;
  expectedExam?: unknown;
  studentHobbies?: unknown[] | null;
  studentCourses?: unknown[] | null;
}

export type OnboardingStep = Extract<
  RouteName,
  'Welcome' | 'Verify' | 'Verify2' | 'HandleCourses' | 'VerifyExam' | 'SelectHobbies' | 'BuddyRecommendations'
>;

/** The screen where a student goes on; null for one who has been through all of them and sees the app itself. */
export function getNextOnboardingStep(
  { instance, baseInfo, handleCourses }: Progress,
  student: StudentFacts,
): OnboardingStep | null {
  if (!instance?.authToken) return 'Welcome';
  // Until these courses are sent the service knows nothing of them, and a renewed sign-in says "not verified". They may
  // have been sent just before the app was closed.
  if (handleCourses.length > 0 && !instance.hasSetHobbies && !student.studentCourses?.length) return 'HandleCourses';
  // The answer may not have come, or the student was verified on another phone.
  if (!instance.verified && student.studentStatus !== 'ACTIVE') return baseInfo ? 'Verify2' : 'Verify';
  if (!instance.hasSetExpectedExam && !student.expectedExam) return 'VerifyExam';
  if (!instance.hasSetHobbies && !student.studentHobbies?.length) return 'SelectHobbies';
  const seen = instance.hasSeenBuddyRecommendations;
  return seen || seen === undefined ? null : 'BuddyRecommendations';
}
