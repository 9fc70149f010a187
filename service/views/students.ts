/*
 * Builds a student's profile and some smaller facts around it. studentView starts from ownView
 * when viewers look at themselves, adds the summary that others see too, and then collects
 * hobbies, traits, courses and boards from the world. relatedStudentIds suggests named students
 * who have no friendship with the given one, not even an unanswered request, with the same
 * institution first and then by id.
 */
import { characteristics, hobbies, hobbyIn, institutions, programs } from '../world/lists';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { boardView } from './posts';
import { studentSummaries, studentSummary } from './summaries';

const VERIFIED = ['ACTIVE', 'YOUNG_PROFESSIONAL', 'PROFESSIONAL'];
export const isVerified = ({ studentStatus }: Student) => VERIFIED.includes(studentStatus);

/** Those one may want to know, from the own university first. */
export const relatedStudentIds = (world: World, student: Student) =>
  world.students.all
    .filter(({ id, firstName }) => id !== student.id && firstName && !world.buddies.friendship(student.id, id))
    .sort(
      (a, b) =>
        Number(b.institutionId === student.institutionId) - Number(a.institutionId === student.institutionId) ||
        a.id - b.id,
    )
    .map(({ id }) => id);

/**
 * Computed anew on each call: 3 buddies and 2 entries of given traits make 40 + 30 + 30 = 100.
 */
export const zelCoins = (world: World, id: number) =>
  40 + world.buddies.idsOf(id).length * 10 + world.buddies.traitsGivenTo(id).length * 15;

function givenTraits(world: World, id: number) {
  const givers = world.buddies.traitsGivenTo(id);
  return characteristics
    .map((characteristic) => {
      const count = givers.filter(({ characteristicIds }) => characteristicIds.includes(characteristic.id)).length;
      // The percentage is a fraction of the givers: 3 of 4 gives 0.75. Without givers the division
      // yields NaN, but the count is then 0 and the filter below drops the entry.
      return { characteristic, count, percentage: count / givers.length };
    })
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.count - a.count);
}

/** All that a profile shows; another's contact details and papers stay with their owner. */
export function studentView(world: World, viewer: Student, student: Student) {
  const { id } = student;
  const isOwn = viewer.id === id;
  // Accounts that are gone fall out of these lists, while numberOfCharacteristicGivers counts the
  // ids and can therefore be higher than the list is long.
  const summaries = (ids: number[]) => studentSummaries(world, viewer, ids);
  const boards = world.posts.boardsOf(id).map((board) => boardView(world, viewer, board));
  const giverIds = world.buddies.traitsGivenTo(id).map(({ giverStudentId }) => giverStudentId);
  // Keeps the order in which the student has the hobbies. zelCloudNames relies on it: the first
  // gets a load of 4, the next 3 and so on.
  const studentHobbies = student.hobbyIds.flatMap((hobbyId) => hobbies.filter((hobby) => hobby.hobbyId === hobbyId));
  // ownView is spread first so that the shared fields win over anything of the same name in the
  // student's info. Courses that are not visible appear only to their owner.
  return {
    ...(isOwn ? ownView(world, student) : {}),
    ...studentSummary(world, viewer, id),
    studentStatus: student.studentStatus,
    numberOfBuddies: world.buddies.idsOf(id).length,
    relatedHobbyStudents: summaries(
      world.students.all
        .filter((other) => other.id !== id && other.hobbyIds.some((hobby) => student.hobbyIds.includes(hobby)))
        .slice(0, 10)
        .map((other) => other.id),
    ),
    studentVisits: summaries(student.visitorStudentIds).map((visitor) => ({ visitor })),
    studentHobbies,
    characteristics: characteristics.filter((trait) => student.characteristicIds.includes(trait.id)),
    topGivenCharacteristics: givenTraits(world, id),
    characteristicGivers: summaries(giverIds),
    numberOfCharacteristicGivers: giverIds.length,
    loggedInHasGivenCharacteristic: giverIds.includes(viewer.id),
    inspirationCollections: boards,
    numberOfInspirations: boards.reduce((sum, board) => sum + board.inspirations.length, 0),
    workExperiences: student.workExperiences,
    studentCourses: student.courses
      .filter(({ visible }) => isOwn || visible)
      .map(({ courseId, ...flags }) => {
        const course = world.education.courses.find((entry) => entry.id === courseId);
        // courseId is set last, so it is there even when no course is found.
        return { ...flags, course: { ...course, courseId } };
      }),
    institutions: institutions.filter((institution) => institution.id === student.institutionId),
    expectedExam: student.expectedExam,
    program: student.program,
    zelProgram: programs.find((program) => program.id === student.zelProgramId) ?? null,
    zelCoins: zelCoins(world, id),
    zelCloudNames: studentHobbies.map(({ id }, index) => ({ name: hobbyIn(viewer.language, id), load: 4 - index })),
  };
}

/**
 * Used only when viewer and student are the same, which is why the student is also passed as the
 * viewer of the summaries. The pending list holds requests received, not those the student has
 * sent.
 */
const ownView = (world: World, student: Student) => ({
  ...student.info,
  email: student.email,
  takenTours: student.takenTours,
  inviteCodes: [],
  allowedToChangeRestrictedFields: student.allowedToChangeRestrictedFields,
  hasChangedRestrictedFields: student.hasChangedRestrictedFields,
  notApprovedBuddiesResponses: world.buddies.friendships
    .filter(({ friendStudentId, approved }) => friendStudentId === student.id && !approved)
    .map(({ requesterStudentId }) => ({
      friend: studentSummary(world, student, student.id),
      requester: studentSummary(world, student, requesterStudentId),
    })),
});
