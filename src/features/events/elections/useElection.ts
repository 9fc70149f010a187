import { together, useLoad } from '#/core/useLoad';
import { ZelEventActions } from '../actions';
import { useEvent } from '../useEvent';

/** An election's event, and its posts in their order. The event's page knows them; a notification may lead past it. */
export function useElection(zelEventId: number) {
  const { name, electionPostIds: postIds } = useEvent(zelEventId);
  const event = useLoad(name ? null : String(zelEventId), (cb) =>
    ZelEventActions.onGetZelEventRequest({ zelEventId }, cb),
  );
  const posts = useLoad(postIds ? null : String(zelEventId), (cb) =>
    ZelEventActions.onGetEventElectionPostsRequest({ zelEventId }, cb),
  );
  return { postIds, ...together(event, posts) };
}
