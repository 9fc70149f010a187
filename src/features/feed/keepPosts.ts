import { STUDENT_POST_ID } from '#/core/requests/actionTypes';
import type { PostDTO, PostEntityType } from './types';

type Posts = Record<string, PostDTO>;

/** Any of the service's answers about posts; an odd one among them is passed over. */
export type PostEntries = ({ object?: unknown } | null | undefined)[] | null | undefined;

/**
 * Takes the posts of some kinds out of a feed. Every post has its place in one slice only, by its kind, so that no two
 * of its cards can disagree.
 */
export function keepPosts(held: Posts, kinds: PostEntityType[], entries: PostEntries, onlyNew = false) {
  for (const entry of entries ?? []) keepPost(held, kinds, entry?.object, onlyNew);
}

export function keepPost(held: Posts, kinds: PostEntityType[], record: unknown, onlyNew = false) {
  const post = record as PostDTO | null | undefined;
  if (!post?.id || !kinds.includes(post.targetEntityType)) return;
  const key = STUDENT_POST_ID(post);
  if (!onlyNew || !held[key]) held[key] = post;
}
