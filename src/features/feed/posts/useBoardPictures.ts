import { useEffect, useState } from 'react';
import { useAppSelector } from '#/core/hooks';
import { type RouteParams, useAppNavigation } from '#/core/navigation/routes';
import { inspirationCollectionSelector, inspirationSelector } from '#/core/selectors';
import { together, useLoad } from '#/core/useLoad';
import { InspirationActions } from '../actions';
import type { InspirationDTO } from '../types';
import { goBackSoon } from './goBackSoon';

/**
 * A picture and those beside it on its board; one that the board does not hold stands alone. When the picture shown is
 * gone, the one that took its place follows. The last one closes the viewer.
 */
export function useBoardPictures({ initialInspirationId, collectionId, fetchCollection = true }: RouteParams['Image']) {
  const navigation = useAppNavigation();
  const [shownId, setShownId] = useState(Number(initialInspirationId));
  /** Where the picture shown was seen last. */
  const [place, setPlace] = useState<{ boardId?: number | string; index: number }>();
  const picture: InspirationDTO | undefined = useAppSelector((state) =>
    inspirationSelector(state, { inspirationId: shownId }),
  );
  const { inspirationCollectionId, id } = picture?.inspirationCollection ?? {};
  const boardId = inspirationCollectionId ?? id ?? place?.boardId ?? collectionId;
  const board = useAppSelector((state) =>
    boardId === undefined ? undefined : inspirationCollectionSelector(state, { collectionId: boardId }),
  );

  const onBoard: InspirationDTO[] = board?.inspirations ?? [];
  const index = onBoard.findIndex((other) => other.id === shownId);
  const lastIndex = index < 0 ? (place?.index ?? -1) : index;
  if (picture && (place?.boardId !== boardId || place?.index !== lastIndex)) setPlace({ boardId, index: lastIndex });
  const next = onBoard[Math.min(lastIndex, onBoard.length - 1)];
  if (!picture && next) setShownId(next.id);

  const isOver = place !== undefined && !picture && !next;
  useEffect(() => {
    if (isOver) goBackSoon(navigation);
  }, [isOver, navigation]);

  const own = useLoad(picture ? null : String(shownId), (cb) =>
    InspirationActions.onGetInspirationRequest({ inspirationId: shownId }, cb),
  );
  const whole = useLoad(
    boardId !== undefined && fetchCollection ? String(boardId) : null,
    (cb) => InspirationActions.onGetInspirationCollectionRequest({ inspirationCollectionId: boardId ?? 0 }, cb),
    picture !== undefined,
  );

  const alone = picture ? [picture] : [];
  const pictures = index < 0 ? alone : onBoard;
  return {
    board,
    boardId,
    pictures,
    picture,
    index: Math.max(0, index),
    show: (position: number) => setShownId(pictures[position]?.id ?? shownId),
    ...together(own, whole),
  };
}
