import { notFound } from '../errors';
import { Area } from './area';
import { isFound } from './isFound';
import { createPeople, newStudent } from './people';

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
  visitorStudentIds: number[];
  /** Name and identity number can be changed once, */
  hasChangedRestrictedFields: boolean;
  /** and again while a sponsor membership lasts. */
  allowedToChangeRestrictedFields: boolean;
}

export class Students extends Area {
  all = createPeople();

  find = (id: number | undefined) => this.all.find((student) => student.id === id);
  findByEmail = (email: string) => this.all.find((student) => student.email === email.trim().toLowerCase());

  /** By the name, or any part of it. Who has none yet is found by nobody. */
  search = (text?: string) =>
    this.all.filter(({ firstName, lastName }) => firstName && isFound(text, `${firstName} ${lastName}`));

  get(id: unknown) {
    const student = this.find(Number(id));
    if (!student) throw notFound();
    return student;
  }

  add(email: string, provider: string) {
    const student = newStudent(this.world.nextId(), email.trim().toLowerCase(), provider);
    this.all.push(student);
    return student;
  }

  override forgetStudent(id: number) {
    this.all = this.all.filter((student) => student.id !== id);
    super.forgetStudent(id);
  }
}
