export type SignInProvider = 'facebook' | 'google' | 'apple' | 'email';

/** What a student signs in with. It is kept, so that the app can sign in again when the token expires. */
export interface SignInPayload {
  provider: SignInProvider;
  /** What the provider handed out; for an e-mail sign-in the token of the link. */
  token: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  inviteCode?: string;
}

/** What a student signs in to the admissions portal with. It is sent and then forgotten. */
export interface PortalCredentials {
  username: string;
  password: string;
}

/** The service's answer to a sign-in, with what the app adds to it on the way through the first steps. */
export interface AuthInstance {
  /** The bearer token. Without it nobody is signed in, whatever else the record holds. */
  authToken?: string;
  studentId?: number;
  /** The student status has been proven. */
  verified?: boolean;
  hasSetExpectedExam?: boolean;
  hasSetHobbies?: boolean;
  language?: string;
  provider?: SignInProvider;
  firstName?: string;
  lastName?: string;
  hasSeenZelClubsRecommendation?: boolean;
  /** Missing counts as seen. */
  hasSeenBuddyRecommendations?: boolean | null;
}

/** The study facts given at the first step; the later ones send them along. */
export interface BaseInfo {
  /** "VT" or "HT" and the year. */
  expectedExam?: string;
  program?: string;
  institutionId?: number;
  zelProgramId?: number;
}

/** A row of the admissions portal's course table. */
export interface AntagningCoursePart {
  courseName?: string;
  courseCode?: string;
  credits?: string | null;
  date?: string | null;
}

export interface AntagningCourse extends AntagningCoursePart {
  courseParts: AntagningCoursePart[];
  /** A favourite of the student's. */
  important?: boolean;
}

export interface AntagningInstitution {
  institution?: string;
  courses: AntagningCourse[];
}

/** Either a page that the service reads, or the courses that the phone has read from one. */
export interface SyncCoursesParams extends BaseInfo {
  html?: string;
  antagningInstitutions?: AntagningInstitution[];
}
