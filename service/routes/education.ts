import { badRequest } from '../errors';
import { type Call, findById, page } from '../http';
import type { Router } from '../router';
import { clubView, companyView } from '../views/campus';
import { courseView, institutionView, studentIdsInCourse, studentIdsInInstitution } from '../views/education';
import { studentSummaries } from '../views/summaries';
import { institutions } from '../world/lists';
import type { CompanyInterest, Rating } from '../world/types';

type RatingForm = Record<string, number> & {
  extraInfo: string;
  course?: { courseId: number };
  institution?: { institutionId: number };
};

/** Courses, universities and employers. */
export function educationRoutes({ get, post }: Router) {
  get('/api/course/:id', ({ world, student, params }) =>
    courseView(world, student, findById(world.courses, params.id)),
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
        .filter(({ institutionId }) => institutionId === Number(params.id))
        .map((club) => clubView(world, student, club)),
      query,
    ),
  );
  get('/api/institution/:id/getStudentsWithInstitution', ({ world, student, params, query }) =>
    page(studentSummaries(world, student, studentIdsInInstitution(world, Number(params.id))), query),
  );

  const rating = (kind: Rating['kind']) =>
    post(`/api/${kind}/rate`, ({ world, student, body }: Call<RatingForm>) => {
      const { extraInfo, course, institution, ...scores } = body;
      const targetId = Number(course?.courseId ?? institution?.institutionId);
      if (!targetId) throw badRequest('TARGET');
      world.ratings = world.ratings.filter(
        (entry) => entry.studentId !== student.id || entry.kind !== kind || entry.targetId !== targetId,
      );
      world.ratings.unshift({ id: world.nextId(), studentId: student.id, kind, targetId, extraInfo, scores });
    });
  rating('course');
  rating('institution');

  get('/api/company/:id', ({ world, student, params }) =>
    companyView(world, student, findById(world.companies, params.id)),
  );
  get('/api/company/:id/allZelEvents', ({ query }) => page([], query));
  get('/api/student/userCompanies', ({ world, student }) =>
    world.companies
      .map((company) => companyView(world, student, company))
      .filter((company) => company.loggedInStudentFollowing || company.loggedInStudentGenuineInterest),
  );
  post(
    '/api/company/follow',
    ({ world, student, body }: Call<Omit<CompanyInterest, 'companyId'> & { company: { companyId: number } }>) => {
      const companyId = Number(body.company.companyId);
      world.companyInterests = world.companyInterests.filter(
        (entry) => entry.studentId !== student.id || entry.companyId !== companyId,
      );
      const { following, genuineInterest } = body;
      world.companyInterests.push({ studentId: student.id, companyId, following, genuineInterest });
    },
  );
}
