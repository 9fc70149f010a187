import { useEffect, useState } from 'react';
import { useAppSelector } from '#/core/hooks';
import { type RouteParams, useAppNavigation } from '#/core/navigation/routes';
import { inspirationCollectionSelector, inspirationSelector } from '#/core/selectors';
import { together, useLoad } from '#/core/useLoad';
import { InspirationActions } from '../actions';
import type { InspirationDTO } from '../types';
import { goBackSoon } from './goBackSoon';
import { nextPicture, type Shown } from './nextPicture';

/**
 * A picture and those beside it on its board; one that the board does not hold stands alone. When the picture shown is
 * gone, the one that took its place follows. The last one closes the viewer.
 */
export function useBoardPictures({ initialInspirationId, collectionId, fetchCollection = true }: RouteParams['Image']) {
  const navigation = useAppNavigation();
  const [shown, setShown] = useState<Shown>({ id: Number(initialInspirationId), boardId: collectionId });
  const picture: InspirationDTO | undefined = useAppSelector((state) =>
    inspirationSelector(state, { inspirationId: shown.id }),
  );
  const { inspirationCollectionId, id } = picture?.inspirationCollection ?? {};
  const boardId = inspirationCollectionId ?? id ?? shown.boardId;
  const board = useAppSelector((state) =>
    boardId === undefined ? undefined : inspirationCollectionSelector(state, { collectionId: boardId }),
  );

  const onBoard: InspirationDTO[] = board?.inspirations ?? [];
  const next = nextPicture(shown, picture !== undefined, onBoard);
  const isMoved = next?.id !== shown.id || next.place !== shown.place || boardId !== shown.boardId;
  if (next && isMoved) setShown({ ...next, boardId });

  const isOver = next === undefined;
  useEffect(() => {
    if (isOver) goBackSoon(navigation);
  }, [isOver, navigation]);

  const own = useLoad(picture ? null : String(shown.id), (cb) =>
    InspirationActions.onGetInspirationRequest({ inspirationId: shown.id }, cb),
  );
  const whole = useLoad(
    boardId !== undefined && fetchCollection ? String(boardId) : null,
    (cb) => InspirationActions.onGetInspirationCollectionRequest({ inspirationCollectionId: boardId ?? 0 }, cb),
    picture !== undefined,
  );

  const index = onBoard.findIndex((other) => other.id === shown.id);
  const alone = picture ? [picture] : [];
  const pictures = index < 0 ? alone : onBoard;
  return {
    board,
    boardId,
    pictures,
    picture,
    index: Math.max(0, index),
    show: (position: number) => setShown({ boardId, id: pictures[position]?.id ?? shown.id }),
    ...together(own, whole),
  };
}
