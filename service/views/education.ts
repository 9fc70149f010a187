import { type Course, type CourseRound, CRITERIA, type Rating } from '../world/education';
import { campuses, institutions } from '../world/lists';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { eventView } from './events';
import { studentSummaries, studentSummary } from './summaries';

/** To so many decimals. */
const average = (numbers: number[], decimals: number) => {
  const exact = numbers.reduce((sum, number) => sum + number, 0) / (numbers.length || 1);
  return Math.round(exact * 10 ** decimals) / 10 ** decimals;
};

function ratingFields(world: World, viewer: Student, kind: Rating['kind'], id: number) {
  const ratings = world.education.of(kind, id);
  const averages = CRITERIA[kind].map((name) => {
    const key = `average${name[0].toUpperCase()}${name.slice(1)}Score`;
    const scores = ratings.map((rating) => rating.scores[name]);
    return [key, average(scores, 1)] as const;
  });
  const prefix = kind === 'course' ? 'Course' : 'Institution';
  const studentIds = world.education.studentIdsIn(kind, id);
  return {
    ...Object.fromEntries(averages),
    averageScore: average(
      averages.map(([, score]) => score),
      2,
    ),
    [`numberOf${prefix}Ratings`]: ratings.length,
    [`${kind}Ratings`]: ratings.map(({ id: ratingId, extraInfo, studentId }) => ({
      id: ratingId,
      extraInfo,
      student: studentSummary(world, viewer, studentId),
    })),
    hasRated: ratings.some(({ studentId }) => studentId === viewer.id),
    hasRead: studentIds.includes(viewer.id),
    relatedStudents: studentSummaries(world, viewer, studentIds.filter((other) => other !== viewer.id).slice(0, 20)),
  };
}

/** The app shows these words as they come. */
const WORDS = {
  sv: {
    level: 'Grundnivå',
    onSite: 'På plats',
    remote: 'Distans',
    language: 'Svenska',
    daytime: 'Dagtid',
    evenings: 'Kvällar',
    terms: ['Vårterminen', 'Höstterminen'],
    requirements:
      'Grundläggande behörighet samt Matematik 3b eller 3c och Engelska 6.\n\nDu ska också ha läst minst 30 högskolepoäng, varav 7,5 i samma ämne. Den som saknar betyg kan ansöka om dispens och beskriver då i ett brev vad som ger motsvarande kunskaper.',
  },
  en: {
    level: 'First cycle',
    onSite: 'On site',
    remote: 'Remote',
    language: 'Swedish',
    daytime: 'Daytime',
    evenings: 'Evenings',
    terms: ['Spring', 'Autumn'],
    requirements:
      'General entry requirements, Mathematics 3b or 3c and English 6.\n\nYou also need at least 30 credits, 7.5 of them in the same subject. Without grades you can apply for an exemption and tell in a letter what gave you the same knowledge.',
  },
};
const languageOf = ({ language }: Student) => (language === 'en' ? 'en' : 'sv');

const titleOf = (viewer: Student, { titleSv, titleEn }: Course) => (languageOf(viewer) === 'en' ? titleEn : titleSv);
const placeOf = ({ institutionId }: Course) => institutions.find(({ id }) => id === institutionId);
/** Most schools begin with their city. */
const cityOf = (course: Course) =>
  placeOf(course)?.institutionName.replace('Kungliga', 'Stockholm').split(' ')[0].replace(/s$/, '') ?? '';

const courseSummary = (viewer: Student, course: Course) => ({
  id: course.id,
  courseId: course.id,
  courseCode: course.courseCode,
  title: titleOf(viewer, course),
  titleSv: course.titleSv,
  titleEn: course.titleEn,
  institution: placeOf(course),
});

export function courseView(world: World, viewer: Student, course: Course) {
  const words = WORDS[languageOf(viewer)];
  const rounds = world.education.rounds.filter(({ courseId }) => courseId === course.id);
  const related = world.education.courses.filter(({ id, description }) => description && id !== course.id);
  const photo = `/media/photo/${600 + course.id}.svg`;
  return {
    ...courseSummary(viewer, course),
    credits: 7.5,
    creditSystem: 'HP',
    description: course.description?.[languageOf(viewer)],
    ...ratingFields(world, viewer, 'course', course.id),
    numberOfCourseEvents: rounds.length,
    ...(rounds.length > 0 && {
      educationLevel: words.level,
      studyPacePercentages: '50%, 100%',
      studyTypes: rounds.some(({ isRemote }) => isRemote) ? `${words.onSite}, ${words.remote}` : words.onSite,
      languages: words.language,
      studyPlaces: cityOf(course),
      rounds: String(rounds.length),
      elegibilityDescription: words.requirements,
    }),
    relatedCourses: course.description
      ? related.slice(course.id % 5, (course.id % 5) + 4).map((other) => courseSummary(viewer, other))
      : [],
    randomMetadataImage:
      course.id % 2 === 1 && course.description
        ? {
            inspiration: { image: { small: photo, medium: photo, default: photo } },
            wikilinkDisplayName: titleOf(viewer, course),
            tagline: placeOf(course)?.institutionName,
          }
        : undefined,
  };
}

/** `origin` is where the stand-ins of the university's and the portal's pages lie. */
export function roundView(viewer: Student, course: Course, round: CourseRound, origin: string) {
  const words = WORDS[languageOf(viewer)];
  const [year, month] = round.start.split('-');
  return {
    courseEventId: round.id,
    admissionRound: `${words.terms[Number(month) > 6 ? 1 : 0]} ${year}`,
    applicationLast: round.applicationLast,
    startDate: round.start,
    endDate: round.end,
    timeOfStudy: round.isRemote ? words.evenings : words.daytime,
    distance: round.isRemote,
    studyPlace: cityOf(course),
    url: `${origin}/course/${course.courseCode}?round=${round.id}`,
    antagningLink: round.isListed ? `${origin}/portal/se/course/${round.id}` : null,
  };
}

export function institutionView(world: World, viewer: Student, institution: (typeof institutions)[number]) {
  const clubIds = world.clubs.all.filter(({ institutionId }) => institutionId === institution.id).map(({ id }) => id);
  const name = institution.institutionName;
  return {
    ...institution,
    // Nobody has taken a picture of the others yet.
    pictureUrl: campuses.includes(institution) ? `/resources/assets/img/institution/${institution.id}.jpg` : null,
    pictureDescription: name,
    description:
      languageOf(viewer) === 'en'
        ? `${name} offers education at all levels, from foundation years to doctoral studies. The campus has libraries that are open late, three sports halls and more than forty student clubs. New students get a mentor who has been there for a year.`
        : `${name} har utbildningar på alla nivåer, från basår till forskarutbildning. På campus finns bibliotek som håller öppet länge, tre idrottshallar och över fyrtio studentföreningar. Nya studenter får en fadder som redan har hittat runt ett år.`,
    ...ratingFields(world, viewer, 'institution', institution.id),
    zelEvents: world.events
      .listedFor(viewer.id)
      .filter(({ clubId }) => clubId && clubIds.includes(clubId))
      .map((event) => eventView(world, viewer, event)),
  };
}
