import { tellFailure } from '#/core/requests/tellFailure';
import { dispatch } from '#/core/store';
import { FollowActions } from './actions';
import type { EntityTarget } from './types';

/**
 * Follows a club or an event, or no longer. It shows at once, and is taken back if the service refuses; of several
 * presses the last one counts.
 */
export function setFollowed({ entityId, entityType }: EntityTarget, isFollowed = true) {
  const change = isFollowed ? FollowActions.onCreateFollowRequest : FollowActions.onDeleteFollowRequest;
  dispatch(change({ entityId, entityType }, tellFailure));
}
