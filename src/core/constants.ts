import { PixelRatio } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { settings } from '#/platform/settings';
import { windowSize } from '#/platform/window/windowSize';

export { MEMBER_PARAMETERS_ARRAY, MEMBER_PARAMETERS_OBJECT } from './memberParameters';

export const STORAGE_KEY = 'root-m2';

export const SUPPORTED_LANGUAGES = [
  { id: 'en', label: 'English' },
  { id: 'sv', label: 'Svenska' },
] as const;

export const WINDOW_WIDTH = windowSize.width;
export const WINDOW_HEIGHT = windowSize.height;
/** The narrowest phones in use, and texts enlarged in the phone's settings, leave too little room for usual labels. */
export const IS_NARROW = WINDOW_WIDTH / PixelRatio.getFontScale() < 360;
/** As far as known at start, when there may be no window yet: what is drawn asks for the insets when it is drawn. */
export const WINDOW_INSET_TOP = initialWindowMetrics?.insets.top ?? 0;
export const WINDOW_INSET_BOTTOM = initialWindowMetrics?.insets.bottom ?? 0;
export const HEADER_HEIGHT = 56 + WINDOW_INSET_TOP;
export const HEADER_HEIGHT_NO_INSET = 55;
/** What the screen container keeps free for the tab bar. */
export const FOOTER_HEIGHT = 50;
/** Stands on the tab bar while the cart holds something. */
export const CART_BAR_HEIGHT = 50;

/** Where one can study; the label is also what the admissions portal's login is told. */
export const UNIVERSITY_LIST = [
  { id: 25, label: 'Blekinge tekniska högskola' },
  { id: 34, label: 'Chalmers tekniska högskola' },
  { id: 22, label: 'Ersta Sköndal högskola' },
  { id: 31, label: 'Försvarshögskolan' },
  { id: 7, label: 'Göteborgs universitet' },
  { id: 19, label: 'Högskolan Dalarna' },
  { id: 12, label: 'Högskolan i Borås' },
  { id: 21, label: 'Högskolan i Gävle' },
  { id: 3, label: 'Högskolan i Halmstad' },
  { id: 20, label: 'Högskolan i Skövde' },
  { id: 23, label: 'Högskolan Kristianstad' },
  { id: 13, label: 'Högskolan Väst' },
  { id: 57, label: 'Jönköping University' },
  { id: 5, label: 'Karlstads universitet' },
  { id: 29, label: 'Karolinska Institutet' },
  { id: 2, label: 'Kungliga Tekniska Högskolan' },
  { id: 38, label: 'Linköpings universitet' },
  { id: 18, label: 'Linnéuniversitetet' },
  { id: 9, label: 'Luleå tekniska universitet' },
  { id: 4, label: 'Lunds universitet' },
  { id: 48, label: 'Malmö universitet' },
  { id: 10, label: 'Mittuniversitetet' },
  { id: 17, label: 'Mälardalens universitet' },
  { id: 37, label: 'Röda korsets högskola' },
  { id: 11, label: 'Stockholms universitet' },
  { id: 24, label: 'Sveriges lantbruksuniversitet' },
  { id: 16, label: 'Södertörns högskola' },
  { id: 1, label: 'Umeå universitet' },
  { id: 35, label: 'Uppsala universitet' },
  { id: 8, label: 'Örebro universitet' },
];

export const WORK_EXPERIENCE_TYPES = [
  { value: 'WORK', label: 'Arbetsliv' },
  { value: 'OTHER_PROJECT', label: 'Projekt' },
  { value: 'OTHER', label: 'Övrigt' },
];

export const EMPLOYMENT_TYPES = [
  { id: 'FULL_TIME', label: 'Heltid' },
  { id: 'PART_TIME', label: 'Deltid' },
  { id: 'EXTRA', label: 'Extra' },
  { id: 'SUMMER', label: 'Sommarjobb' },
  { id: 'TRAINEE', label: 'Trainee' },
  { id: 'INTERNSHIP', label: 'Praktik' },
];

export const COMPANY_SIZES = [
  { id: 'S', label: 'Små företag' },
  { id: 'M', label: 'Mellanstora företag' },
  { id: 'L', label: 'Stora företag' },
];

const FIRST_EXAM_YEAR = 2020;
/** Of this year and the nine next ones. By the device's clock: the first use of a time zone takes a while. */
const LAST_EXAM_YEAR = new Date().getFullYear() + 9;

/** The terms in which a student can expect to graduate: spring, then autumn, of each year. */
export const EXPECTED_EXAM = Array.from(
  { length: LAST_EXAM_YEAR - FIRST_EXAM_YEAR + 1 },
  (_, index) => FIRST_EXAM_YEAR + index,
).flatMap((year) => ['VT', 'HT'].map((term) => ({ id: `${term}${year}`, label: `${year} ${term}` })));

const criterion = <Id extends string>(kind: 'institution' | 'course', id: Id, name: string) => ({
  id,
  name,
  averageScoreKey: `average${id[0].toUpperCase()}${id.slice(1)}Score` as `average${Capitalize<Id>}Score`,
  pictureUrl: `${settings.assetHost}/resources/assets/img/${kind}_rating/${id}.jpg`,
});

/** What students rate a university and a course by. Screens show the texts of `general.RATING_MODEL` for the names. */
export const RATING_MODEL = {
  institution: [
    criterion('institution', 'businessConnection', 'Koppling till \n arbetsmarknad'),
    criterion('institution', 'facilities', 'Fysiska \n faciliteter'),
    criterion('institution', 'brigades', 'Studentliv'),
    criterion('institution', 'accomodation', 'Bostäder'),
    criterion('institution', 'social', 'Socialt'),
  ],
  course: [
    criterion('course', 'difficulty', 'Lämplig \n svårighetsgrad'),
    criterion('course', 'teacher', 'Lärarens \n insats'),
    criterion('course', 'whatLearnt', 'Givande'),
    criterion('course', 'tempo', 'Tempo'),
    criterion('course', 'funny', 'Rolig'),
  ],
};

/** The guided tours and the bit of the student's `takenTours` that remembers each. */
export const TOUR_BIT_MAPPING: Record<string, number> = {
  'profile-zelBoards': 1,
  'profile-zelCourses': 2,
  'profile-zelPortfolio': 3,
  'profile-zelTraits': 4,
  search: 5,
  'employer-profile': 6,
  'course-rating': 7,
  'institution-rating': 8,
  'bottombar-zelNows': 9,
};

/** As the two-digit numbers of the months' menus. */
export const MONTHS_SWE = [
  'Januari',
  'Februari',
  'Mars',
  'April',
  'Maj',
  'Juni',
  'Juli',
  'Augusti',
  'September',
  'Oktober',
  'November',
  'December',
].map((label, index) => ({ label, id: String(index + 1).padStart(2, '0') }));
