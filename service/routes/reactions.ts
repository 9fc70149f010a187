import { badRequest, forbidden, notFound } from '../errors';
import { type Call, findById, page } from '../http';
import type { Router } from '../router';
import { commentView } from '../views/posts';
import { studentSummary } from '../views/summaries';
import type { Student, Target } from '../world/types';
import type { World } from '../world/world';

function mayReach(world: World, student: Student, { entityType, entityId }: Target): boolean {
  const id = Number(entityId);
  const isIt = (entry: { id: number }) => entry.id === id;
  if (entityType === 'COMMENT') {
    const comment = world.comments.find(isIt);
    return comment !== undefined && mayReach(world, student, comment);
  }
  if (entityType === 'ZEL_CLUB') return world.clubs.some(isIt);
  if (entityType === 'ZEL_EVENT') return world.events.some(isIt);
  return world.posts.some(
    (post) => post.kind === entityType && post.id === id && world.maySeeClub(student.id, post.clubId),
  );
}

const targetOf = (query: Record<string, string>): Target => ({
  entityType: query.entityType,
  entityId: Number(query.entityId),
});

function ownComment(world: World, student: Student, id: unknown) {
  const comment = findById(world.comments, id);
  if (comment.studentId !== student.id) throw forbidden();
  return comment;
}

/** Likes, follows, reports and comments, whatever they are on. */
export function reactionRoutes({ get, post, delete: remove }: Router) {
  const marking = (path: string, list: 'likes' | 'follows' | 'reports') =>
    post(path, ({ world, student, body }: Call<Target>) => {
      if (!mayReach(world, student, body)) throw notFound();
      world.mark(world[list], student.id, body);
    });

  marking('/api/abusive/report', 'reports');
  for (const [name, list] of [
    ['like', 'likes'],
    ['follow', 'follows'],
  ] as const) {
    marking(`/api/${name}/create`, list);
    remove(`/api/${name}/deleteUsingEntityTypeAndEntityId`, ({ world, student, body }: Call<Target>) => {
      const own = world.marksOn(world[list], body).filter(({ studentId }) => studentId === student.id);
      world[list] = world[list].filter((mark) => !own.includes(mark));
    });
    get(`/api/${name}/get`, ({ world, student, query }) => {
      const marks = mayReach(world, student, targetOf(query)) ? world.marksOn(world[list], targetOf(query)) : [];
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
    const { content, ...rest } = page(world.commentsOn(targetOf(query)), query);
    return { ...rest, content: content.map((comment) => commentView(world, student, comment)) };
  });
  get('/api/comment/:id', ({ world, student, params }) => {
    const comment = findById(world.comments, params.id);
    if (!mayReach(world, student, comment)) throw notFound();
    return commentView(world, student, comment);
  });
  post('/api/comment/create', ({ world, student, body }: Call<Target & { content: string }>) => {
    if (!body.content?.trim()) throw badRequest('EMPTY');
    if (!mayReach(world, student, body)) throw notFound();
    return commentView(world, student, world.comment(student.id, body, body.content));
  });
  post('/api/comment/updateComment', ({ world, student, body }: Call<{ commentId: number; content: string }>) => {
    if (!body.content?.trim()) throw badRequest('EMPTY');
    const comment = ownComment(world, student, body.commentId);
    comment.content = body.content;
    return commentView(world, student, comment);
  });
  remove('/api/comment/delete', ({ world, student, body }: Call<{ commentId: number }>) => {
    const gone = ownComment(world, student, body.commentId);
    const answers = world.commentsOn({ entityType: 'COMMENT', entityId: gone.id });
    world.comments = world.comments.filter((comment) => comment !== gone && !answers.includes(comment));
  });
}
