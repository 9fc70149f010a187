/*
 * Puts a border round an avatar by centring it on a larger disc in the border's colour. With
 * `expandModal` and a picture the whole is wrapped in a ZoomableImage; otherwise the ring stands
 * alone and the avatar inside takes the press.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZoomableImage } from '#/components/images/ZoomableImage';
import { color } from '#/components/theme';
import { Avatar, type AvatarProps } from './Avatar';

interface Props extends Omit<AvatarProps, 'style' | 'containerStyle'> {
  borderWidth?: number;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  /** A tap opens the picture over the whole screen. */
  expandModal?: boolean;
}

export function AvatarWithBorder({
  size = 50,
  borderWidth = 0,
  borderColor = color.white,
  style,
  expandModal = false,
  isActive = false,
  onPress,
  ...avatar
}: Props) {
  const disc = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });
  const ring = [styles.ring, disc(size), { backgroundColor: borderColor }, style];
  // The border is taken from within `size`: 50 with a border of 2 leaves 46 for the picture, and
  // the whole stays 50 wide.
  const picture = { ...avatar, size: size - 2 * borderWidth };
  // Without a picture there is nothing to enlarge. `onPress` has no effect whenever `expandModal`
  // is set, with or without a picture.
  if (!expandModal || !avatar.pictureUrl) {
    return (
      <View style={ring}>
        <Avatar {...picture} isActive={isActive} onPress={expandModal ? undefined : onPress} />
      </View>
    );
  }
  // `isActive` is not passed on here, or Avatar would draw its own dot as well.
  return (
    <ZoomableImage pictureUrl={avatar.pictureUrl} name={avatar.name} cornerRadius={size / 2}>
      <View style={ring}>
        <Avatar {...picture} />
        {/* Smaller beside a large picture than on a small one. */}
        {isActive && <View style={[styles.active, disc(size / 6)]} />}
      </View>
    </ZoomableImage>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  active: { position: 'absolute', right: 6, bottom: 12, backgroundColor: 'limegreen' },
});
