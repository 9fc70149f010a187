import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { userInspirationCollectionSelector } from '#/core/selectors';
import { useLoad } from '#/core/useLoad';
import { InspirationActions } from '../../actions';
import { BoardTabs } from '../components/BoardTabs';

/** A student's boards. */
export function GallaryScreen({ route }: ScreenProps<'Gallary'>) {
  const { userId = '', initialCollectionId } = route.params;
  const boards = useAppSelector((state) => userInspirationCollectionSelector(state, { userId }));
  const { state, load } = useLoad(
    String(userId),
    (cb) => InspirationActions.onGetUserInspirationCollectionsRequest({ userId }, cb),
    boards.length > 0,
  );
  return <BoardTabs boards={boards} initialCollectionId={initialCollectionId} state={state} onRetry={load} />;
}
