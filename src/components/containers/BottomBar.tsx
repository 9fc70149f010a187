import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { constant } from '#/components/theme';
import { useKeyboardShown } from '#/core/useKeyboardShown';
import { holdSecondTap } from '#/platform/window/secondTap';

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
  const isHidden = useKeyboardShown();
  const bar = useRef<View>(null);
  useEffect(() => {
    if (isHidden) return;
    // A switch above it is meant to be flipped back at once.
    let top = 0;
    bar.current?.measureInWindow((_x, y) => {
      top = y;
      holdSecondTap(top);
    });
    return () => holdSecondTap(top);
  }, [isHidden]);
  if (isHidden) return null;
  return (
    <View ref={bar} style={[styles.bar, { backgroundColor, paddingBottom: 15 + (extraPadding ? bottom : 0) }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: 10, paddingHorizontal: 30 },
});
