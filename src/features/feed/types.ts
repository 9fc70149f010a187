import type { BoardRecord, StudentSmallDTO, WorkExperienceDTO } from '#/features/profile/types';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';

declare module '#/core/emitter' {
  interface AppEvents {
    /** The comment that the next one answers. */
    answerComment: CommentDTO;
  }
}

export type PostEntityType = 'STUDENT_POST' | 'INSTAGRAM_POST' | 'COMPANY_POST';

/** What a like, a comment, a follow or a report is about. Ids from links arrive as texts. */
export interface EntityTarget {
  entityType: string;
  entityId: number | string;
}

/** What students did with a record; the same fields on everything that can be liked. */
export interface Reactions {
  numberOfLikes?: number;
  numberOfComments?: number;
  loggedInUserLiked?: boolean;
  loggedInUserHasReported?: boolean;
}

export interface ClubSummary {
  id: number;
  zelClubId?: number;
  zelClubName?: string;
  logo?: { small?: string; default?: string } | null;
}

export interface EventSummary {
  id: number;
  zelEventId?: number;
  name?: string;
  zelClub?: ClubSummary | null;
}

export interface CompanySummary {
  id: number;
  companyId?: number;
  companyName?: string;
  pictureUrl?: string | null;
  headerPictureUrl?: string | null;
}

interface PostImage {
  default?: string;
}

interface PostBase extends Reactions {
  id: number;
  caption?: string;
  created?: string;
  /** Pinned at the top of its club's or event's posts. */
  important?: boolean;
}

/** A short post: a student's words, with pictures and hobby tags if wanted. */
export interface StudentPostDTO extends PostBase {
  targetEntityType: 'STUDENT_POST';
  studentPostId: number;
  student?: StudentSmallDTO | null;
  zelClub?: ClubSummary | null;
  zelEvent?: EventSummary | null;
  /** Written in the club's name. */
  fromAdmin?: boolean;
  image?: PostImage | null;
  images?: PostImage[];
  hobbies?: { id: number; hobbyName?: string }[];
}

/** What a club or an employer showed on Instagram. */
export interface InstagramPostDTO extends PostBase {
  targetEntityType: 'INSTAGRAM_POST';
  company?: CompanySummary | null;
  zelClub?: ClubSummary | null;
  postText?: string;
  imageUrl?: string;
  image?: PostImage | null;
  images?: PostImage[];
}

export interface CompanyPostDTO extends PostBase {
  targetEntityType: 'COMPANY_POST';
  company?: CompanySummary | null;
  imageUrl?: string;
  /** Shown where there is no caption. */
  postText?: string;
}

export type PostDTO = StudentPostDTO | InstagramPostDTO | CompanyPostDTO;

/** A picture on a board. */
export interface InspirationDTO extends Reactions {
  id: number;
  /** The same number as `id`. */
  inspirationId?: number;
  targetEntityType?: 'INSPIRATION';
  caption?: string;
  image?: { small?: string; medium?: string; default?: string };
  created?: string;
  student?: StudentSmallDTO | null;
  inspirationCollection?: { id: number; inspirationCollectionId?: number; title?: string } | null;
}

/** A board as the service sends it, with its pictures. */
export interface InspirationCollectionDTO extends Omit<BoardRecord, 'inspirations'> {
  inspirations?: InspirationDTO[];
  student?: StudentSmallDTO | null;
  company?: CompanySummary | null;
  /** The cover of an employer's board. */
  pictureUrl?: string;
}

/** A board as the store holds it: its pictures lie with all others, so a change to one shows everywhere. */
export interface StoredCollection extends Omit<InspirationCollectionDTO, 'inspirations'> {
  inspirations: number[];
}

export interface LikeDTO {
  id: number;
  likeId: number;
  student?: StudentSmallDTO | null;
}

export interface FollowDTO {
  id: number;
  student?: StudentSmallDTO | null;
}

/** A comment, or an answer to one: that is a comment on a "COMMENT". */
export interface CommentDTO extends Reactions {
  id: number;
  /** The same number as `id`. */
  commentId: number;
  targetEntityType?: 'COMMENT';
  entityType: string;
  entityId: number | string;
  content?: string;
  student?: StudentSmallDTO | null;
  created?: string;
}

