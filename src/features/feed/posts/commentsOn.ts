import { ID } from '#/core/requests/actionTypes';
import type { RootState } from '#/core/rootState';
import type { EntityTarget } from '../types';

/** The comments on something as far as the app holds them, newest first; on a comment these are its answers. */
export const commentsOn = ({ comment: { entityList, allComments } }: RootState, target: EntityTarget) =>
  (entityList[ID(target)]?.commentIds ?? []).flatMap((id) => allComments[id] ?? []);
