/*
 * Wraps content in a pressable that holds back the first tap for a moment. If no second tap
 * follows within delay, singleTap runs; if one does, the timer is cancelled and doubleTap runs
 * instead. A single tap therefore takes effect only after the wait.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withSpring } from 'react-native-reanimated';
import { color } from '#/components/theme';

interface Props {
  singleTap?: () => void;
  doubleTap?: () => void;
  /** How long a second tap is waited for, in ms. */
  delay?: number;
  accessibilityLabel?: string;
  children: ReactNode;
}

/** Tells one tap from two. A thumb shows over the content after two. */
export function DoubleTap({ singleTap, doubleTap, delay = 210, accessibilityLabel, children }: Props) {
  // Null means that no first tap is pending, so it must be reset whenever the timer fires or is
  // cleared.
  const waiting = useRef<ReturnType<typeof setTimeout> | null>(null);
  const thumb = useSharedValue(0);
  // At 0 the thumb is invisible at scale 0.7; at 1 it is opaque at 1.1.
  const thumbStyle = useAnimatedStyle(() => ({
    opacity: thumb.get(),
    transform: [{ scale: 0.7 + 0.4 * thumb.get() }],
  }));

  useEffect(
    () => () => {
      // Keeps singleTap from running after the component is gone.
      if (waiting.current) clearTimeout(waiting.current);
    },
    [],
  );

  const tap = () => {
    if (!waiting.current) {
      waiting.current = setTimeout(() => {
        waiting.current = null;
        singleTap?.();
      }, delay);
      return;
    }
    clearTimeout(waiting.current);
    waiting.current = null;
    // Without a doubleTap, two quick taps count as one single tap.
    if (!doubleTap) {
      singleTap?.();
      return;
    }
    doubleTap();
    thumb.set(withSequence(withSpring(1), withSpring(0)));
  };

  return (
    <Pressable accessibilityRole="button" accessibilityLabel={accessibilityLabel} onPress={tap}>
      {children}
      <Animated.View pointerEvents="none" style={[styles.overlay, thumbStyle]}>
        <MaterialIcons name="thumb-up" size={110} color={color.white} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
