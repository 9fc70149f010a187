import type { ImageContentFit, ImageStyle } from 'expo-image';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { color } from '#/components/theme';
import { Picture } from './Picture';

export interface BasicImageProps {
  pictureUrl?: string | null;
  style?: StyleProp<ImageStyle>;
  /** Keeps the picture on the phone. */
  fastImage?: boolean;
  resizeMode?: ImageContentFit;
  priority?: 'low' | 'normal' | 'high';
  blurRadius?: number;
  /** What the picture shows, for those who can't see it. */
  accessibilityLabel?: string;
}

/** A picture, or an empty grey box. */
export function BasicImage({
  pictureUrl,
  style,
  fastImage = true,
  resizeMode = 'contain',
  priority = 'normal',
  blurRadius = 0,
  // Without any text a browser would have the picture's address read out.
  accessibilityLabel = '',
}: BasicImageProps) {
  if (!pictureUrl) return <View style={[{ backgroundColor: color.whiteShadeDark }, style as StyleProp<ViewStyle>]} />;
  return (
    <Picture
      source={pictureUrl}
      style={style}
      contentFit={resizeMode}
      priority={priority}
      blurRadius={blurRadius}
      cachePolicy={fastImage && !blurRadius ? 'disk' : 'none'}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
