import type { Call } from '../http';
import type { Router } from '../router';
import { saveProfile } from '../saveProfile';
import { memberView } from '../views/campus';
import { studentView } from '../views/students';
import { institutions } from '../world/lists';
import { inDays, serverTime } from '../world/time';
import type { Student } from '../world/types';
import type { World } from '../world/world';

interface PortalCourse {
  courseName?: string;
  courseCode?: string;
  important?: boolean;
}

interface PortalInstitution {
  institution?: string;
  courses: PortalCourse[];
}

type BaseInfo = Partial<Pick<Student, 'expectedExam' | 'program' | 'institutionId' | 'zelProgramId'>>;

/** Courses prove that somebody studies; without any the student stays unverified. */
function syncCourses(world: World, student: Student, baseInfo: BaseInfo, given: PortalInstitution[]) {
  const { expectedExam, program, institutionId, zelProgramId } = baseInfo;
  saveProfile(world, student, { expectedExam, program: program ?? undefined, institutionId, zelProgramId });
  const found = given.flatMap(({ institution, courses }) =>
    courses.filter(({ courseName }) => courseName?.trim()).map((course) => ({ ...course, institution })),
  );
  if (found.length === 0) {
    if (student.studentStatus === 'NONE') student.studentStatus = 'NO_DATA';
    return;
  }
  student.studentStatus = 'ACTIVE';
  student.courses = found.map(({ courseName = '', courseCode = '', important = false, institution }) => {
    const title = courseName.trim();
    let course = world.courses.find(({ titleSv }) => titleSv === title);
    if (!course) {
      const place = institutions.find(({ institutionName }) => institutionName === institution);
      course = { id: world.nextId(), courseCode, titleSv: title, titleEn: title, institutionId: place?.id ?? 0 };
      world.courses.push(course);
    }
    return { studentCourseId: world.nextId(), important, visible: true, courseId: course.id };
  });
}

export function verificationRoutes({ post }: Router) {
  post(
    '/api/student/courses',
    ({ world, student, body }: Call<BaseInfo & { antagningInstitutions?: PortalInstitution[] }>) => {
      syncCourses(world, student, body, body.antagningInstitutions ?? []);
      return studentView(world, student, student);
    },
  );

  post('/api/student/v4/parseAntagning', ({ world, student, body }: Call<BaseInfo & { html: string }>) => {
    const courses = [...body.html.matchAll(/scope="row">([^<]+)</g)].map(([, courseName]) => ({ courseName }));
    syncCourses(world, student, body, [{ courses }]);
    return studentView(world, student, student);
  });

  post('/api/student/updateStudentCourses', ({ student, body }: Call<Student['courses']>) => {
    for (const { studentCourseId, important, visible } of body) {
      const course = student.courses.find((entry) => entry.studentCourseId === studentCourseId);
      if (course) Object.assign(course, { important, visible });
    }
  });

  /** A code stands for a paid membership of the first club, which also proves student status. */
  post('/api/zelClub/becomeMemberActivationCode', ({ world, student, body }: Call<{ activationCode: string }>) => {
    const code = String(body.activationCode).toUpperCase();
    const used = world.activationCodes.get(code);
    if (used === undefined) return { status: 'WRONG_CODE' };
    if (used) return { status: 'ALREADY_USED' };
    world.activationCodes.set(code, true);
    student.studentStatus = 'ACTIVE';
    const member = {
      id: world.nextId(),
      studentId: student.id,
      clubId: 1,
      status: 'MEMBER',
      approvedDate: serverTime(),
      expireDate: inDays(180, 12),
    };
    world.members.push(member);
    return { status: 'ACTIVATED', newZelMember: memberView(world, student, member) };
  });
}
