/*
 * Draws a board as a card with its pictures, title, caption and hobby, next to either an edit
 * button or arrows for moving it. It holds no state: the handlers it is given decide what it
 * offers. `onEdit` wins over the arrows, so the parent has to leave it out while the boards are
 * arranged.
 */
import Feather from '@expo/vector-icons/Feather';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { EditButton } from '#/components/buttons/EditButton';
import { ImageBoard } from '#/components/images/ImageBoard';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { InspirationCollectionSummary } from '../../types';

interface Props {
  board: InspirationCollectionSummary;
  /** While the boards are arranged, and the place allows it. */
  onMoveUp?: () => void;
  /**
   * An arrow without a handler is not drawn, which is how the last card goes without this one.
   */
  onMoveDown?: () => void;
  /** At all other times. */
  onEdit?: () => void;
}

/** One of the own boards in the list where they are managed. */
export function EditBoardCard({ board, onMoveUp, onMoveDown, onEdit }: Props) {
  const { t } = useTranslation();
  // The title also goes into the labels of the buttons, where a missing one would be read out as
  // "undefined".
  const { title = '', caption, hobby, inspirations } = board;
  // Builds an arrow button. The title is part of its label, so that a screen reader can tell the
  // arrows of different cards apart: the label "Up" on a board "Cats" gives "Up: Cats".
  const move = (icon: 'chevron-up' | 'chevron-down', label: string, onPress: () => void): ReactNode => (
    <BasicButton
      buttonColor={color.gray}
      icon={<Feather name={icon} size={25} color={color.white} />}
      accessibilityLabel={`${label}: ${title}`}
      onPress={onPress}
    />
  );
  // Caption and hobby are turned into booleans before `&&`, because an empty string or a 0 would
  // otherwise itself become a child of the view, and React Native takes raw text only inside a
  // text component.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ImageBoard
          size={120}
          spacing={3}
          emptyIconSize={20}
          pictureUrlList={inspirations.slice(0, 4).map(({ image }) => image?.small)}
        />
        {onEdit ? (
          <EditButton text={false} of={title} onPress={onEdit} />
        ) : (
          <View style={styles.moves}>
            {onMoveUp && move('chevron-up', t('shell.moveUp'), onMoveUp)}
            {onMoveDown && move('chevron-down', t('shell.moveDown'), onMoveDown)}
          </View>
        )}
      </View>
      <CustomText bold>{title}</CustomText>
      {Boolean(caption) && <CustomText>{caption}</CustomText>}
      {Boolean(hobby?.hobbyId) && (
        <CustomText color={color.slate}>{t.dynamic(`general.tagList.${hobby?.hobbyId}`, hobby?.hobbyName)}</CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 10, borderRadius: constant.CARD_BORDER_RADIUS, backgroundColor: color.white },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  moves: { gap: 10 },
});
