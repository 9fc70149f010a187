import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, shadow } from '#/components/theme';

/** The white label in the middle of a board. */
export function BoardLabel({ width, children }: { width: number; children: ReactNode }) {
  return (
    <View style={styles.center} pointerEvents="none">
      <View style={[styles.label, shadow.medium, { width }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  center: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  label: { alignItems: 'center', padding: 10, borderRadius: 12, backgroundColor: color.white },
});
