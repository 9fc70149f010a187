import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch } from '#/core/store';
import { LikeActions } from './actions';
import type { EntityTarget } from './types';

/** Turns the student's like around, from any component. It shows at once, and is taken back if the service refuses. */
export function likeUnlike({ userLiked, entityId, entityType }: EntityTarget & { userLiked?: boolean }) {
  const change = userLiked ? LikeActions.onDeleteLikeRequest : LikeActions.onCreateLikeRequest;
  dispatch(change({ entityId, entityType }, tellFailure));
}
