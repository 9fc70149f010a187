import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Image, type ImageContentFit, type ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '#/components/theme';

interface Props {
  pictureUrl?: string | null;
  style?: StyleProp<ImageStyle>;
  /** Keeps the picture on the phone. */
  fastImage?: boolean;
  resizeMode?: ImageContentFit;
  priority?: 'low' | 'normal' | 'high';
  blurRadius?: number;
  emptyIconSize?: number;
}

/** A picture, blurred if asked for, or a grey box with a photo glyph. */
export function CustomImage({
  pictureUrl,
  style,
  fastImage = true,
  resizeMode = 'contain',
  priority = 'normal',
  blurRadius = 0,
  emptyIconSize = 50,
}: Props) {
  if (!pictureUrl) {
    return (
      <View style={[styles.empty, style as StyleProp<ViewStyle>]}>
        <MaterialIcons name="photo" size={emptyIconSize} color={color.slateDark} />
      </View>
    );
  }
  return (
    <Image
      source={pictureUrl}
      style={style}
      contentFit={resizeMode}
      priority={priority}
      blurRadius={blurRadius}
      cachePolicy={fastImage && !blurRadius ? 'disk' : 'none'}
    />
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.whiteShadeDark },
});
