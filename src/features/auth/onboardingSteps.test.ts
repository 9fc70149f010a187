/*
 * Runs a table of situations through getNextOnboardingStep and compares the screen it names, or
 * null when nothing is left to do. Many rows start from one finished account and undo a fact or
 * two, so a failing row points at the rule behind it. The runner fills in whatever a row leaves
 * out.
 */
import { getNextOnboardingStep } from './onboardingSteps';
import type { AntagningInstitution, AuthInstance, BaseInfo } from './types';

/**
 * One institution counts as portal courses even with an empty list: the rule looks at the number
 * of institutions, not at what they hold.
 */
const portalCourses: AntagningInstitution[] = [{ institution: 'Norra universitetet', courses: [] }];
/**
 * No step is due for this account, so a row that spreads it stops only at the flags it overrides.
 */
const done: AuthInstance = {
  authToken: 'token',
  verified: true,
  hasSetExpectedExam: true,
  hasSetHobbies: true,
  hasSeenBuddyRecommendations: true,
};

/**
 * Hobbies and courses can be bare objects here, since the rules only ask whether there are any.
 */
interface Case {
  instance?: AuthInstance | null;
  baseInfo?: BaseInfo;
  handleCourses?: AntagningInstitution[];
  student?: { studentStatus?: string; expectedExam?: string; studentHobbies?: object[]; studentCourses?: object[] };
}

// Rows with two open facts pin down the order of the rules: an unverified student with portal
// courses goes to HandleCourses, not to Verify2. The recommendations rows keep null and undefined
// apart: null still brings up the step, undefined skips it.
test.each<[string, Case, string | null]>([
  ['signed out', { instance: null, baseInfo: {}, handleCourses: portalCourses }, 'Welcome'],
  ['a record without a token', { instance: { ...done, authToken: undefined } }, 'Welcome'],
  ['a new account', { instance: { authToken: 'token', verified: false } }, 'Verify'],
  ['study facts given', { instance: { ...done, verified: false }, baseInfo: {} }, 'Verify2'],
  [
    'verified by the record alone',
    { instance: { ...done, verified: false }, student: { studentStatus: 'ACTIVE' } },
    null,
  ],
  ['a record without proof', { instance: { ...done, verified: false }, student: { studentStatus: 'NONE' } }, 'Verify'],
  ['portal courses', { instance: { ...done, hasSetHobbies: false }, handleCourses: portalCourses }, 'HandleCourses'],
  [
    'portal courses after a renewed sign-in',
    { instance: { ...done, verified: false, hasSetHobbies: false }, baseInfo: {}, handleCourses: portalCourses },
    'HandleCourses',
  ],
  [
    'portal courses that are on the record',
    {
      instance: { ...done, hasSetExpectedExam: false },
      handleCourses: portalCourses,
      student: { studentCourses: [{}] },
    },
    'VerifyExam',
  ],
  ['portal courses of a student with hobbies', { instance: done, handleCourses: portalCourses }, null],
  ['no exam', { instance: { ...done, hasSetExpectedExam: false } }, 'VerifyExam'],
  [
    'an exam on the student alone',
    { instance: { ...done, hasSetExpectedExam: false }, student: { expectedExam: 'VT2028' } },
    null,
  ],
  ['no hobbies', { instance: { ...done, hasSetHobbies: false } }, 'SelectHobbies'],
  [
    'an empty list of hobbies',
    { instance: { ...done, hasSetHobbies: false }, student: { studentHobbies: [] } },
    'SelectHobbies',
  ],
  [
    'hobbies on the student alone',
    { instance: { ...done, hasSetHobbies: undefined }, student: { studentHobbies: [{}] } },
    null,
  ],
  ['recommendations due', { instance: { ...done, hasSeenBuddyRecommendations: false } }, 'BuddyRecommendations'],
  ['recommendations null', { instance: { ...done, hasSeenBuddyRecommendations: null } }, 'BuddyRecommendations'],
  ['recommendations unknown', { instance: { ...done, hasSeenBuddyRecommendations: undefined } }, null],
  ['all done', { instance: done }, null],
])('%s', (_, { instance = null, baseInfo = null, handleCourses = [], student = {} }, step) => {
  // Defaults replace undefined only, so a row without an instance and one that sets it to null
  // both arrive here as signed out.
  expect(getNextOnboardingStep({ instance, baseInfo, handleCourses }, student)).toBe(step);
});
