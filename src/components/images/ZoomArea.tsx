/*
 * Keeps scale and offset in shared values that the gestures change and an animated style reads, so
 * zooming needs no React render. A pinch or a move first saves the current state in `start`, then
 * computes each update from it. A double tap and a pinch that ends too small both go through
 * `zoomTo`, which also brings the content back to the centre.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const MOST = 4;
const BY_DOUBLE_TAP = 2.5;

/** Its content is zoomed with two fingers or two taps, and moved with one finger while it is zoomed. */
export function ZoomArea({ children }: { children: ReactNode }) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // Gesture events report the change since the gesture began, so they are applied to this saved
  // state, not to the current one.
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  // Marked as a worklet, like `zoomTo`, because the gesture callbacks run it on the UI thread.
  const remember = () => {
    'worklet';
    start.set({ scale: scale.get(), x: x.get(), y: y.get() });
  };
  const zoomTo = (to: number) => {
    'worklet';
    scale.set(withTiming(to));
    x.set(withTiming(0));
    y.set(withTiming(0));
  };

  // From a scale of 2, spreading by 1.5 gives 3; from 3 it would give 4.5 and stops at 4. There is
  // no lower limit during the pinch.
  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate((event) => scale.set(Math.min(MOST, start.get().scale * event.scale)))
    .onEnd(() => {
      // A picture pinched smaller than its normal size glides back when the fingers lift.
      if (scale.get() < 1) zoomTo(1);
    });
  const move = Gesture.Pan()
    .onStart(remember)
    .onUpdate((event) => {
      // At normal size the content stays put.
      if (scale.get() <= 1) return;
      x.set(start.get().x + event.translationX);
      y.set(start.get().y + event.translationY);
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => zoomTo(scale.get() > 1 ? 1 : BY_DOUBLE_TAP));

  // Translation stands before scale, so a finger's 10 points move the content by 10 points at any
  // zoom.
  const zoomed = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  // Lets a pinch and a move run together instead of one cancelling the other.
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, move, doubleTap)}>
      <Animated.View style={[styles.area, zoomed]}>{children}</Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
