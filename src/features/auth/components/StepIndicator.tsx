import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '#/components/theme';
import { LanguageSelector } from './LanguageSelector';
import { StepArrow } from './StepArrow';

const STEPS = 5;

export interface StepIndicatorProps {
  step: number;
  /** Where the step before can still be changed: an arrow leads there. */
  onBack?: () => void;
}

/** How far a new student has come, from 0 to 5, and the language: a mailed link may have opened the app in another one. */
export function StepIndicator({ step, onBack }: StepIndicatorProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { marginTop: top + 10 }]}>
      {onBack && <StepArrow onPress={onBack} />}
      <View accessibilityRole="progressbar" accessibilityValue={{ min: 0, max: STEPS, now: step }} style={styles.bar}>
        <View style={[styles.done, { width: `${(step / STEPS) * 100}%` }]} />
      </View>
      <View style={styles.language}>
        <LanguageSelector mini darkMode />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  // The row stays as high as the bar.
  language: { marginVertical: -10, marginLeft: 10 },
  bar: {
    flex: 1,
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  done: { height: 6, borderRadius: 3, backgroundColor: color.zeltoraDarkBlue },
});
