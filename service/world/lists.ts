import en from '../../src/i18n/en/general.json';
import sv from '../../src/i18n/sv/general.json';
import type { Hobby, Program } from './types';

/** The reference lists carry the ids for which the app has texts. */
export const hobbies: Hobby[] = Object.entries(en.tagList)
  .filter(([id]) => Number(id) > 0)
  .map(([id, hobbyName]) => ({
    id: Number(id),
    hobbyId: Number(id),
    hobbyName,
    image: `/media/hobby/${id}.svg`,
    description: hobbyName,
  }));

export const characteristics = Object.entries(sv.characteristics).map(([id, characteristicName]) => ({
  id: Number(id),
  characteristicName,
}));

export const metadata = Object.entries(sv.metadata)
  .map(([id, metadataName]) => ({
    id: Number(id),
    metadataId: Number(id),
    metadataName,
    metadataNameEn: en.metadata[id as keyof typeof en.metadata],
  }))
  .sort((a, b) => a.metadataName.localeCompare(b.metadataName, 'sv'));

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

export const institutions = [
  { id: 1, institutionName: 'Umeå universitet' },
  { id: 2, institutionName: 'Kungliga Tekniska Högskolan' },
  { id: 4, institutionName: 'Lunds universitet' },
  { id: 7, institutionName: 'Göteborgs universitet' },
  { id: 11, institutionName: 'Stockholms universitet' },
  { id: 35, institutionName: 'Uppsala universitet' },
  { id: 38, institutionName: 'Linköpings universitet' },
  { id: 8, institutionName: 'Örebro universitet' },
];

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

export const programs: Program[] = institutions.flatMap(({ id: institutionId }, place) =>
  PROGRAMS.map(([titleSv, titleEn], index) => ({
    id: place * PROGRAMS.length + index + 1,
    titleSv,
    titleEn,
    programCode: `${institutionId}-${index + 1}`,
    institutionId,
  })),
);

export const courses = [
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
].map(([titleSv, titleEn], index) => ({ id: index + 1, courseId: index + 1, titleSv, titleEn }));
