/*
 * Draws one chosen picture as a square tile with a round cross over its corner. The picture sits
 * inside ZoomableImage, while the cross is its sibling and not its child, so a press on it reaches
 * onRemove alone. The tile holds no list: the parent must take the picture out when onRemove is
 * called.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { BasicImage } from '#/components/images/BasicImage';
import { ZoomableImage } from '#/components/images/ZoomableImage';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';

interface Props {
  uri: string;
  /** Counted from 1. */
  position: number;
  onRemove: () => void;
}

/**
 * Sized for two tiles in a row. At a window width of 400 the side is 170; two sides and four
 * margins of 10 make 380, which leaves 20 for what surrounds them.
 */
const SIDE = (WINDOW_WIDTH - 60) / 2;

/** A picture that goes with the post: a tap shows it whole, the cross leaves it out. */
export function PickedPicture({ uri, position, onRemove }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.tile}>
      <ZoomableImage pictureUrl={uri} name={t('shell.picture', { count: position })}>
        <BasicImage pictureUrl={uri} resizeMode="cover" style={styles.picture} />
      </ZoomableImage>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('feed.removePicture', { count: position })}
        hitSlop={7}
        onPress={onRemove}
        style={styles.remove}
      >
        <MaterialIcons name="close" size={18} color={color.white} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { margin: 10 },
  picture: { width: SIDE, height: SIDE, borderRadius: 12 },
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.grayDark,
  },
});
