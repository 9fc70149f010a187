/*
 * Shows a round picture, with a second picture at its lower left and a green dot at its lower
 * right when asked for, or a disc with a photo icon when there is no address. The content is built
 * first and then wrapped in a plain view or in a button, depending on whether there is something
 * to press.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ImageStyle } from 'expo-image';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '#/components/images/Picture';
import { color } from '#/components/theme';

export interface AvatarProps {
  pictureUrl?: string | null;
  /** A second, small picture: a company's logo on one of its people. */
  additionalPictureUrl?: string | null;
  size?: number;
  isActive?: boolean;
  /** Keeps the picture on the phone. */
  fastImage?: boolean;
  onPress?: () => void;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Whose picture it is. */
  name?: string;
}

export function Avatar({
  pictureUrl,
  additionalPictureUrl,
  size = 50,
  isActive = false,
  fastImage = true,
  onPress,
  style,
  containerStyle,
  name = '',
}: AvatarProps) {
  // All three follow from `size`: at 50 the disc has a radius of 25, the second picture is 20 wide
  // and the dot 12.5.
  const disc = { width: size, height: size, borderRadius: size / 2 };
  const small = { width: size / 2.5, height: size / 2.5, borderRadius: size / 5 };
  const dot = { width: size / 4, height: size / 4, borderRadius: size / 8 };
  // Null, undefined and an empty string all lead to the icon, and then neither the second picture
  // nor the dot is drawn, even if asked for.
  const content = pictureUrl ? (
    <>
      <Picture
        source={pictureUrl}
        style={[styles.disc, disc, style]}
        contentFit="cover"
        cachePolicy={fastImage ? 'disk' : 'none'}
        accessibilityLabel={name}
      />
      {additionalPictureUrl && (
        <Picture source={additionalPictureUrl} accessibilityLabel="" style={[styles.additional, small]} />
      )}
      {isActive && <View style={[styles.active, dot]} />}
    </>
  ) : (
    <View aria-hidden style={[styles.disc, styles.empty, disc, style as StyleProp<ViewStyle>]}>
      <MaterialIcons name="photo" size={size / 3} color={color.grayWhite} />
    </View>
  );
  // Both wrappers take the same `containerStyle`, so a caller can add or drop `onPress` without
  // styling the avatar anew.
  if (!onPress) return <View style={containerStyle}>{content}</View>;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={name} onPress={onPress} style={containerStyle}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  additional: { position: 'absolute', left: 0, bottom: 0 },
  active: { position: 'absolute', right: -4, bottom: 0, backgroundColor: 'limegreen' },
  // Also under a picture, whose address may be dead.
  disc: { backgroundColor: color.slateLight },
  empty: { alignItems: 'center', justifyContent: 'center' },
});
