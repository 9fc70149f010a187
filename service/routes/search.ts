/*
 * Answers searches over students, companies, clubs and study programs. Names are compared with the
 * query by isFound, except for students, whom world.students.search picks out itself. The matches
 * are then shaped into views or summaries. The mention and company routes answer with plain
 * arrays, the others with pages.
 */
import { page } from '../http';
import type { Router } from '../router';
import { clubView } from '../views/clubs';
import { searchResults } from '../views/search';
import { companySummary, studentSummaries } from '../views/summaries';
import { isFound } from '../world/isFound';
import { institutions, programs } from '../world/lists';

export function searchRoutes({ get }: Router) {
  get('/api/search/v4', ({ world, student, query }) => {
    // Splitting an empty text gives one empty entry, so the filter is needed to make a missing
    // entityTypes an empty list. It also turns 'A,,B' into A and B.
    const kinds = (query.entityTypes ?? '').split(',').filter(Boolean);
    // The query is bound in here, so searchResults has only to hand over the names it wants
    // compared.
    return page(
      searchResults(world, student, kinds, (...names) => isFound(query.q, ...names)),
      query,
    );
  });

  get('/api/search/zelProgram', ({ query }) => {
    const { q, institutionId } = query;
    // The institution counts only when its number is above 0. A missing one becomes NaN and '0'
    // stays 0, so both let every program by, while '3' keeps those of institution 3.
    const found = programs
      .filter(({ titleSv, titleEn }) => isFound(q, titleSv, titleEn))
      .filter((program) => !(Number(institutionId) > 0) || program.institutionId === Number(institutionId))
      .map((program) => ({ ...program, institution: institutions.find(({ id }) => id === program.institutionId) }));
    return page(found, query);
  });

  // People and companies are brought to one shape, told apart by `type`, because their ids may
  // coincide.
  get('/api/test/mentions/get', ({ world, student, query }) => {
    const people = world.students
      .search(query.q)
      .filter(({ id }) => id !== student.id)
      .map(({ id, firstName, lastName, pictureUrl }) => ({
        id,
        name: `${firstName} ${lastName}`,
        type: 'user',
        pictureUrl,
      }));
    const companies = world.companies.all
      .filter(({ name }) => isFound(query.q, name))
      .map(companySummary)
      .map(({ id, companyName, pictureUrl }) => ({ id, name: companyName, type: 'company', pictureUrl }));
    // People come first and the cut follows, so six people leave room for two companies, and eight
    // or more leave none.
    return [...people, ...companies].slice(0, 8);
  });

  get('/api/student/search2', ({ world, student, query }) => {
    const ids = world.students.search(query.q).map(({ id }) => id);
    // The student is taken out before paging, so the page is not one entry short.
    return page(
      studentSummaries(world, student, ids).filter(({ id }) => id !== student.id),
      query,
    );
  });
  get('/api/search/company', ({ world, query }) =>
    world.companies.all.filter(({ name }) => isFound(query.q, name)).map(companySummary),
  );
  get('/api/search/zelClub', ({ world, student, query }) =>
    page(
      world.clubs
        .listedFor(student.id)
        .filter(({ name }) => isFound(query.q, name))
        .map((club) => clubView(world, student, club)),
      query,
    ),
  );
}
