import { Area } from './area';
import { createCourses } from './lists';
import { inDays } from './time';

export interface Course {
  id: number;
  courseCode: string;
  titleSv: string;
  titleEn: string;
  institutionId: number;
  description?: { sv: string; en: string };
}

/** One dated offering of a course. */
export interface CourseRound {
  id: number;
  courseId: number;
  applicationLast: string;
  start: string;
  end: string;
  isRemote: boolean;
  /** It has a page of its own at the admissions portal. */
  isListed: boolean;
}

export interface Rating {
  id: number;
  studentId: number;
  kind: 'course' | 'institution';
  targetId: number;
  extraInfo: string;
  scores: Record<string, number>;
}

/** What is rated, in the words of the app's rating model. */
export const CRITERIA = {
  course: ['difficulty', 'teacher', 'whatLearnt', 'tempo', 'funny'],
  institution: ['businessConnection', 'facilities', 'brigades', 'accomodation', 'social'],
};

const OPINIONS = [
  'Bästa jag har läst. Gör övningarna i tid, så går det av sig själv!',
  '',
  'Helt okej, men börja plugga tidigt.',
  '',
  'Lite rörigt i början. Läraren räddade allt.',
];

/** Courses have three rounds, one, two or none; the second is always closed. */
const createRounds = (courses: Course[]): CourseRound[] =>
  courses.flatMap(({ id: courseId, description }, index) =>
    Array.from({ length: description ? [3, 1, 2, 0][index % 4] : 0 }, (_, round) => ({
      id: courseId * 10 + round,
      courseId,
      applicationLast: inDays(round === 1 ? -12 : 25 + round * 90, 23),
      start: inDays(60 + round * 120, 8),
      end: inDays(130 + round * 120, 17),
      isRemote: round === 2,
      isListed: round !== 1,
    })),
  );

/** Courses, and what students think of them and of their universities. */
export class Education extends Area {
  courses = createCourses();
  rounds = createRounds(this.courses);
  /** Newest first. */
  ratings: Rating[] = [];

  /** The first student still has most of it to do. */
  override fill() {
    for (const { id, courses, institutionId } of this.world.students.all) {
      for (const [place, { courseId }] of courses.entries()) {
        if ((id + place) % 3 === 0) this.rate(id, 'course', courseId, ...this.opinionOf(id + place, 'course'));
      }
      if (institutionId && id % 4 !== 1) {
        this.rate(id, 'institution', institutionId, ...this.opinionOf(id, 'institution'));
      }
    }
  }

  private opinionOf = (number: number, kind: Rating['kind']) =>
    [
      Object.fromEntries(CRITERIA[kind].map((name, index) => [name, 2 + ((number * 7 + index * 3) % 4)])),
      OPINIONS[number % OPINIONS.length],
    ] as const;

  of = (kind: Rating['kind'], id: number) =>
    this.ratings.filter((rating) => rating.kind === kind && rating.targetId === id);

  /** A second rating takes the place of the first. */
  rate(studentId: number, kind: Rating['kind'], targetId: number, scores: Rating['scores'], extraInfo: string) {
    const first = this.of(kind, targetId).find((rating) => rating.studentId === studentId);
    this.ratings = this.ratings.filter((rating) => rating !== first);
    this.ratings.unshift({ id: this.world.nextId(), studentId, kind, targetId, extraInfo, scores });
  }

  studentIdsIn = (kind: Rating['kind'], id: number) =>
    this.world.students.all
      .filter(({ courses, institutionId }) =>
        kind === 'course' ? courses.some(({ courseId }) => courseId === id) : institutionId === id,
      )
      .map((student) => student.id);
}
