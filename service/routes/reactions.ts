/*
 * Likes, follows, reports and comments share one idea, the target: an entityType with an entityId.
 * Creating a mark or comment and reading them first ask mayReach whether the student can get at
 * the target, while changing or deleting a comment goes by who wrote it. New likes and comments
 * also pass through tellOwner, which finds the recipient with ownerOf and sends a notification.
 * Marks and comments live in lists on world.reactions, and deleting puts a filtered list in place
 * of the old one.
 */
import * as v from 'valibot';
import { forbidden, notFound } from '../errors';
import { findById, page } from '../http';
import type { Router } from '../router';
import { filledText, id } from '../schemas';
import { commentView } from '../views/posts';
import { studentSummary } from '../views/summaries';
import type { Target } from '../world/reactions';
import type { Student } from '../world/students';
import type { World } from '../world/world';

const target = v.object({ entityType: v.string(), entityId: id });

/**
 * A comment is as reachable as what it was written on, so the check climbs from comment to comment
 * until it meets something else. For comment 7 on comment 3 on a post, it asks about 7, then 3,
 * then the post and its club. A comment missing on the way makes the answer false.
 */
function mayReach(world: World, student: Student, { entityType, entityId }: Target): boolean {
  const isIt = (entry: { id: number }) => entry.id === entityId;
  if (entityType === 'COMMENT') {
    const comment = world.reactions.comments.find(isIt);
    return comment !== undefined && mayReach(world, student, comment);
  }
  // A club needs only to exist, whereas events and posts must also be open to the student.
  if (entityType === 'ZEL_CLUB') return world.clubs.all.some(isIt);
  if (entityType === 'ZEL_EVENT')
    return world.events.all.some((event) => isIt(event) && world.events.isOpenTo(student.id, event));
  // Any other type is taken for a kind of post. The schema lets every string through as
  // entityType, so an unknown one ends here, matching no post and giving false.
  return world.posts.all.some(
    (post) => post.kind === entityType && isIt(post) && world.clubs.isOpenTo(student.id, post.clubId),
  );
}

/**
 * Query values are text, so the id is converted before it is compared. A missing id becomes NaN,
 * which equals no id, and mayReach then says false.
 */
const targetOf = (query: Record<string, string>): Target => ({
  entityType: query.entityType,
  entityId: Number(query.entityId),
});

/**
 * Gives the comment to its writer alone. Updating and deleting both start here, so neither touches
 * the list before ownership is settled.
 */
function ownComment(world: World, student: Student, id: unknown) {
  const comment = findById(world.reactions.comments, id);
  if (comment.studentId !== student.id) throw forbidden();
  return comment;
}

/** Whose it is, and where the app shows it; nobody's for clubs, events and employers. */
function ownerOf(world: World, { entityType, entityId }: Target) {
  if (entityType === 'COMMENT') {
    const comment = world.reactions.comments.find(({ id }) => id === entityId);
    // A comment is shown on the page of what it was written on. A like of comment 7, itself on
    // post 3, opens with entityId 3 and commentId 7.
    const opens = comment && {
      screen: 'Comment',
      params: { entityType: comment.entityType, entityId: comment.entityId, commentId: entityId },
    };
    return { studentId: comment?.studentId, opens };
  }
  // Ids are matched together with the kind. A club or an event finds no post here, so studentId is
  // undefined and tellOwner stays silent, though `opens` is filled in.
  const post = world.posts.all.find(({ id, kind }) => id === entityId && kind === entityType);
  return { studentId: post?.studentId, opens: { screen: 'PostScreen', params: { entityType, entityId } } };
}

function tellOwner(world: World, by: Student, target: Target, text: { sv: string; en: string }) {
  const { studentId, opens } = ownerOf(world, target);
  if (studentId) world.notifications.tell(studentId, by.id, { text, opens });
}

