/*
 * Searches several kinds of things at once and returns one list. searchResults picks the wanted
 * kinds from KINDS, an empty choice meaning all, lets each build its candidates for the viewer,
 * keeps those whose name or extra words satisfy isMatch and moves the connected ones to the front.
 * The sort is stable, so among the connected and among the rest, results keep the order of KINDS
 * and then of each list.
 */
import { institutions } from '../world/lists';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { studentSummary } from './summaries';

/**
 * The common shape that each kind is reduced to, so that matching and sorting need not know the
 * kind. words and institutionId are used during the search and removed from the results.
 */
interface Found {
  id: number;
  name: string;
  /** What else it is found by. */
  words?: string[];
  imageUrl?: string;
  /** It has to do with whoever searches. */
  connected: boolean;
  active?: boolean;
  institutionId?: number;
}

/** Everything on campus, by the kinds that the app tells apart. */
const KINDS: Record<string, (world: World, viewer: Student) => Found[]> = {
  // Students without a first name are left out. active comes from studentSummary, so that a search
  // hit agrees with the other views of the same student.
  STUDENT: (world, viewer) =>
    world.students.all
      .filter(({ firstName }) => firstName)
      .map(({ id, firstName, lastName, pictureUrl, institutionId }) => ({
        id,
        name: `${firstName} ${lastName}`,
        imageUrl: pictureUrl,
        connected: world.buddies.idsOf(viewer.id).includes(id),
        active: studentSummary(world, viewer, id)?.active,
        institutionId,
      })),
  ZEL_CLUB: (world, viewer) =>
    world.clubs.listedFor(viewer.id).map(({ id, name, logo, institutionId }) => ({
      id,
      name,
      imageUrl: logo.default,
      connected:
        world.clubs.isRunBy(viewer.id, id) ||
        world.memberships.isMember(viewer.id, id) ||
        follows(world, viewer, 'ZEL_CLUB', id),
      institutionId,
    })),
  // The institution is borrowed from the event's club; without a club it stays undefined.
  ZEL_EVENT: (world, viewer) =>
    world.events.listedFor(viewer.id).map((event) => ({
      id: event.id,
      name: event.name,
      imageUrl: event.picture?.default,
      connected: event.promoterStudentIds.includes(viewer.id) || follows(world, viewer, 'ZEL_EVENT', event.id),
      institutionId: world.clubs.find(event.clubId)?.institutionId,
    })),
  // Both titles and the course code go into words, so a Swedish title matches even when the viewer
  // reads English. active means that at least one round of the course exists.
  COURSE: (world, viewer) =>
    world.education.courses.map(({ id, titleSv, titleEn, courseCode, institutionId }) => ({
      id,
      name: viewer.language === 'en' ? titleEn : titleSv,
      words: [titleSv, titleEn, courseCode],
      imageUrl: institutions.find((institution) => institution.id === institutionId)?.smallImageUrl,
      connected: viewer.courses.some(({ courseId }) => courseId === id),
      active: world.education.rounds.some(({ courseId }) => courseId === id),
      institutionId,
    })),
  INSTITUTION: (_, viewer) =>
    institutions.map(({ id, institutionName, smallImageUrl }) => ({
      id,
      name: institutionName,
      imageUrl: smallImageUrl,
      connected: id === viewer.institutionId,
    })),
  COMPANY: (world, viewer) =>
    world.companies.all.map(({ id, name }) => ({
      id,
      name,
      imageUrl: `/media/company/${id}.svg`,
      connected: world.companies.interests.some(
        (interest) => interest.companyId === id && interest.studentId === viewer.id && interest.following,
      ),
    })),
};

/**
 * Declared after KINDS but called only when a search runs, by which time it is set.
 */
const follows = (world: World, { id }: Student, entityType: string, entityId: number) =>
  world.reactions.hasMark(world.reactions.follows, id, { entityType, entityId });

/** What one has to do with comes first. */
export const searchResults = (
  world: World,
  viewer: Student,
  kinds: string[],
  isMatch: (...names: string[]) => boolean,
) =>
  Object.entries(KINDS)
    .filter(([kind]) => kinds.length === 0 || kinds.includes(kind))
    .flatMap(([entityType, list]) =>
      list(world, viewer)
        .filter(({ name, words = [] }) => isMatch(name, ...words))
        .map(({ words, institutionId, ...found }) => {
          const primaryInstitutionName = institutions.find(({ id }) => id === institutionId)?.institutionName;
          return { ...found, entityType, extra: primaryInstitutionName && { primaryInstitutionName } };
        }),
    )
    .sort((a, b) => Number(b.connected) - Number(a.connected));
