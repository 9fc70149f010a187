import type { Course, Rating } from '../world/education';
import { institutions } from '../world/lists';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { eventView } from './events';
import { studentSummaries } from './summaries';

const CRITERIA = {
  course: ['difficulty', 'teacher', 'whatLearnt', 'tempo', 'funny'],
  institution: ['businessConnection', 'facilities', 'brigades', 'accomodation', 'social'],
};

const average = (numbers: number[]) =>
  numbers.length ? numbers.reduce((sum, number) => sum + number, 0) / numbers.length : 0;

function ratingFields(world: World, viewer: Student, kind: Rating['kind'], id: number) {
  const ratings = world.education.ratings.filter((rating) => rating.kind === kind && rating.targetId === id);
  const averages = CRITERIA[kind].map((name) => {
    const key = `average${name[0].toUpperCase()}${name.slice(1)}Score`;
    return [key, average(ratings.map(({ scores }) => scores[name] ?? 0))] as const;
  });
  const prefix = kind === 'course' ? 'Course' : 'Institution';
  return {
    ...Object.fromEntries(averages),
    averageScore: average(averages.map(([, score]) => score)),
    [`numberOf${prefix}Ratings`]: ratings.length,
    [`${kind}Ratings`]: ratings.map(({ id: ratingId, extraInfo, studentId }) => ({
      id: ratingId,
      extraInfo,
      student: studentSummaries(world, viewer, [studentId])[0],
    })),
    hasRated: ratings.some(({ studentId }) => studentId === viewer.id),
  };
}

export const studentIdsInCourse = (world: World, courseId: number) =>
  world.students.all
    .filter(({ courses }) => courses.some((course) => course.courseId === courseId))
    .map(({ id }) => id);

export const studentIdsInInstitution = (world: World, institutionId: number) =>
  world.students.all.filter((student) => student.institutionId === institutionId).map(({ id }) => id);

export function courseView(world: World, viewer: Student, course: Course) {
  const readers = studentIdsInCourse(world, course.id);
  return {
    ...course,
    courseId: course.id,
    title: course.titleSv,
    credits: 7.5,
    creditSystem: 'HP',
    description: `Kursen ger grunderna i ${course.titleSv.toLowerCase()}.`,
    institution: institutions.find(({ id }) => id === course.institutionId),
    ...ratingFields(world, viewer, 'course', course.id),
    hasRead: readers.includes(viewer.id),
    relatedStudents: studentSummaries(world, viewer, readers.slice(0, 20)),
    numberOfCourseEvents: 0,
    relatedCourses: [],
  };
}

export function institutionView(world: World, viewer: Student, institution: (typeof institutions)[number]) {
  const students = studentIdsInInstitution(world, institution.id);
  const clubIds = world.clubs.all.filter(({ institutionId }) => institutionId === institution.id).map(({ id }) => id);
  return {
    ...institution,
    pictureUrl: `/resources/assets/img/institution/${institution.id}.jpg`,
    pictureDescription: institution.institutionName,
    description: `${institution.institutionName} har utbildningar på alla nivåer.`,
    ...ratingFields(world, viewer, 'institution', institution.id),
    hasRead: students.includes(viewer.id),
    relatedStudents: studentSummaries(world, viewer, students.slice(0, 20)),
    zelEvents: world.events
      .listedFor(viewer.id)
      .filter(({ clubId }) => clubId && clubIds.includes(clubId))
      .map((event) => eventView(world, viewer, event)),
  };
}
