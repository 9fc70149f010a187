/*
 * Builds the reference lists of the service: hobbies, characteristics, metadata, counties,
 * universities, programmes and courses. Some come from the app's own translation files, keyed by
 * the ids used there, and the others from tables written out here. The lists are computed once
 * when the module loads, and the later ones build on the earlier: institutions come from the
 * university table, campuses are the first eight of them, and programmes and courses point to
 * institutions by id. Courses are the exception, made afresh at each call.
 */
import en from '../../src/i18n/en/general.json';
import sv from '../../src/i18n/sv/general.json';
import type { Course } from './education';

/**
 * One programme at one university. The same title comes back at every university under another id
 * and code.
 */
export interface Program {
  id: number;
  titleSv: string;
  titleEn: string;
  programCode: string;
  institutionId: number;
}

/** The reference lists carry the ids for which the app has texts. */
export const hobbies = Object.entries(en.tagList)
  .filter(([id]) => Number(id) > 0)
  .map(([id, hobbyName]) => ({
    id: Number(id),
    hobbyId: Number(id),
    hobbyName,
    image: `/media/hobby/${id}.svg`,
    ...Object.fromEntries([1, 2, 3, 4].map((place) => [`exampleImgUrl${place}`, `/media/photo/${id}${place}.svg`])),
    description: hobbyName,
  }));

/** Words that the app shows as they come, so the service says them in the reader's language. */
export const hobbyIn = (language: string, id: number) =>
  Object.entries((language === 'en' ? en : sv).tagList).find(([key]) => Number(key) === id)?.[1] ?? '';

/**
 * Named in Swedish only, whatever the reader's language, unlike hobbyIn.
 */
export const characteristics = Object.entries(sv.characteristics).map(([id, characteristicName]) => ({
  id: Number(id),
  characteristicName,
}));

/**
 * Sorted by the Swedish alphabet, so names in å, ä and ö come after z. The English name is looked
 * up under the same key, and the cast only quiets the compiler: a key that the English file lacks
 * gives undefined.
 */
export const metadata = Object.entries(sv.metadata)
  .map(([id, metadataName]) => ({
    id: Number(id),
    metadataId: Number(id),
    metadataName,
    metadataNameEn: en.metadata[id as keyof typeof en.metadata],
  }))
  .sort((a, b) => a.metadataName.localeCompare(b.metadataName, 'sv'));

/**
 * The id is the place in the list, counted from 1: Blekinge is 1 and Östergötland 21. A name put
 * in between moves the ids of all that follow.
 */
export const counties = [
  'Blekinge',
  'Dalarna',
  'Gotland',
  'Gävleborg',
  'Halland',
  'Jämtland',
  'Jönköping',
  'Kalmar',
  'Kronoberg',
  'Norrbotten',
  'Skåne',
  'Stockholm',
  'Södermanland',
  'Uppsala',
  'Värmland',
  'Västerbotten',
  'Västernorrland',
  'Västmanland',
  'Västra Götaland',
  'Örebro',
  'Östergötland',
].map((countyName, index) => ({ countyId: index + 1, countyName }));

/**
 * The ids are written out and don't follow the order, but the order counts too: the first eight
 * rows become the campuses, and the place of a row goes into the ids of its programmes.
 */
const UNIVERSITIES: [id: number, name: string][] = [
  [1, 'Umeå universitet'],
  [2, 'Kungliga Tekniska Högskolan'],
  [4, 'Lunds universitet'],
  [7, 'Göteborgs universitet'],
  [11, 'Stockholms universitet'],
  [35, 'Uppsala universitet'],
  [38, 'Linköpings universitet'],
  [8, 'Örebro universitet'],
  [25, 'Blekinge tekniska högskola'],
  [34, 'Chalmers tekniska högskola'],
  [22, 'Ersta Sköndal högskola'],
  [31, 'Försvarshögskolan'],
  [19, 'Högskolan Dalarna'],
  [12, 'Högskolan i Borås'],
  [21, 'Högskolan i Gävle'],
  [3, 'Högskolan i Halmstad'],
  [20, 'Högskolan i Skövde'],
  [23, 'Högskolan Kristianstad'],
  [13, 'Högskolan Väst'],
  [57, 'Jönköping University'],
  [5, 'Karlstads universitet'],
  [29, 'Karolinska Institutet'],
  [18, 'Linnéuniversitetet'],
  [9, 'Luleå tekniska universitet'],
  [48, 'Malmö universitet'],
  [10, 'Mittuniversitetet'],
  [17, 'Mälardalens universitet'],
  [37, 'Röda korsets högskola'],
  [24, 'Sveriges lantbruksuniversitet'],
  [16, 'Södertörns högskola'],
];

