/*
 * Paints a text by using its words as a mask over a gradient. The same words stand again inside
 * the gradient with opacity 0, only to give it their size. Both copies share the look and the line
 * limit, so that mask and gradient cover the same box.
 */
import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { Text } from 'react-native';
import { color } from '#/components/theme';
import { textFont } from './textFont';
import { fontSizeOf } from './textStyle';
import type { ZeltoraTextProps } from './ZeltoraText.types';

/** A text painted with the brand gradient. */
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
  // The caller's style comes last and can override the size, weight and family.
  const look = [{ fontSize: fontSizeOf(sizes), fontWeight, fontFamily }, style];
  return (
    <MaskedView
      // The words themselves are a mask, and what can't be seen isn't read out.
      accessible
      accessibilityRole="header"
      accessibilityLabel={children}
      maskElement={
        <Text numberOfLines={numberOfLines} style={look}>
          {children}
        </Text>
      }
    >
      <LinearGradient colors={[color.zeltoraDarkBlue, color.zeltoraLightBlue]} start={fadeStart} end={fadeEnd}>
        <Text numberOfLines={numberOfLines} style={[look, { opacity: 0 }]}>
          {children}
        </Text>
      </LinearGradient>
    </MaskedView>
  );
}
