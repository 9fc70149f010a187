/*
 * Turns course lists from three kinds of source into a student's verification. The routes for
 * typed courses, pasted HTML and the portal bring their input into one shape, institutions with
 * courses, and hand it to syncCourses. That saves the profile, matches courses with those of the
 * world and replaces the student's list. The update route works on the entries made there, which
 * it finds by their studentCourseId.
 */
import * as v from 'valibot';
import { badRequest } from '../errors';
import type { Router } from '../router';
import { saveProfile } from '../saveProfile';
import { id, text } from '../schemas';
import { studentView } from '../views/students';
import { institutions } from '../world/lists';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { PORTAL_COURSES } from './portal';

/** Pickers say 0 or -1 where nothing is chosen. */
const picked = v.nullish(v.pipe(v.number(), v.integer()));
/**
 * Kept as bare entries rather than a schema so that two routes can spread it into their own
 * bodies.
 */
const baseInfo = {
  expectedExam: v.nullish(text),
  program: v.nullish(text),
  institutionId: picked,
  zelProgramId: picked,
};
const portalInstitution = v.object({
  institution: v.nullish(text),
  courses: v.array(
    v.object({ courseName: v.nullish(text), courseCode: v.nullish(text), important: v.nullish(v.boolean()) }),
  ),
});

type BaseInfo = v.InferOutput<v.ObjectSchema<typeof baseInfo, undefined>>;
type PortalInstitution = v.InferOutput<typeof portalInstitution>;

/** Courses prove that somebody studies; without any the student stays unverified. */
function syncCourses(world: World, student: Student, info: BaseInfo, given: PortalInstitution[]) {
  const { expectedExam, program, institutionId, zelProgramId } = info;
  saveProfile(world, student, { expectedExam, program, institutionId, zelProgramId });
  // Courses with a missing or blank name fall out here, and the rest carry their institution
  // along, since the grouping is lost in the flat list.
  const found = given.flatMap(({ institution, courses }) =>
    courses.filter(({ courseName }) => courseName?.trim()).map((course) => ({ ...course, institution })),
  );
  // An empty result leaves earlier courses and an ACTIVE status in place; just NONE moves on to
  // NO_DATA.
  if (found.length === 0) {
    if (student.studentStatus === 'NONE') student.studentStatus = 'NO_DATA';
    return;
  }
  student.studentStatus = 'ACTIVE';
  student.courses = found.map(({ courseName, courseCode, important, institution }) => {
    const title = courseName?.trim() ?? '';
    // The trimmed title alone decides a match, not the code. A title given twice finds on its
    // second turn the course pushed on the first, so both entries share one courseId.
    let course = world.education.courses.find(({ titleSv }) => titleSv === title);
    if (!course) {
      // The name has to match exactly; an unknown institution, or none as with pasted HTML, gives
      // institutionId 0.
      const place = institutions.find(({ institutionName }) => institutionName === institution);
      course = {
        id: world.nextId(),
        courseCode: courseCode ?? '',
        titleSv: title,
        titleEn: title,
        institutionId: place?.id ?? 0,
      };
      world.education.courses.push(course);
    }
    // A new sync hands out new ids and makes everything visible again, so ids from an earlier
    // answer no longer match.
    return { studentCourseId: world.nextId(), important: important === true, visible: true, courseId: course.id };
  });
}

const courseFlags = v.object({ studentCourseId: id, important: v.boolean(), visible: v.boolean() });

export function verificationRoutes({ post }: Router) {
  post(
    '/api/student/courses',
    v.object({ ...baseInfo, antagningInstitutions: v.optional(v.array(portalInstitution), []) }),
    ({ world, student, body }) => {
      syncCourses(world, student, body, body.antagningInstitutions);
      return studentView(world, student, student);
    },
  );

  post('/api/student/v4/parseAntagning', v.object({ ...baseInfo, html: v.string() }), ({ world, student, body }) => {
    // Takes the text up to the next tag: scope="row">Algebra< gives 'Algebra'.
    const courses = [...body.html.matchAll(/scope="row">([^<]+)</g)].map(([, courseName]) => ({ courseName }));
    syncCourses(world, student, body, [{ courses }]);
    return studentView(world, student, student);
  });

  /** The stand-in portal knows one student, whose password is the name. 401 would have the app renew its sign-in. */
  post(
    '/api/student/getStudentCoursesFromAntagning',
    v.object({ username: text, password: text }),
    ({ world, student, body: { username, password } }) => {
      if (username !== 'student' || password !== username) throw badRequest('WRONG_CREDENTIALS');
      const courses = (institution: string) =>
        PORTAL_COURSES[institution].map(([courseName, courseCode]) => ({ courseName, courseCode }));
      // The empty info leaves the profile untouched, because saveProfile skips what is missing.
      syncCourses(
        world,
        student,
        {},
        Object.keys(PORTAL_COURSES).map((institution) => ({ institution, courses: courses(institution) })),
      );
    },
  );

  post('/api/student/updateStudentCourses', v.array(courseFlags), ({ student, body }) => {
    for (const { studentCourseId, important, visible } of body) {
      // The search stays within the student's own list, and an unknown id is passed over while the
      // others are still applied.
      const course = student.courses.find((entry) => entry.studentCourseId === studentCourseId);
      if (course) Object.assign(course, { important, visible });
    }
  });
}
