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
  ...avatar
}: Props) {
  const ring = { width: size, height: size, borderRadius: size / 2, backgroundColor: borderColor };
  const picture = (
    <Avatar {...avatar} size={size - 2 * borderWidth} onPress={expandModal ? undefined : avatar.onPress} />
  );
  const ringed = <View style={[styles.ring, ring, style]}>{picture}</View>;
  if (!expandModal || !avatar.pictureUrl) return ringed;
  return (
    <ZoomableImage pictureUrl={avatar.pictureUrl} name={avatar.name} cornerRadius={size / 2}>
      {ringed}
    </ZoomableImage>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
