/*
 * Fades its children in and out without end and hides them from screen readers.
 */
import { type ReactNode, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/** Shapes that stand for what is on its way. */
export function Shimmer({ children }: { children: ReactNode }) {
  const opacity = useSharedValue(1);
  const shimmer = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    // The last argument plays each fade backwards too, so the opacity swings between 1 and 0.4.
    opacity.set(withRepeat(withTiming(0.4, { duration: 800 }), -1, true));
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={shimmer}>
      {children}
    </Animated.View>
  );
}
