import { STUDENT_POST_ID } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import { unique } from '#/core/unique';
import type { FeedItemOf } from './types';

/** Which posts a club or an event shows, by kind and number ("STUDENT_POST-12"), the pinned ones first. */
export interface PostOrder {
  keys?: string[];
  pinned?: number;
}

export const countPinned = counter('numberOfPinnedPosts');

type Entries = FeedItemOf<'studentPost' | 'instagramPost'>[];

/** The first page replaces what was known, later ones go on from it. */
export function withPostPage({ keys = [], pinned = 0 }: PostOrder, entries: Entries, page: number) {
  const posts = entries.flatMap(({ object }) => object ?? []);
  const pinnedHere = posts.filter(({ important }) => important).length;
  return {
    keys: unique([...(page === 0 ? [] : keys), ...posts.map(STUDENT_POST_ID)]),
    pinned: (page === 0 ? 0 : pinned) + pinnedHere,
  };
}

/** The pinned posts stay at the top. */
export const withNewPost = ({ keys = [], pinned = 0 }: PostOrder, key: string) =>
  unique([...keys.slice(0, pinned), key, ...keys.slice(pinned)]);

/** What follows a post that is taken out has moved up, into the last page: that one is to be asked for again. */
export function withoutPost(key: string, keys: string[] = [], page = 0) {
  const left = keys.filter((other) => other !== key);
  return { keys: left, page: left.length < keys.length ? Math.max(-1, page - 1) : page };
}
