/*
 * Shows a count in a red badge and plays a short scale animation when it first appears or the
 * count changes. The animated value is kept in a ref, so it outlasts renders and is shared by the
 * effect and the drawn transform.
 */
import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  count: number;
  style?: StyleProp<ViewStyle>;
}

/** How many things wait to be seen; it bounces when the number changes and is not there at 0. */
export function CountBadge({ count, style }: Props) {
  const scale = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    // Hooks have to run before the early return below, so 0 is handled here as well.
    if (count === 0) return;
    const to = (toValue: number) => Animated.timing(scale, { toValue, duration: 125, useNativeDriver: false });
    // Four steps of 125 ms, half a second in all, ending at the natural size.
    const bounce = Animated.sequence([to(1.3), to(0.9), to(1.1), to(1)]);
    bounce.start();
    return () => bounce.stop();
  }, [count, scale]);

  if (count === 0) return null;
  return (
    <Animated.View pointerEvents="none" style={[styles.badge, style, { transform: [{ scale }] }]}>
      <CustomText size="small" bold color={color.white}>
        {String(count)}
      </CustomText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 18,
    minHeight: 18,
    borderRadius: 11,
    paddingHorizontal: 4,
    paddingVertical: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.red,
  },
});
