import type { Company } from '../world/companies';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { boardView } from './posts';
import { companySummary } from './summaries';

export function companyView(world: World, viewer: Student, company: Company) {
  const interests = world.companies.interests.filter(({ companyId }) => companyId === company.id);
  const own = interests.find(({ studentId }) => studentId === viewer.id);
  return {
    ...companySummary(company),
    about: company.about,
    numberOfEmployees: company.employees,
    headquarters: company.headquarters,
    founded: company.founded,
    homepage: 'www.example.com',
    numberOfFollowers: interests.filter(({ following }) => following).length,
    numberOfZelPosts: world.posts.all.filter((post) => post.kind === 'COMPANY_POST' && post.companyId === company.id)
      .length,
    loggedInStudentFollowing: own?.following ?? false,
    loggedInStudentGenuineInterest: own?.genuineInterest ?? false,
    inspirationCollections: world.posts.boards
      .filter(({ companyId }) => companyId === company.id)
      .map((board) => boardView(world, viewer, board)),
  };
}
