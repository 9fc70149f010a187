import { useAppSelector } from '#/core/hooks';
import type { RouteParams } from '#/core/navigation/routes';
import { inspirationCollectionSelector, inspirationSelector } from '#/core/selectors';
import { together, useLoad } from '#/core/useLoad';
import { InspirationActions } from '../actions';
import type { InspirationDTO } from '../types';

/** A picture and those beside it on its board. Until the board is there the picture stands alone. */
export function useBoardPictures({ initialInspirationId, collectionId, fetchCollection = true }: RouteParams['Image']) {
  const picture: InspirationDTO | undefined = useAppSelector((state) =>
    inspirationSelector(state, { inspirationId: initialInspirationId }),
  );
  const { inspirationCollectionId, id } = picture?.inspirationCollection ?? {};
  const boardId = inspirationCollectionId ?? id ?? collectionId;
  const board = useAppSelector((state) =>
    boardId === undefined ? undefined : inspirationCollectionSelector(state, { collectionId: boardId }),
  );

  const own = useLoad(picture ? null : String(initialInspirationId), (cb) =>
    InspirationActions.onGetInspirationRequest({ inspirationId: initialInspirationId }, cb),
  );
  const whole = useLoad(
    boardId !== undefined && fetchCollection ? String(boardId) : null,
    (cb) => InspirationActions.onGetInspirationCollectionRequest({ inspirationCollectionId: boardId ?? 0 }, cb),
    picture !== undefined,
  );

  const onBoard: InspirationDTO[] = board?.inspirations ?? [];
  const isOnBoard = onBoard.some((other) => other.id === Number(initialInspirationId));
  return {
    board,
    boardId,
    pictures: isOnBoard || !picture ? onBoard : [picture],
    state: together(own.state, whole.state),
    load: () => {
      if (!picture) own.load();
      if (boardId !== undefined && !board) whole.load();
    },
  };
}
