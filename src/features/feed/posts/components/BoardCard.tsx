/*
 * Draws the head of a board: whose it is, its title, caption and hobby, and for the owner the
 * buttons to change it. The pencil opens a menu that leads either to the form for the board's
 * details or to the mode for handling its pictures; the plus opens the form for adding one. Menu
 * and forms belong to this card, whereas the handling mode is held by the caller and only switched
 * from here.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { BasicButton } from '#/components/buttons/BasicButton';
import { EditButton } from '#/components/buttons/EditButton';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { navigateToUser } from '#/core/navigation/navigateTo';
import { AddImageModal } from '#/features/profile/editing/components/AddImageModal';
import { EditCollectionModal } from '#/features/profile/editing/components/EditCollectionModal';
import { useNewestFace } from '#/features/profile/useNewestFace';
import { useTranslation } from '#/i18n';
import type { Board } from './CollectionGridScene';

interface Props {
  /**
   * The pictures are left out of the type because the card does not draw them, so a caller need
   * not have them.
   */
  board: Omit<Board, 'inspirations'>;
  /**
   * Shows the company in place of the student, leaves out the hobby and makes the avatar
   * impossible to tap.
   */
  companyGallary: boolean;
  isOwner: boolean;
  /** The owner is taking pictures off the board. */
  isHandling: boolean;
  /**
   * Called with true from the menu and with false by the finish button, which replaces the pencil
   * and the plus while handling is on.
   */
  setHandling: (isHandling: boolean) => void;
}

/** Says above its pictures what a board is about. */
export function BoardCard({ board, companyGallary, isOwner, isHandling, setHandling }: Props) {
  const { t } = useTranslation();
  // Stays null for anyone but the owner, since the menu is drawn for the owner only; hence the
  // optional calls.
  const menu = useRef<SlideUpHandle>(null);
  const { company, hobby, title, caption } = board;
  const student = useNewestFace(board.student);
  // The two forms stay mounted for the owner and are shown by these flags, so each has to be set
  // back by its form's `closeModal`.
  const [isAdding, setAdding] = useState(false);
  const [isEditing, setEditing] = useState(false);
  // The menu is hidden first, so that it does not stay open together with the form.
  const edit = () => {
    menu.current?.hide();
    setEditing(true);
  };

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Avatar
          size={33}
          name={companyGallary ? company?.companyName : student?.fullName}
          pictureUrl={companyGallary ? company?.pictureUrl : student?.pictureUrl}
          onPress={!companyGallary && student ? () => navigateToUser(student) : undefined}
        />
        <View style={styles.gap} />
        {isOwner && isHandling && (
          <BasicButton
            text={t('general.actions.finished')}
            buttonColor={color.azureBlue}
            textColor={color.white}
            onPress={() => setHandling(false)}
          />
        )}
        {isOwner && !isHandling && (
          <>
            <EditButton text={false} onPress={() => menu.current?.show()} />
            <BasicButton
              accessibilityLabel={t('general.actions.add')}
              buttonColor={color.azureBlue}
              icon={<MaterialIcons name="add" size={30} color={color.white} />}
              onPress={() => setAdding(true)}
            />
          </>
        )}
      </View>
      <CustomText bold>{title}</CustomText>
      {Boolean(caption) && <CustomText>{caption}</CustomText>}
      {!companyGallary && hobby && (
        <CustomText color={color.monochrome}>
          {t.dynamic(`general.tagList.${hobby.hobbyId}`, hobby.hobbyName)}
        </CustomText>
      )}
      {isOwner && (
        <>
          <BasicButtonSlideUp
            slideUpRef={menu}
            title={t('userProfile.zelBoard.editBoardCard.manageZelBoard')}
            buttons={[
              {
                text: t('inspirationCollection.edit.editInformation'),
                onPress: edit,
              },
              {
                text: t('inspirationCollection.edit.handleImages'),
                // Hides the menu as well, since the pictures to be handled lie on the page itself.
                // The row above then swaps its buttons for the finish button.
                onPress: () => {
                  menu.current?.hide();
                  setHandling(true);
                },
              },
            ]}
          />
          <EditCollectionModal modalVisible={isEditing} closeModal={() => setEditing(false)} board={board} />
          <AddImageModal modalVisible={isAdding} closeModal={() => setAdding(false)} collectionId={board.id} />
        </>
      )}
    </View>
  );
}

/**
 * The empty `gap` view takes all free width in the row and so pushes the buttons to its far end.
 */
const styles = StyleSheet.create({
  card: { margin: 4, padding: 10, gap: 5, borderRadius: 12, backgroundColor: color.white },
  // As high with one button as with the other.
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: constant.BUTTON_HEIGHTS.medium + 4 },
  gap: { flex: 1 },
});
