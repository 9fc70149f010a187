import { Pressable, StyleSheet } from 'react-native';
import { ImageBoard } from '#/components/images/ImageBoard';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { BoardRecord } from '../types';
import { BoardLabel } from './BoardLabel';

interface Props {
  board: BoardRecord;
  size: number;
  isOwn: boolean;
  onPress: () => void;
}

export function BoardPage({ board, size, isOwn, onPress }: Props) {
  const { t } = useTranslation();
  const hobby = board.hobby?.hobbyId ? t.dynamic(`general.tagList.${board.hobby.hobbyId}`, ' ') : ' ';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={board.title}
      onPress={onPress}
      style={[styles.board, { width: size, height: size }]}
    >
      <ImageBoard
        pictureUrlList={board.inspirations?.slice(0, 4).map(({ image }) => image?.default)}
        size={size}
        spacing={7}
        borderRadius={12}
        roundedInside={false}
        emptyItem={isOwn ? 'camera-alt' : 'photo'}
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
  );
}

const styles = StyleSheet.create({ board: { alignSelf: 'center' } });
