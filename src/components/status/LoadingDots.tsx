/*
 * Draws four dots that rise, grow and brighten in turn. One shared value runs from 0 to 1 over and
 * over, and each dot works out its own place in the wave from it, so a single animation keeps them
 * all in step.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { color as colors } from '#/components/theme';
import { useTranslation } from '#/i18n';

const DOTS = [0, 1, 2, 3];
const ROUND_MS = 1400;

interface Props {
  /** The side of the square that the dots flow in. */
  size?: number;
  color?: string;
}

/** A wave runs through a row of dots while something is on its way. */
export function LoadingDots({ size = 100, color = colors.azureBlue }: Props) {
  const { t } = useTranslation();
  const time = useSharedValue(0);
  useEffect(() => {
    // Time jumps from 1 back to 0 at each round; the sine is equal at both ends, so the seam
    // doesn't show.
    time.set(withRepeat(withTiming(1, { duration: ROUND_MS, easing: Easing.linear }), -1));
  }, [time]);
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={t('shell.loading')}
      style={[styles.row, { width: size, height: size }]}
    >
      {DOTS.map((index) => (
        <Dot key={index} index={index} time={time} size={size * 0.16} color={color} />
      ))}
    </View>
  );
}

interface DotProps {
  index: number;
  time: SharedValue<number>;
  size: number;
  color: string;
}

function Dot({ index, time, size, color }: DotProps) {
  const wave = useAnimatedStyle(() => {
    // Runs from 0 to 1, each dot a sixth of a round behind the one before. At time 0.25 dot 0 is
    // at 1, its top, and dot 3 at 0.
    const height = (1 + Math.sin(2 * Math.PI * (time.get() - index / 6))) / 2;
    return {
      opacity: 0.35 + 0.65 * height,
      transform: [{ translateY: -size * 0.7 * height }, { scale: 0.7 + 0.3 * height }],
    };
  });
  return (
    <Animated.View style={[{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }, wave]} />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
