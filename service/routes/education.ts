import * as v from 'valibot';
import { forbidden } from '../errors';
import { type Asking, findById, originOf, page } from '../http';
import type { Router } from '../router';
import { id, text } from '../schemas';
import { clubView } from '../views/clubs';
import { courseView, institutionView, roundView } from '../views/education';
import { isVerified } from '../views/students';
import { studentSummaries } from '../views/summaries';
import type { Rating } from '../world/education';
import { institutions } from '../world/lists';

const score = v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(5));

const courseRating = v.object({
  course: v.object({ courseId: id }),
  extraInfo: text,
  difficulty: score,
  teacher: score,
  whatLearnt: score,
  tempo: score,
  funny: score,
});
const institutionRating = v.object({
  institution: v.object({ institutionId: id }),
  extraInfo: text,
  businessConnection: score,
  facilities: score,
  brigades: score,
  accomodation: score,
  social: score,
});

/** Only those who were there know what it is like. */
function rate(
  { world, student }: Asking,
  kind: Rating['kind'],
  targetId: number,
  { extraInfo, ...scores }: { extraInfo: string } & Record<string, number | string>,
) {
  if (!isVerified(student) || !world.education.studentIdsIn(kind, targetId).includes(student.id)) throw forbidden();
  world.education.rate(student.id, kind, targetId, scores as Rating['scores'], extraInfo);
}

/** Courses and universities. */
export function educationRoutes({ get, post }: Router) {
  get('/api/course/:id', ({ world, student, params }) =>
    courseView(world, student, findById(world.education.courses, params.id)),
  );
  get('/api/course/:id/events', ({ world, student, params, request }) => {
    const course = findById(world.education.courses, params.id);
    return world.education.rounds
      .filter(({ courseId }) => courseId === course.id)
      .map((round) => roundView(student, course, round, originOf(request)));
  });
  get('/api/institution/:id', ({ world, student, params }) =>
    institutionView(world, student, findById(institutions, params.id)),
  );
  get('/api/institution/:id/zelClubs', ({ world, student, params, query }) =>
    page(
      world.clubs
        .listedFor(student.id)
        .filter(({ institutionId }) => institutionId === Number(params.id))
        .map((club) => clubView(world, student, club)),
      query,
    ),
  );

  const listStudents = (path: string, kind: Rating['kind']) =>
    get(path, ({ world, student, params, query }) => {
      const others = world.education.studentIdsIn(kind, Number(params.id)).filter((id) => id !== student.id);
      return page(studentSummaries(world, student, others), query);
    });
  listStudents('/api/course/:id/getStudentsWithCourse', 'course');
  listStudents('/api/institution/:id/getStudentsWithInstitution', 'institution');

  post('/api/course/rate', courseRating, ({ body: { course, ...rating }, ...call }) =>
    rate(call, 'course', course.courseId, rating),
  );
  post('/api/institution/rate', institutionRating, ({ body: { institution, ...rating }, ...call }) =>
    rate(call, 'institution', institution.institutionId, rating),
  );
}
