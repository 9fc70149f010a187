import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '#/components/theme';

const STEPS = 5;

/** How far a new student has come, from 0 to 5. */
export function StepIndicator({ step }: { step: number }) {
  const { top } = useSafeAreaInsets();
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: STEPS, now: step }}
      style={[styles.bar, { marginTop: top + 10 }]}
    >
      <View style={[styles.done, { width: `${(step / STEPS) * 100}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    height: 6,
    marginBottom: 10,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  done: { height: 6, borderRadius: 3, backgroundColor: color.zeltoraDarkBlue },
});
