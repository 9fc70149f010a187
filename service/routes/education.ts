import * as v from 'valibot';
import { type Call, findById, page } from '../http';
import type { Router } from '../router';
import { id, text } from '../schemas';
import { clubView } from '../views/clubs';
import { courseView, institutionView, studentIdsInCourse, studentIdsInInstitution } from '../views/education';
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

/** A second rating takes the place of the first. */
function rate({ world, student }: Pick<Call, 'world' | 'student'>, rating: Omit<Rating, 'id' | 'studentId'>) {
  const { education } = world;
  education.ratings = education.ratings.filter(
    ({ studentId, kind, targetId }) => studentId !== student.id || kind !== rating.kind || targetId !== rating.targetId,
  );
  education.ratings.unshift({ id: world.nextId(), studentId: student.id, ...rating });
}

/** Courses and universities. */
export function educationRoutes({ get, post }: Router) {
  get('/api/course/:id', ({ world, student, params }) =>
    courseView(world, student, findById(world.education.courses, params.id)),
  );
  get('/api/course/:id/events', () => []);
  get('/api/course/:id/getStudentsWithCourse', ({ world, student, params, query }) =>
    page(studentSummaries(world, student, studentIdsInCourse(world, Number(params.id))), query),
  );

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
  get('/api/institution/:id/getStudentsWithInstitution', ({ world, student, params, query }) =>
    page(studentSummaries(world, student, studentIdsInInstitution(world, Number(params.id))), query),
  );

  post('/api/course/rate', courseRating, ({ body: { course, extraInfo, ...scores }, ...call }) =>
    rate(call, { kind: 'course', targetId: course.courseId, extraInfo, scores }),
  );
  post('/api/institution/rate', institutionRating, ({ body: { institution, extraInfo, ...scores }, ...call }) =>
    rate(call, { kind: 'institution', targetId: institution.institutionId, extraInfo, scores }),
  );
}
