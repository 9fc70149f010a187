import type { RATING_MODEL } from '#/core/constants';
import type { ZelEventDTO } from '#/features/events/types';
import type { FeedItemOf, InspirationCollectionDTO } from '#/features/feed/types';
import type { InstitutionSummary, StudentSmallDTO } from '#/features/profile/types';

/** Ids from links arrive as texts. */
export type Id = number | string;

/** What is rated: the name under which the rating model knows it. */
export type RatedKind = keyof typeof RATING_MODEL;
type Criterion = (typeof RATING_MODEL)[RatedKind][number];

/** From 1 to 5 for each criterion. */
export type Scores = Partial<Record<Criterion['id'], number>>;

/** A student's rating, as it is sent. */
export interface RatingDTO extends Scores {
  course?: { courseId: number };
  institution?: { institutionId: number };
  /** What the student has to say about it; may be empty. */
  extraInfo: string;
}

/** A rating among those of others. */
export interface RatingEntry {
  /** -1 for the student's own, until the list is loaded anew. */
  id: number;
  extraInfo?: string;
  student?: Pick<StudentSmallDTO, 'id' | 'fullName' | 'pictureUrl'> | null;
}

/** Courses and universities are rated alike; only their counts and lists go by names of their own. */
export interface Rated extends Partial<Record<Criterion['averageScoreKey'], number>> {
  averageScore?: number;
  /** The student has taken the course, or studied at the university. */
  hasRead?: boolean;
  hasRated?: boolean;
  numberOfCourseRatings?: number;
  courseRatings?: RatingEntry[];
  numberOfInstitutionRatings?: number;
  institutionRatings?: RatingEntry[];
}

/** One dated offering of a course. */
export interface CourseEventDTO {
  courseEventId: number;
  admissionRound?: string;
  applicationLast?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  timeOfStudy?: string;
  /** Taught remotely. */
  distance?: boolean;
  studyPlace?: string;
  /** Its page at the university, */
  url?: string | null;
  /** and at the admissions portal. */
  antagningLink?: string | null;
}

export interface CourseDTO extends Rated {
  id: number;
  title?: string;
  courseCode?: string;
  credits?: number;
  creditSystem?: string;
  description?: string;
  institution?: InstitutionSummary | null;
  relatedStudents?: StudentSmallDTO[];
  relatedCourses?: Pick<CourseDTO, 'id' | 'title' | 'courseCode' | 'institution'>[];
  /** How many rounds the service counts. */
  numberOfCourseEvents?: number;
  compareLink?: string | null;
  elegibilityDescription?: string | null;
  educationLevel?: string;
  studyPacePercentages?: string;
  studyTypes?: string;
  languages?: string;
  studyPlaces?: string;
  rounds?: string;
  randomMetadataImage?: {
    inspiration?: { image?: { medium?: string } | null } | null;
    wikilinkDisplayName?: string;
    tagline?: string;
  } | null;
}

export interface InstitutionDTO extends Rated, InstitutionSummary {
  /** A path on the service's web host. */
  pictureUrl?: string | null;
  pictureDescription?: string;
  description?: string;
  relatedStudents?: StudentSmallDTO[];
  zelEvents?: ZelEventDTO[];
}

/** How a student stands to an employer. */
export interface CompanyInterest {
  following: boolean;
  genuineInterest: boolean;
}

export interface CompanyDTO {
  /** The same number as `companyId`. */
  id: number;
  companyId?: number;
  companyName?: string;
  pictureUrl?: string | null;
  headerPictureUrl?: string | null;
  about?: string;
  numberOfEmployees?: number;
  headquarters?: string;
  founded?: number | string;
  homepage?: string;
  numberOfFollowers?: number;
  numberOfZelPosts?: number;
  loggedInStudentFollowing?: boolean;
  loggedInStudentGenuineInterest?: boolean;
  inspirationCollections?: InspirationCollectionDTO[];
}

/** A page of an employer's posts, with what was asked for. */
export interface CompanyFeedPage {
  res: FeedItemOf<'companyPost' | 'instagramPost'>[];
  companyId: Id;
  size: number;
  page: number;
}

export type SearchEntityType = 'STUDENT' | 'ZEL_CLUB' | 'ZEL_EVENT' | 'COURSE' | 'INSTITUTION' | 'COMPANY';

/** Ids are unique within a type only. */
export interface SearchResultDTO {
  id: number;
  entityType: SearchEntityType;
  name?: string;
  imageUrl?: string | null;
  /** It has to do with the signed-in student. */
  connected?: boolean;
  /** A student who is online, or a course that is given now. */
  active?: boolean;
  extra?: { primaryInstitutionName?: string } | null;
}