export interface ZelCoinsToplist {
  /** A list has none. */
  id?: undefined;
  firstPosition?: RankedStudent | null;
  secondPosition?: RankedStudent | null;
  thirdPosition?: RankedStudent | null;
  fourthPosition?: RankedStudent | null;
  /** The signed-in student's place, counted from 1. */
  loggedInPosition?: number;
  institution?: { id: number; institutionName: string } | null;
}

export type RankedStudent = StudentSmallDTO & { zelCoins?: number };

export interface WorkExperienceInspiration {
  id: number;
  student?: StudentSmallDTO | null;
  workExperiences?: WorkExperienceDTO[];
}

export interface CourseSuggestion {
  id: number;
  titleSv?: string;
  titleEn?: string;
  courseCode?: string;
  averageScore?: number | null;
  institution?: { id: number; institutionName?: string; smallImageUrl?: string } | null;
}

export interface CourseQuestion {
  student?: StudentSmallDTO | null;
  course?: CourseSuggestion | null;
  header?: string;
}

export interface InstitutionQuestion {
  student?: StudentSmallDTO | null;
  institution?: { id: number; institutionName?: string; smallImageUrl?: string } | null;
  header?: string;
}

export interface EventTeaser {
  /** The same number as `zelEventId`. */
  id?: number;
  zelEventId: number;
  name?: string;
  eventImage?: { large?: string; default?: string } | null;
  /** Who arranges it: a club or a company. */
  zelClub?: ClubSummary | null;
  company?: CompanySummary | null;
  hobbies?: { id: number }[];
}

/** What an entry of each kind carries: one record, */
interface OneRecord {
  studentPost: StudentPostDTO;
  instagramPost: InstagramPostDTO;
  companyPost: CompanyPostDTO;
  inspiration: InspirationDTO;
  zelEvent: EventTeaser;
  zelTraitStudent: StudentSmallDTO;
  totalZelCoinsRating: ZelCoinsToplist;
  institutionZelCoinsRating: ZelCoinsToplist;
}

/** or a row of them. */
interface ManyRecords {
  multipleInspirations: InspirationDTO;
  inspirationCollections: InspirationCollectionDTO;
  relatedStudents: StudentSmallDTO;
  courseBuddies: StudentSmallDTO;
  relatedZelClubs: ClubSummary;
  relatedCompanies: CompanySummary;
  workExperienceInspirations: WorkExperienceInspiration;
  coursesNotRated: CourseSuggestion;
}

type FeedEntries = {
  [Kind in keyof OneRecord]: { feedPostType: Kind; object?: OneRecord[Kind] | null; objects?: undefined };
} & {
  [Kind in keyof ManyRecords]: { feedPostType: Kind; object?: undefined; objects?: ManyRecords[Kind][] | null };
};

/** One entry of a feed. `feedPostType` tells what it carries. */
export type FeedItemDTO = FeedEntries[keyof FeedEntries];

export type FeedItemOf<Kind extends keyof FeedEntries> = FeedEntries[Kind];

/** A page of posts, of everybody's or of those of a club, an event or an employer. */
export interface FeedPageParams {
  page?: number;
  size?: number;
  /** The list goes on with it; else page 0 takes its place. */
  isMore?: boolean;
}

export interface FeedPage {
  list: FeedItemDTO[];
  page: number;
  /** Stockholm's wall clock when the service answered. */
  timestamp: string;
  /** The stored feed put through the store again; what the slices know already is newer. */
  fromCache?: boolean;
}

export interface CreateStudentPostParams {
  image?: PickedImage[];
  caption?: string;
  /** Joined by commas. */
  hobbyIds?: string;
  zelClubId?: number;
  zelEventId?: number;
}

/** A post that is gone, in the form in which the lists of clubs and events look for it. */
export interface DeletedPost {
  id: number;
  targetEntityType: PostEntityType;
  studentPostId?: number;
  zelClubId?: number;
  zelEventId?: number;
}
