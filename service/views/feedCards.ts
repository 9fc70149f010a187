import { institutions } from '../world/lists';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { clubView } from './clubs';
import { courseView } from './education';
import { eventView } from './events';
import { boardView, postView } from './posts';
import { relatedStudentIds, zelCoins } from './students';
import { companySummary, studentSummaries, studentSummary } from './summaries';

type Card = { feedPostType: string; object?: unknown; objects?: unknown[] };

function topList(world: World, viewer: Student, ids: number[]) {
  const best = ids.map((id) => ({ id, zelCoins: zelCoins(world, id) })).sort((a, b) => b.zelCoins - a.zelCoins);
  const [firstPosition, secondPosition, thirdPosition, fourthPosition] = best
    .slice(0, 4)
    .map(({ id, zelCoins }) => ({ ...studentSummary(world, viewer, id), zelCoins }));
  const loggedInPosition = best.findIndex(({ id }) => id === viewer.id) + 1;
  return { firstPosition, secondPosition, thirdPosition, fourthPosition, loggedInPosition };
}

const allIds = (world: World) => world.students.all.filter(({ firstName }) => firstName).map(({ id }) => id);

const courseBuddyIds = (world: World, { id, courses }: Student) =>
  world.students.all
    .filter((other) => other.id !== id && !world.buddies.friendship(id, other.id))
    .filter((other) => other.courses.some(({ courseId }) => courses.some((own) => own.courseId === courseId)))
    .map((other) => other.id);

/** The cards that each page of the feed puts between its posts: people, clubs and companies one may want to know. */
const PAGES: ((world: World, viewer: Student) => Card[])[] = [
  (world, viewer) => [
    {
      feedPostType: 'relatedStudents',
      objects: studentSummaries(world, viewer, relatedStudentIds(world, viewer).slice(0, 8)),
    },
    { feedPostType: 'totalZelCoinsRating', object: topList(world, viewer, allIds(world)) },
  ],
  (world, viewer) => {
    const event = world.events.listedFor(viewer.id).find((entry) => !world.events.isRunBy(viewer.id, entry));
    return [
      { feedPostType: 'relatedCompanies', objects: world.companies.all.map(companySummary) },
      { feedPostType: 'zelEvent', object: event && eventView(world, viewer, event) },
    ];
  },
  (world, viewer) => [
    {
      feedPostType: 'relatedZelClubs',
      objects: world.clubs
        .listedFor(viewer.id)
        .filter(({ id }) => !world.memberships.isMember(viewer.id, id) && !world.clubs.isRunBy(viewer.id, id))
        .map((club) => clubView(world, viewer, club)),
    },
    {
      feedPostType: 'inspirationCollections',
      objects: world.posts.boards
        .filter(({ studentId }) => studentId && studentId !== viewer.id)
        .slice(0, 6)
        .map((board) => boardView(world, viewer, board)),
    },
  ],
  (world, viewer) => {
    const buddy = world.buddies
      .idsOf(viewer.id)
      .find((id) => !world.buddies.traitsGivenTo(id).some(({ giverStudentId }) => giverStudentId === viewer.id));
    return [
      {
        feedPostType: 'courseBuddies',
        objects: studentSummaries(world, viewer, courseBuddyIds(world, viewer).slice(0, 8)),
      },
      ...(buddy ? [{ feedPostType: 'zelTraitStudent', object: studentSummary(world, viewer, buddy) }] : []),
    ];
  },
  (world, viewer) => {
    const institution = institutions.find(({ id }) => id === viewer.institutionId);
    const board = world.posts.boards.find(({ studentId }) => studentId && studentId !== viewer.id);
    const pictures = world.posts.all.filter(({ kind, boardId }) => kind === 'INSPIRATION' && boardId === board?.id);
    const fellows = world.education.studentIdsIn('institution', institution?.id ?? 0);
    return [
      { feedPostType: 'multipleInspirations', objects: pictures.map((post) => postView(world, viewer, post)) },
      ...(fellows.length < 4
        ? []
        : [
            {
              feedPostType: 'institutionZelCoinsRating',
              object: { ...topList(world, viewer, fellows), institution },
            },
          ]),
    ];
  },
  (world, viewer) => [
    {
      feedPostType: 'workExperienceInspirations',
      objects: world.students.all
        .filter(({ id, workExperiences }) => id !== viewer.id && workExperiences.length > 0)
        .slice(0, 6)
        .map(({ id, workExperiences }) => ({ id, student: studentSummary(world, viewer, id), workExperiences })),
    },
    {
      feedPostType: 'coursesNotRated',
      objects: world.education.courses
        .filter(({ id }) => viewer.courses.some(({ courseId }) => courseId === id))
        .map((course) => courseView(world, viewer, course))
        .filter(({ hasRated }) => !hasRated),
    },
  ],
];

export const feedCards = (world: World, viewer: Student, page: number) =>
  (PAGES[page]?.(world, viewer) ?? []).filter(({ object, objects }) => object || objects?.length);