export const institutions = UNIVERSITIES.map(([id, institutionName]) => ({
  id,
  institutionId: id,
  institutionName,
  smallImageUrl: `/media/institution/${id}.svg`,
}));

/** The universities at which the ready-made students, clubs and courses are. */
export const campuses = institutions.slice(0, 8);

/**
 * Each of these is offered at every university. A new row changes the programme ids of all
 * universities but the first, since their number is a factor in the id.
 */
const PROGRAMS: [sv: string, en: string][] = [
  ['Civilingenjör i datateknik', 'Computer Science and Engineering'],
  ['Ekonomie kandidat', 'Business Administration'],
  ['Juristprogrammet', 'Law'],
  ['Läkarprogrammet', 'Medicine'],
  ['Psykologprogrammet', 'Psychology'],
  ['Ämneslärarprogrammet', 'Teacher Education'],
  ['Miljövetarprogrammet', 'Environmental Science'],
  ['Sjuksköterskeprogrammet', 'Nursing'],
];

/**
 * Ids run on from university to university, while codes build on the university's own id. Law in
 * Lund has place 2, institution 4 and index 2, which gives id 2 * 8 + 2 + 1 = 19 and code ZP403.
 */
export const programs: Program[] = institutions.flatMap(({ id: institutionId }, place) =>
  PROGRAMS.map(([titleSv, titleEn], index) => ({
    id: place * PROGRAMS.length + index + 1,
    titleSv,
    titleEn,
    programCode: `ZP${institutionId * 100 + index + 1}`,
    institutionId,
  })),
);

/**
 * The last row is the one left without a description, so a row added at the end takes over that
 * part.
 */
const COURSES: [sv: string, en: string][] = [
  ['Grundläggande programmering', 'Introduction to Programming'],
  ['Linjär algebra', 'Linear Algebra'],
  ['Statistik och sannolikhet', 'Statistics and Probability'],
  ['Marknadsföring', 'Marketing'],
  ['Organisation och ledarskap', 'Organisation and Leadership'],
  ['Folkrätt', 'International Law'],
  ['Socialpsykologi', 'Social Psychology'],
  ['Hållbar utveckling', 'Sustainable Development'],
  ['Svensk litteratur', 'Swedish Literature'],
  ['Entreprenörskap', 'Entrepreneurship'],
  ['Akademiskt skrivande', 'Academic Writing'],
  ['Kartritning för nybörjare', 'Map Drawing for Beginners'],
];

/** Of the last course nothing is known but its name. */
const descriptionOf = (sv: string, en: string) => ({
  sv: `Kursen ger grunderna i ${sv.toLowerCase()}. Vi möts i små grupper, läser, räknar och diskuterar, och varje vecka avslutas med en övning som du lämnar in. Kursen examineras med ett projekt och en skriftlig tentamen. Den som vill läsa vidare kan söka fortsättningskursen direkt efteråt.`,
  en: `The course teaches the basics of ${en.toLowerCase()}. We meet in small groups, read, calculate and discuss, and every week ends with an exercise that you hand in. The course is examined by a project and a written exam. Those who want more can apply for the continuation course right afterwards.`,
});

/**
 * Courses go round the campuses in turn. Svensk litteratur has index 8, and 8 % 8 = 0 puts it at
 * the first campus, with id 9 and code ZK109. Each call returns new objects, so changes to one set
 * don't reach another.
 */
export const createCourses = (): Course[] =>
  COURSES.map(([titleSv, titleEn], index) => ({
    id: index + 1,
    courseCode: `ZK${101 + index}`,
    titleSv,
    titleEn,
    institutionId: campuses[index % campuses.length].id,
    description: index < COURSES.length - 1 ? descriptionOf(titleSv, titleEn) : undefined,
  }));
