export interface Hobby {
  id: number;
  hobbyId: number;
  hobbyName: string;
  image: string;
  description: string;
}

export interface Named {
  id: number;
  name: string;
}

export interface Program {
  id: number;
  titleSv: string;
  titleEn: string;
  programCode: string;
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

export interface Student {
  id: number;
  email: string;
  firstName: string;
  lastName: string;
  pictureUrl: string;
  language: string;
  provider: string;
  studentStatus: string;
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
  used?: { studentId: number; time: number };
}
