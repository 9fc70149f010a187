import * as v from 'valibot';
import { findById } from '../http';
import type { Router } from '../router';
import { id } from '../schemas';
import { companyView } from '../views/companies';

/** Employers. */
export function companyRoutes({ get, post }: Router) {
  get('/api/company/:id', ({ world, student, params }) =>
    companyView(world, student, findById(world.companies.all, params.id)),
  );
  get('/api/student/userCompanies', ({ world, student }) =>
    world.companies.all
      .map((company) => companyView(world, student, company))
      .filter((company) => company.loggedInStudentFollowing || company.loggedInStudentGenuineInterest),
  );
  post(
    '/api/company/follow',
    v.object({ company: v.object({ companyId: id }), following: v.boolean(), genuineInterest: v.boolean() }),
    ({ world, student, body }) => {
      const { id: companyId } = findById(world.companies.all, body.company.companyId);
      world.companies.interests = world.companies.interests.filter(
        (entry) => entry.studentId !== student.id || entry.companyId !== companyId,
      );
      const { following, genuineInterest } = body;
      world.companies.interests.push({ studentId: student.id, companyId, following, genuineInterest });
    },
  );
}
