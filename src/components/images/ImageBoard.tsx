/*
 * Lays out four square tiles in two rows, filling them from two parallel lists. A tile's index, 0
 * to 3, picks its picture, its outer corner and the number handed to `onPressImage`, so these
 * orders must agree. Tiles without a picture show an icon on a plain face.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { Picture } from './Picture';

interface Props {
  /** Picture addresses by tile: top left, top right, bottom left, bottom right. */
  pictureUrlList?: (string | null | undefined)[];
  /** Pictures of the app, where a tile has no address. */
  sourceList?: (number | undefined)[];
  size?: number;
  spacing?: number;
  borderRadius?: number;
  /** Rounds every tile; false rounds only the board's own corners. */
  roundedInside?: boolean;
  emptyItem?: ComponentProps<typeof MaterialIcons>['name'];
  emptyIconSize?: number;
  emptyDarkMode?: boolean;
  onPressImage?: (tile: number) => void;
}

/**
 * In the order of the tiles, since `tile` looks up its corner by index.
 */
const OUTER_CORNERS = [
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

/** A square of four pictures that shows one board. */
export function ImageBoard({
  pictureUrlList = [],
  sourceList = [],
  size = 100,
  spacing = 5,
  borderRadius = 10,
  roundedInside = true,
  emptyItem = 'photo',
  emptyIconSize = size / 8,
  emptyDarkMode = false,
  onPressImage,
}: Props) {
  const { t } = useTranslation();
  // Two tiles and the gap fill the row exactly: a size of 100 and a spacing of 5 give 47.5.
  // Anything wider would wrap after one tile.
  const side = (size - spacing) / 2;
  const [face, glyph] = emptyDarkMode
    ? [color.grayDark, color.whiteShadeDark]
    : [color.whiteShadeDark, color.slateDark];

  const tile = (index: number) => {
    // An address wins over the app's own picture; null, undefined or an empty string falls through
    // to `sourceList`.
    const source = pictureUrlList[index] || sourceList[index];
    // The computed key sets one radius. With `roundedInside` false, tile 0 gets just
    // `borderTopLeftRadius`.
    const shape = { width: side, height: side, [roundedInside ? 'borderRadius' : OUTER_CORNERS[index]]: borderRadius };
    const content = source ? (
      <Picture source={source} accessibilityLabel="" style={shape} contentFit="cover" priority="high" />
    ) : (
      <View style={[styles.empty, shape, { backgroundColor: face }]}>
        <MaterialIcons name={emptyItem} size={emptyIconSize} color={glyph} />
      </View>
    );
    // Without a handler the tiles are plain views, so they aren't announced as buttons. With one,
    // the spoken number starts at 1 while the handler receives the index from 0.
    if (!onPressImage) return <View key={index}>{content}</View>;
    return (
      <Pressable
        key={index}
        accessibilityRole="button"
        accessibilityLabel={t('shell.picture', { count: index + 1 })}
        onPress={() => onPressImage(index)}
      >
        {content}
      </Pressable>
    );
  };

  // Draws four tiles even when the lists are shorter, and ignores entries beyond the fourth.
  return <View style={[styles.board, { width: size, height: size, gap: spacing }]}>{[0, 1, 2, 3].map(tile)}</View>;
}

const styles = StyleSheet.create({
  board: { flexDirection: 'row', flexWrap: 'wrap' },
  empty: { alignItems: 'center', justifyContent: 'center' },
});
