import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { constant } from '#/components/theme';
import { useKeyboardShown } from '#/core/useKeyboardShown';
import { holdSecondTap, isSecondTap } from '#/platform/window/secondTap';

/** What a scrolling page keeps free at its end, so that the bar covers none of it. */
export const BOTTOM_BAR_SPACE = 40 + constant.BUTTON_HEIGHTS.gigantic;

interface Props {
  children: ReactNode;
  /** Keeps the phone's own edge free beneath it. */
  extraPadding?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Lies over the bottom of its screen, and makes room while one writes. */
export function BottomBar({ children, extraPadding = true, backgroundColor = 'rgba(255,255,255,0.85)', style }: Props) {
  const { bottom } = useSafeAreaInsets();
  // The bar of the screen before had its button at the same place.
  useEffect(holdSecondTap, []);
  if (useKeyboardShown()) return null;
  return (
    <View
      style={[styles.bar, { backgroundColor, paddingBottom: 15 + (extraPadding ? bottom : 0) }, style]}
      onStartShouldSetResponderCapture={isSecondTap}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: 10, paddingHorizontal: 30 },
});
