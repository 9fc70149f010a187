/*
 * Draws one square cell of a picture grid, with a round close button over its top right corner
 * when onRemove is given. The two handlers are independent of each other, and the caller sets the
 * mode of the cell by which one it passes.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { BasicImage } from '#/components/images/BasicImage';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { InspirationDTO } from '../../types';

interface Props {
  picture: InspirationDTO;
  /**
   * Leaving it out disables the picture, but not the close button, which is a Pressable beside it
   * and not inside it.
   */
  onPress?: () => void;
  /** Shows the button that takes the picture off its board. */
  onRemove?: () => void;
}

export function GridPicture({ picture, onPress, onRemove }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.cell}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={picture.caption || t('shell.showPicture')}
        disabled={!onPress}
        onPress={onPress}
      >
        <BasicImage pictureUrl={picture.image?.small} resizeMode="cover" style={styles.picture} />
      </Pressable>
      {onRemove && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('inspirationCollection.confirmDelete.title')}
          hitSlop={7}
          onPress={onRemove}
          style={styles.remove}
        >
          <MaterialIcons name="close" size={25} color={color.grayDark} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * Two cells fill a list padded by 8 on each side. In a window 360 wide a cell is (360 - 24) / 2 -
 * 4 = 164, or 172 with its margins, and two make 344 = 360 - 16. Changing the padding or the
 * margin means changing this sum.
 */
const styles = StyleSheet.create({
  cell: { width: (WINDOW_WIDTH - 24) / 2 - 4, margin: 4 },
  picture: { width: '100%', aspectRatio: 1, borderRadius: 12 },
  remove: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 25,
    height: 25,
    borderRadius: 12.5,
    backgroundColor: color.white,
  },
});
