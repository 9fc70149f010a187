/*
 * Stacks an optional header and a padded body in one frame, which is a plain View or the gradient
 * wrapper. The body is white only on the plain frame, as it would otherwise hide the gradient.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color, constant } from '#/components/theme';
import { ZeltoraGradientWrapper } from './ZeltoraGradientWrapper';

interface Props {
  children?: ReactNode;
  headerComponent?: ReactNode;
  /** Shows the brand gradient behind the content. */
  zeltoraBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A white card under an optional header of the caller's making. */
export function Card({ children, headerComponent, zeltoraBackground = false, style, contentStyle }: Props) {
  const Frame = zeltoraBackground ? ZeltoraGradientWrapper : View;
  return (
    <Frame style={[styles.frame, zeltoraBackground && styles.gradient, style]}>
      {headerComponent}
      <View style={[styles.body, !headerComponent && styles.top, !zeltoraBackground && styles.white, contentStyle]}>
        {children}
      </View>
    </Frame>
  );
}

const radius = constant.CARD_BORDER_RADIUS;

/**
 * The body rounds its top corners only without a header; with one, its top edge is straight so
 * that the two join, and the header has to round its own.
 */
const styles = StyleSheet.create({
  frame: { marginVertical: radius },
  gradient: { borderRadius: radius },
  body: {
    alignItems: 'stretch',
    padding: constant.CARD_PADDING,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
  top: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  white: { backgroundColor: color.white },
});
