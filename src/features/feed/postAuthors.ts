/*
 * Works out whose name and picture stand above a post or picture, and where it was posted. Callers
 * with a post of unknown kind use the last two functions, which choose by `targetEntityType` and
 * give an empty record for other kinds.
 */
import type { ClubSummary, InspirationDTO, InstagramPostDTO, PostDTO, StudentPostDTO } from './types';

/** Who or what is named above a post; an empty record is nobody. `id` is what the page named by `type` opens with. */
export interface PostAuthorInfo {
  name?: string;
  pictureUrl?: string | null;
  id?: number;
  type?: 'Student' | 'Company' | 'ZelClub' | 'ZelEvent' | 'ZelBoard';
}

type Maybe<Record> = Partial<Record> | null;

/**
 * The company goes before the club when a post has both.
 */
export function getInstagramPostAuthor(post?: Maybe<InstagramPostDTO>): PostAuthorInfo {
  const { company, zelClub } = post ?? {};
  if (company) return { name: company.companyName, pictureUrl: company.pictureUrl, id: company.id, type: 'Company' };
  return zelClub ? clubAuthor(zelClub, zelClub.id) : {};
}

/**
 * The id comes separately because Instagram posts carry it as `id` on the club, student posts as
 * `zelClubId`.
 */
const clubAuthor = ({ zelClubName, logo }: ClubSummary, id: number | undefined): PostAuthorInfo => ({
  name: zelClubName,
  pictureUrl: logo?.small,
  id,
  type: 'ZelClub',
});

/**
 * An admin's post speaks for the club, its own or else its event's. Without a club the student is
 * named, even on an admin's post.
 */
export function getStudentPostAuthor(post?: Maybe<StudentPostDTO>): PostAuthorInfo {
  const { fromAdmin, student } = post ?? {};
  const club = post?.zelClub ?? post?.zelEvent?.zelClub;
  if (fromAdmin && club) return clubAuthor(club, club.zelClubId);
  return { name: student?.fullName, pictureUrl: student?.pictureUrl, id: student?.id, type: 'Student' };
}

/**
 * The event goes before the club. On an admin's post the club is left out, as it is already the
 * author.
 */
export function getStudentPostSource(post?: Maybe<StudentPostDTO>): PostAuthorInfo {
  const { zelEvent, zelClub, fromAdmin } = post ?? {};
  if (zelEvent) return { name: zelEvent.name, id: zelEvent.zelEventId, type: 'ZelEvent' };
  return zelClub && !fromAdmin ? { name: zelClub.zelClubName, id: zelClub.zelClubId, type: 'ZelClub' } : {};
}

export function getInspirationAuthor(picture?: Maybe<InspirationDTO>): PostAuthorInfo {
  const student = picture?.student;
  return { name: student?.fullName, pictureUrl: student?.pictureUrl, id: student?.studentId, type: 'Student' };
}

/**
 * Without a board the type is still set, but name and id are undefined.
 */
export function getInspirationSource(picture?: Maybe<InspirationDTO>): PostAuthorInfo {
  const board = picture?.inspirationCollection;
  return { name: board?.title, id: board?.inspirationCollectionId, type: 'ZelBoard' };
}

export function getPostAuthor(post?: PostDTO | null): PostAuthorInfo {
  if (post?.targetEntityType === 'INSTAGRAM_POST') return getInstagramPostAuthor(post);
  return post?.targetEntityType === 'STUDENT_POST' ? getStudentPostAuthor(post) : {};
}

export const getPostSource = (post?: PostDTO | null): PostAuthorInfo =>
  post?.targetEntityType === 'STUDENT_POST' ? getStudentPostSource(post) : {};
