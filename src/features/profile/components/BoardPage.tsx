/*
 * Draws one board as a square page: up to four of its pictures as a tiled image, with a label over
 * them that holds the hobby and the title. The pictures and the label share one press target,
 * which runs `onPress`. The add button is a sibling of that target, not a child, and has its own
 * handler; it is there only when `onAddPicture` is given, which also changes the icon of the empty
 * tiles.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ImageBoard } from '#/components/images/ImageBoard';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { BoardRecord } from '../types';
import { BoardLabel } from './BoardLabel';

interface Props {
  board: BoardRecord;
  /**
   * Side of the square; the label takes 0.7 of it, so a size of 300 gives a label 210 wide.
   */
  size: number;
  onPress: () => void;
  /** Puts another picture on an own board. */
  onAddPicture?: () => void;
}

export function BoardPage({ board, size, onPress, onAddPicture }: Props) {
  const { t } = useTranslation();
  // A board without a hobby gives a single space, not an empty string, so the line above the title
  // still has text to lay out. The title below does the same.
  const hobby = board.hobby?.hobbyId ? t.dynamic(`general.tagList.${board.hobby.hobbyId}`, ' ') : ' ';
  return (
    <View style={styles.board}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={board.title}
        onPress={onPress}
        style={{ width: size, height: size }}
      >
        <ImageBoard
          pictureUrlList={board.inspirations?.slice(0, 4).map(({ image }) => image?.default)}
          size={size}
          spacing={7}
          borderRadius={12}
          roundedInside={false}
          emptyItem={onAddPicture ? 'camera-alt' : 'photo'}
        />
        <BoardLabel width={0.7 * size}>
          <CustomText numberOfLines={1} fontStyle="italic" color={color.slate}>
            {hobby}
          </CustomText>
          <CustomText bold numberOfLines={2} textAlign="center">
            {board.title || ' '}
          </CustomText>
        </BoardLabel>
      </Pressable>
      {onAddPicture && (
        <BasicButton
          style={styles.add}
          buttonColor={color.azureBlue}
          textColor={color.white}
          text={t('general.actions.uploadImage')}
          icon={<MaterialIcons name="add" size={22} color={color.white} />}
          onPress={onAddPicture}
        />
      )}
    </View>
  );
}

/**
 * The add button is out of the flow: it lies 12 above the lower edge of the board and adds nothing
 * to its height.
 */
const styles = StyleSheet.create({
  board: { alignSelf: 'center' },
  add: { position: 'absolute', bottom: 12, alignSelf: 'center' },
});
