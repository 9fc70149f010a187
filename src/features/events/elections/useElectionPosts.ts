import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { ZelEventActions } from '../actions';

/** The posts of an election, in their order. The event's page knows them; a notification may lead past it. */
export function useElectionPosts(zelEventId: number) {
  const postIds = useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]?.electionPostIds);
  const { state, load } = useLoad(postIds ? null : String(zelEventId), (cb) =>
    ZelEventActions.onGetEventElectionPostsRequest({ zelEventId }, cb),
  );
  return { postIds, state, load };
}
