export interface Program {
  id: number;
  titleSv: string;
  titleEn: string;
  programCode: string;
  institutionId: number;
}

export interface Course {
  id: number;
  courseCode: string;
  titleSv: string;
  titleEn: string;
  institutionId: number;
}

export interface StudentCourse {
  studentCourseId: number;
  important: boolean;
  visible: boolean;
  courseId: number;
}

export interface WorkExperience {
  id: number;
  [field: string]: unknown;
}

/** NONE has not tried to prove student status yet, NO_DATA has tried in vain. */
export type StudentStatus = 'ACTIVE' | 'YOUNG_PROFESSIONAL' | 'PROFESSIONAL' | 'NO_DATA' | 'NONE';

export interface Student {
  id: number;
  email: string;
  firstName: string;
  lastName: string;
  pictureUrl: string;
  language: string;
  provider: string;
  studentStatus: StudentStatus;
  hasSetHobbies: boolean;
  hasSetExpectedExam: boolean;
  expectedExam?: string;
  program: string;
  zelProgramId?: number;
  institutionId?: number;
  hobbyIds: number[];
  characteristicIds: number[];
  courses: StudentCourse[];
  workExperiences: WorkExperience[];
  takenTours: number;
  /** The rest of the profile form, as it was saved. */
  info: Record<string, unknown>;
  visitorIds: number[];
  allowedToChangeRestrictedFields: boolean;
}

export interface Friendship {
  requesterId: number;
  friendId: number;
  approved: boolean;
}

export interface GivenTraits {
  giverId: number;
  receiverId: number;
  characteristicIds: number[];
}

export interface Mail {
  to: string;
  subject: string;
  link: string;
  sent: string;
}

export interface LinkToken {
  email: string;
  use: 'login' | 'signup';
  /** Whom it signed in, when, and the bearer token that it was exchanged for. */
  used?: { studentId: number; time: number; authToken: string };
}

export type PostKind = 'STUDENT_POST' | 'INSTAGRAM_POST' | 'COMPANY_POST' | 'INSPIRATION';

/** What can be liked, commented on, followed or reported. Ids are unique within a type only. */
export interface Target {
  entityType: string;
  entityId: number;
}

export interface Post {
  id: number;
  kind: PostKind;
  studentId?: number;
  clubId?: number;
  eventId?: number;
  companyId?: number;
  /** The board that a picture lies on. */
  boardId?: number;
  caption: string;
  pictures: string[];
  hobbyIds: number[];
  created: string;
  important: boolean;
  /** Written by somebody who runs the club, in the club's name. */
  asClub: boolean;
}

export interface Board {
  id: number;
  studentId?: number;
  companyId?: number;
  title: string;
  caption: string;
  hobbyId?: number;
  position: number;
}

export interface Comment extends Target {
  id: number;
  studentId: number;
  content: string;
  created: string;
}

/** Likes, follows and reports alike: one student's mark on one thing. */
export interface Mark extends Target {
  id: number;
  studentId: number;
}

export interface Club {
  id: number;
  name: string;
  about: string;
  institutionId: number;
  metadataIds: number[];
  parentId?: number;
  companyIds: number[];
  /** Who runs it, with the role that each has given oneself. */
  users: { id: number; studentId: number; role: string }[];
  membersExclusive: boolean;
}

export interface Member {
  id: number;
  studentId: number;
  clubId: number;
  status: string;
  approvedDate: string;
  expireDate: string;
}

export interface ClubEvent {
  id: number;
  name: string;
  description: string;
  place: string;
  clubId: number;
  hobbyIds: number[];
  promoterIds: number[];
  start: string;
  end: string;
}

export interface Company {
  id: number;
  name: string;
  about: string;
  employees: number;
  headquarters: string;
  founded: number;
}

export interface CompanyInterest {
  studentId: number;
  companyId: number;
  following: boolean;
  genuineInterest: boolean;
}

export interface Rating {
  id: number;
  studentId: number;
  kind: 'course' | 'institution';
  targetId: number;
  extraInfo: string;
  scores: Record<string, number>;
}

export interface ChatGroup {
  id: number;
  name: string;
  isNamed: boolean;
  studentIds: number[];
  updated: string;
}

export interface Subscription {
  id: number;
  studentId: number;
  title: string;
  price: number;
  status: 'ACTIVE' | 'CANCELLED';
  validTo: string;
}
