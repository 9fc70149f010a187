/*
 * Lists the student's own boards and lets them be arranged, edited, removed or added to. `order`
 * switches between two modes: null shows the boards as the store has them, with edit buttons, and
 * a list of ids shows them in that draft order, with arrows. Saving refreshes the current user
 * before the positions are sent, and cancelling drops the draft. Outside the draft, a card's
 * button stores its board in `selected` and opens a menu, whose entries act on that board.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useLeadOn, useLeave } from '#/core/navigation/useLeave';
import { tellFailure } from '#/core/requests/tellFailure';
import { useNewestFirst } from '#/core/useNewestFirst';
import { InspirationActions } from '#/features/feed/actions';
import { useTranslation } from '#/i18n';
import { useHoldOnChange } from '#/platform/window/secondTap';
import { askForCurrent } from '../../actions';
import { CreateCollectionButton } from '../../components/CreateCollectionButton';
import type { BoardRecord } from '../../types';
import { moveBoard, toPositions } from '../boardOrder';
import { EditBoardCard } from './EditBoardCard';
import { EditCollectionModal } from './EditCollectionModal';

/** A card that left at once would take the next press of its button to another board. */
const BEFORE_MOVE = 200;

/** The own boards: their order, what they are called, and which of them stay. */
export function EditBoardsView({ paddingBottom }: { paddingBottom: number }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const boards = useAppSelector((state) => state.user.current.inspirationCollections) ?? [];
  const menu = useRef<SlideUpHandle>(null);
  // Set before the menu opens and not cleared afterwards, so the confirmation and the edit modal
  // still know the board once the menu is hidden.
  const [selected, setSelected] = useState<BoardRecord>();
  const [isEditing, setEditing] = useState(false);
  /** The ids as the student arranges them; nothing is sent before that is done. */
  const [order, setOrder] = useState<number[] | null>(null);
  // When this flips, cancel and save take the place of the other buttons, or the other way round,
  // and a quick second press could land on a button that was not meant.
  useHoldOnChange(order !== null);
  // The store's own order. The draft starts as this list and is compared with it later.
  const ids = boards.map(({ id }) => id);
  // The draft holds ids only, so the boards are looked up on each render and show their newest
  // content. An id without a board yields an empty list, which `flatMap` drops: the order 3, 1, 2
  // with board 1 gone shows 3 and 2. A board that is not in the draft is not shown until the draft
  // ends.
  const shown = order ? order.flatMap((id) => boards.find((board) => board.id === id) ?? []) : boards;
  const leadOn = useLeadOn();
  // The service refuses an order with a board that was removed on another phone.
  const [saveOrder, isAsking] = useNewestFirst({
    refresh: askForCurrent,
    send: () => {
      // Built from `shown` and not from `order`, so an id whose board is gone is not sent and the
      // positions have no gaps: boards 3 and 2 get positions 1 and 2.
      const newOrder = toPositions(shown.map(({ id }) => id));
      // Without a draft there is no order to save, and no request goes out.
      if (order) dispatch(InspirationActions.onSetInspirationCollectionPositionRequest({ newOrder }, tellFailure));
      leadOn(() => setOrder(null));
    },
    onFailed: tellFailure,
  });
  // Joining compares the lists by content: "3,1,2" differs from "1,2,3". A board moved down and
  // back up gives the same text again and counts as unchanged.
  useLeave({ isBusy: isAsking, isChanged: order !== null && order.join() !== ids.join() });

  // Makes the press handler for one card and direction. The update works on the draft as it is
  // when the timer fires, so quick presses add up: moving 3 up twice turns 1, 2, 3 into 1, 3, 2
  // and then 3, 1, 2. If the draft was cancelled meanwhile it is null and stays so, and a move
  // past either end leaves the list as it is.
  const move = (id: number, step: 1 | -1) => () =>
    setTimeout(() => setOrder((now) => now && moveBoard(now, id, step)), BEFORE_MOVE);
  const manage = (board: BoardRecord) => () => {
    setSelected(board);
    menu.current?.show();
  };
  // The menu is hidden first, so that it does not stay open around the modal.
  const edit = () => {
    menu.current?.hide();
    setEditing(true);
  };
  // Hides the menu here rather than when the question is asked, so the menu is still there for a
  // student who decides against removing.
  const remove = () => {
    if (!selected) return;
    menu.current?.hide();
    dispatch(
      InspirationActions.onDeleteInspirationCollectionRequest({ inspirationCollectionId: selected.id }, tellFailure),
    );
  };
  const askBeforeRemoving = () =>
    askBefore(
      t('userProfile.zelBoard.editBoardCard.removeZelBoard'),
      t('userProfile.zelBoard.editBoardCard.removeZelBoardConfirmation', {
        count: selected?.inspirations?.length ?? 0,
      }),
      remove,
    );

  // The first card gets no handler for up and the last none for down, so a single board has no
  // arrows at all. Cards are keyed by id, so a card keeps its identity when it changes place.
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.list, { paddingBottom: 10 + paddingBottom }]}
      >
        <CustomText accessibilityRole="header" bold size="large">
          {t('userProfile.zelBoard.editBoardCard.manageYourZelBoards')}
        </CustomText>
        <View style={styles.buttons}>
          {order ? (
            <>
              <BasicButton
                style={styles.half}
                buttonColor={color.white}
                text={t('general.actions.cancel')}
                onPress={() => setOrder(null)}
              />
              <BasicButton
                style={styles.half}
                buttonColor={color.azureBlue}
                textColor={color.white}
                text={t('general.actions.save')}
                loading={isAsking}
                onPress={saveOrder}
              />
            </>
          ) : (
            <>
              {boards.length > 0 && (
                <BasicButton
                  style={styles.half}
                  buttonColor={color.grayDark}
                  textColor={color.white}
                  text={t('userProfile.zelBoard.editBoardCard.changeOrder')}
                  onPress={() => setOrder(ids)}
                />
              )}
              <View style={styles.half}>
                <CreateCollectionButton align="stretch" />
              </View>
            </>
          )}
        </View>
        {shown.map((board, index) => (
          <EditBoardCard
            key={board.id}
            board={board}
            onEdit={order ? undefined : manage(board)}
            onMoveUp={order && index > 0 ? move(board.id, -1) : undefined}
            onMoveDown={order && index < shown.length - 1 ? move(board.id, 1) : undefined}
          />
        ))}
      </ScrollView>
      <BasicButtonSlideUp
        slideUpRef={menu}
        title={t('userProfile.zelBoard.editBoardCard.manageZelBoard')}
        buttons={[
          { text: t('userProfile.zelBoard.editBoardCard.editInfo'), onPress: edit },
          {
            type: 'delete',
            text: t('userProfile.zelBoard.editBoardCard.removeZelBoard'),
            onPress: askBeforeRemoving,
          },
        ]}
      />
      <EditCollectionModal modalVisible={isEditing} closeModal={() => setEditing(false)} board={selected} />
    </>
  );
}

/**
 * Both halves grow to share the row. When there are no boards the create button is alone and takes
 * the full width.
 */
const styles = StyleSheet.create({
  list: { gap: 10, paddingTop: 10, paddingHorizontal: constant.SCREEN_PADDING },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  half: { flexGrow: 1 },
});
