/*
 * Paints a text with a CSS gradient clipped to its letters, so no separate mask is needed.
 */
import { Text, type TextStyle } from 'react-native';
import { color } from '#/components/theme';
import { textFont } from './textFont';
import { fontSizeOf } from './textStyle';
import type { ZeltoraTextProps } from './ZeltoraText.types';

/**
 * The letters must be transparent, or they would cover the background.
 */
const CLIPPED = { backgroundClip: 'text', WebkitBackgroundClip: 'text', color: 'transparent' } as TextStyle;

export function ZeltoraText({
  children,
  fontFamily = textFont,
  fontWeight = 'normal',
  style,
  numberOfLines,
  fadeStart = { x: 0, y: 1 },
  fadeEnd = { x: 1, y: 0 },
  ...sizes
}: ZeltoraTextProps) {
  // CSS measures clockwise from upwards, atan2 from the right, hence the added 90. The default
  // fade gives -45 + 90 = 45 degrees.
  const angle = Math.round((Math.atan2(fadeEnd.y - fadeStart.y, fadeEnd.x - fadeStart.x) * 180) / Math.PI + 90);
  const gradient = {
    backgroundImage: `linear-gradient(${angle}deg, ${color.zeltoraDarkBlue}, ${color.zeltoraLightBlue})`,
  } as TextStyle;
  return (
    <Text
      numberOfLines={numberOfLines}
      style={[{ fontSize: fontSizeOf(sizes), fontWeight, fontFamily }, CLIPPED, gradient, style]}
    >
      {children}
    </Text>
  );
}
