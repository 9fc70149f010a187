import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  /** How far the pages are scrolled. */
  scrollX: SharedValue<number>;
  /** One dot for each of its elements. */
  data: readonly unknown[];
  /** From one page to the next. */
  itemWidth: number;
  /** Lets the dots lead to their pages, for those who can't swipe. */
  onPressDot?: (index: number) => void;
}

/** Page dots that grow and turn blue as their pages come to the middle. */
export function Indicator({ data, ...dot }: Props) {
  return (
    <View style={styles.row}>
      {data.map((_, index) => (
        <Dot key={`indicator-${index}`} index={index} {...dot} />
      ))}
    </View>
  );
}

function Dot({ index, scrollX, itemWidth, onPressDot }: Omit<Props, 'data'> & { index: number }) {
  const { t } = useTranslation();
  const steps = [index - 1, index, index + 1].map((page) => page * itemWidth);
  const size = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(scrollX.get(), steps, [1, 1.6, 1], Extrapolation.CLAMP) }],
  }));
  const blue = useAnimatedStyle(() => ({
    opacity: interpolate(scrollX.get(), steps, [0, 1, 0], Extrapolation.CLAMP),
  }));
  return (
    <Pressable
      disabled={!onPressDot}
      hitSlop={5}
      accessibilityRole="button"
      accessibilityLabel={t('shell.page', { count: index + 1 })}
      onPress={() => onPressDot?.(index)}
    >
      <Animated.View style={[styles.dot, size]}>
        <Animated.View style={[styles.blue, blue]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingHorizontal: 20 },
  dot: { width: 10, height: 10, margin: 5, borderRadius: 5, backgroundColor: color.monochrome },
  blue: { flex: 1, borderRadius: 5, backgroundColor: color.azureBlue },
});