/** Likes, follows, reports and comments, whatever they are on. */
export function reactionRoutes({ get, post, delete: remove }: Router) {
  // Makes one POST route that adds the student's mark to the named list.
  const marking = (path: string, list: 'likes' | 'follows' | 'reports') =>
    post(path, target, ({ world, student, body }) => {
      if (!mayReach(world, student, body)) throw notFound();
      // The result of mark decides whether the owner hears of it, so a like that is not new sends
      // no second notification. Follows and reports send none.
      const isNew = world.reactions.mark(world.reactions[list], student.id, body);
      if (isNew && list === 'likes') {
        const [sv, en] = body.entityType === 'COMMENT' ? ['din kommentar', 'comment'] : ['ditt inlägg', 'post'];
        tellOwner(world, student, body, { sv: `gillar ${sv}`, en: `likes your ${en}` });
      }
    });

  marking('/api/abusive/report', 'reports');
  // `as const` keeps the names as literal types, which lets `list` index world.reactions and fit
  // the parameter of marking. Reports are left out of the loop, so they can be made but not listed
  // or taken back here.
  for (const [name, list] of [
    ['like', 'likes'],
    ['follow', 'follows'],
  ] as const) {
    marking(`/api/${name}/create`, list);
    remove(`/api/${name}/deleteUsingEntityTypeAndEntityId`, target, ({ world, student, body }) => {
      // The student's own marks on this target are picked first, then dropped from the full list
      // by identity. That needs marksOn to return the very objects in the list, not copies.
      const own = world.reactions
        .marksOn(world.reactions[list], body)
        .filter(({ studentId }) => studentId === student.id);
      world.reactions[list] = world.reactions[list].filter((mark) => !own.includes(mark));
    });
    get(`/api/${name}/get`, ({ world, student, query }) => {
      // An unreachable target gives an empty page here, where comments answer with notFound.
      const marks = mayReach(world, student, targetOf(query))
        ? world.reactions.marksOn(world.reactions[list], targetOf(query))
        : [];
      // The id goes out twice, as `id` and under the name of the list, such as `likeId`.
      return page(
        marks.map(({ id, studentId }) => ({
          id,
          [`${name}Id`]: id,
          student: studentSummary(world, student, studentId),
        })),
        query,
      );
    });
  }

  get('/api/comment/get', ({ world, student, query }) => {
    if (!mayReach(world, student, targetOf(query))) throw notFound();
    // Paged before the views are made, so that only the comments on this page are turned into
    // views.
    const { content, ...rest } = page(world.reactions.commentsOn(targetOf(query)), query);
    return { ...rest, content: content.map((comment) => commentView(world, student, comment)) };
  });
  get('/api/comment/:id', ({ world, student, params }) => {
    const comment = findById(world.reactions.comments, params.id);
    // The comment serves as its own target: it carries the type and id of what it was written on,
    // and that is what must be reachable.
    if (!mayReach(world, student, comment)) throw notFound();
    return commentView(world, student, comment);
  });
  post('/api/comment/create', v.object({ ...target.entries, content: filledText }), ({ world, student, body }) => {
    if (!mayReach(world, student, body)) throw notFound();
    // With a comment as target, the one told is the writer of that comment, not the owner of the
    // post above it.
    tellOwner(
      world,
      student,
      body,
      body.entityType === 'COMMENT'
        ? { sv: 'svarade på din kommentar', en: 'answered your comment' }
        : { sv: 'kommenterade ditt inlägg', en: 'commented on your post' },
    );
    return commentView(world, student, world.reactions.comment(student.id, body, body.content));
  });
  post('/api/comment/updateComment', v.object({ commentId: id, content: filledText }), ({ world, student, body }) => {
    const comment = ownComment(world, student, body.commentId);
    comment.content = body.content;
    return commentView(world, student, comment);
  });
  remove('/api/comment/delete', v.object({ commentId: id }), ({ world, student, body }) => {
    const gone = ownComment(world, student, body.commentId);
    // The answers are collected while the comment is still listed, and both go in one step. An
    // answer left behind without its parent could no longer be reached, since mayReach would fail
    // to find the comment above it.
    const answers = world.reactions.commentsOn({ entityType: 'COMMENT', entityId: gone.id });
    world.reactions.comments = world.reactions.comments.filter(
      (comment) => comment !== gone && !answers.includes(comment),
    );
  });
}
