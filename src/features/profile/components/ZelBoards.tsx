/*
 * Shows boards as pages of a carousel, fed from two sources: the records inside `userObject` for
 * the current user, and a lookup in the store by id for another student. On the own profile a page
 * can also ask for a new picture, which opens the one modal that the boards share, and a last page
 * creates a board.
 */
import { useState } from 'react';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { Carousel } from '#/components/containers/Carousel';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { inspirationCollectionListSelector } from '#/core/selectors';
import { useTranslation } from '#/i18n';
import { AddImageModal } from '../editing/components/AddImageModal';
import type { SectionProps } from '../sections';
import type { BoardRecord } from '../types';
import { BoardPage } from './BoardPage';
import { CreateBoardPage } from './CreateBoardPage';
import { EditSectionButton } from './EditSectionButton';

/**
 * The window's width less the screen padding on both sides: with a window of 390 and a padding of
 * 10, say, this gives 370, and a board is 340.
 */
const PAGE = WINDOW_WIDTH - 2 * constant.SCREEN_PADDING;
const BOARD = PAGE - 30;

const isRecord = (board: BoardRecord | number): board is BoardRecord => typeof board === 'object';

/** The student's boards, one a page. */
export function ZelBoards({ isCurrentUser, userObject, navigation }: SectionProps) {
  const { t } = useTranslation();
  const [growingId, setGrowingId] = useState<number>();
  const [isAdding, setAdding] = useState(false);
  const { id, fullName, inspirationCollections = [] } = userObject;
  const ids = (inspirationCollections as (BoardRecord | number)[]).filter((board) => !isRecord(board)) as number[];
  // The second function compares by length and by the identity of each board, so a new array
  // holding the same boards causes no further render.
  const visited: BoardRecord[] = useAppSelector(
    (state) => inspirationCollectionListSelector(state, { collectionIdList: ids }),
    (a, b) => a.length === b.length && a.every((board, index) => board === b[index]),
  );
  // The own list keeps whole records only; bare ids in it are dropped.
  const boards = isCurrentUser ? (inspirationCollections as (BoardRecord | number)[]).filter(isRecord) : visited;
  // Both updates land in the same render, so the modal opens already knowing its board. Closing it
  // leaves `growingId` set until another board is chosen.
  const addPicture = (boardId: number) => {
    setGrowingId(boardId);
    setAdding(true);
  };

  return (
    <CardWithHeader
      type="zelBoards"
      coins={isCurrentUser}
      itemRight={isCurrentUser && <EditSectionButton type="zelBoards" />}
    >
      {!isCurrentUser && boards.length === 0 ? (
        <CustomText size="gigantic" textAlign="center">
          {t('userProfile.zelBoard.emptyText')}
        </CustomText>
      ) : (
        <Carousel>
          {boards.map((board) => (
            <BoardPage
              key={board.id}
              board={board}
              size={BOARD}
              onPress={() => navigation.push('Gallary', { name: fullName, userId: id, initialCollectionId: board.id })}
              onAddPicture={isCurrentUser ? () => addPicture(board.id) : undefined}
            />
          ))}
          {isCurrentUser && <CreateBoardPage size={BOARD} />}
        </Carousel>
      )}
      {isCurrentUser && (
        <AddImageModal modalVisible={isAdding} closeModal={() => setAdding(false)} collectionId={growingId} />
      )}
    </CardWithHeader>
  );
}
