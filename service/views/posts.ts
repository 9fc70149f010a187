/*
 * Shapes posts, comments and boards for one viewer. feedItem wraps postView for the feed and
 * boardView calls it for each inspiration on a board, while comments and posts share the same
 * reaction counters. The viewer decides the language of fallback titles, the liked and reported
 * flags and what the student summaries say.
 */
import { hobbies, hobbyIn } from '../world/lists';
import { sized } from '../world/pictures';
import type { Board, Post } from '../world/posts';
import type { Comment, Target } from '../world/reactions';
import type { Student } from '../world/students';
import type { World } from '../world/world';
import { clubSummary, companySummary, eventSummary, studentSummary } from './summaries';

/**
 * The target carries a type beside the id because comments and posts are both counted here, and an
 * id alone would not tell them apart.
 */
const reactions = (world: World, viewer: Student, target: Target) => ({
  targetEntityType: target.entityType,
  numberOfLikes: world.reactions.marksOn(world.reactions.likes, target).length,
  numberOfComments: world.reactions.commentsOn(target).length,
  loggedInUserLiked: world.reactions.hasMark(world.reactions.likes, viewer.id, target),
  loggedInUserHasReported: world.reactions.hasMark(world.reactions.reports, viewer.id, target),
});

export const commentView = (world: World, viewer: Student, comment: Comment) => ({
  ...comment,
  ...reactions(world, viewer, { entityType: 'COMMENT', entityId: comment.id }),
  commentId: comment.id,
  student: studentSummary(world, viewer, comment.studentId),
});

/**
 * A missing or empty title falls back to the board's hobby in the viewer's language; a board
 * without a hobby asks for hobby 0.
 */
const titleOf = ({ language }: Student, { title, hobbyId }: Board) => title || hobbyIn(language, hobbyId ?? 0);

export function postView(world: World, viewer: Student, post: Post) {
  const { id, kind, pictures } = post;
  const target = { entityType: kind, entityId: id };
  const board = world.posts.boards.find((entry) => entry.id === post.boardId);
  const club = world.clubs.find(post.clubId);
  const event = world.events.find(post.eventId);
  const company = world.companies.find(post.companyId);
  // Without pictures, imageUrl, image and images are all undefined. One picture fills imageUrl and
  // image; three fill imageUrl with the first and images with all three, and leave image
  // undefined.
  return {
    ...reactions(world, viewer, target),
    id,
    studentPostId: kind === 'STUDENT_POST' ? id : undefined,
    inspirationId: kind === 'INSPIRATION' ? id : undefined,
    caption: post.caption,
    created: post.created,
    important: post.important,
    fromAdmin: post.asClub,
    student: studentSummary(world, viewer, post.studentId) ?? undefined,
    zelClub: club && clubSummary(club),
    zelEvent: event && eventSummary(world, event),
    company: company && companySummary(company),
    imageUrl: pictures[0],
    image: pictures.length === 1 ? sized(pictures[0]) : undefined,
    images: pictures.length > 1 ? pictures.map(sized) : undefined,
    hobbies: hobbies.filter(({ hobbyId }) => post.hobbyIds.includes(hobbyId)),
    inspirationCollection: board && { id: board.id, inspirationCollectionId: board.id, title: titleOf(viewer, board) },
    likes: world.reactions
      .marksOn(world.reactions.likes, target)
      .map((like) => ({ id: like.id, student: { id: like.studentId } })),
  };
}

/**
 * Needs an entry for each kind of post, since feedItem looks the kind up here to label the object
 * it wraps.
 */
const FEED_TYPES = {
  STUDENT_POST: 'studentPost',
  INSTAGRAM_POST: 'instagramPost',
  COMPANY_POST: 'companyPost',
  INSPIRATION: 'inspiration',
};

export const feedItem = (world: World, viewer: Student, post: Post) => ({
  feedPostType: FEED_TYPES[post.kind],
  object: postView(world, viewer, post),
});

export function boardView(world: World, viewer: Student, board: Board) {
  // Inspirations keep the order of the world's posts, and the first of them lends the board its
  // pictureUrl; an empty board has none.
  const inspirations = world.posts.all
    .filter((post) => post.kind === 'INSPIRATION' && post.boardId === board.id)
    .map((post) => postView(world, viewer, post));
  const company = world.companies.find(board.companyId);
  return {
    id: board.id,
    inspirationCollectionId: board.id,
    title: titleOf(viewer, board),
    caption: board.caption,
    hobby: hobbies.find(({ hobbyId }) => hobbyId === board.hobbyId),
    inspirations,
    pictureUrl: inspirations[0]?.imageUrl,
    student: studentSummary(world, viewer, board.studentId) ?? undefined,
    company: company && companySummary(company),
  };
}
