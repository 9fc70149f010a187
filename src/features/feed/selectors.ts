import { ID } from '#/core/requests/actionTypes';
import type { RootState } from '#/core/rootState';
import type { EntityTarget, PostDTO } from './types';

/** A post by its kind and number ("STUDENT_POST-12"), wherever posts of that kind lie. */
export const postSelector = ({ zelNow, companyPost }: RootState, key: string): PostDTO | undefined =>
  zelNow.items[key] ?? companyPost.list[key];

/** Whatever can be liked and commented on: a post, a board picture or a comment. */
export function entitySelector(state: RootState, target: EntityTarget) {
  if (target.entityType === 'INSPIRATION') return state.inspiration.list[target.entityId];
  if (target.entityType === 'COMMENT') return state.comment.allComments[target.entityId];
  return postSelector(state, ID(target));
}
