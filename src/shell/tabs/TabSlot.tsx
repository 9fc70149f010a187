/*
 * Draws one round press area of the bottom bar, taking an equal share of its row. The icon comes
 * in as children, and the label is what assistive technology reads for it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';

interface Props {
  label: string;
  /**
   * Has no effect on an action, which is announced as a button without a selected state.
   */
  selected?: boolean;
  /** The slot that opens something is a button; the others are tabs. */
  isAction?: boolean;
  onPress: () => void;
  children: ReactNode;
}

export function TabSlot({ label, selected, isAction = false, onPress, children }: Props) {
  return (
    <View style={styles.slot}>
      <Pressable
        accessibilityRole={isAction ? 'button' : 'tab'}
        accessibilityLabel={label}
        aria-selected={isAction ? undefined : selected}
        onPress={onPress}
        style={({ pressed }) => [styles.target, pressed && { backgroundColor: color.whiteShadeDark }]}
      >
        {children}
      </Pressable>
    </View>
  );
}

/**
 * The radius is half of 46, so the pressed background is a circle.
 */
const styles = StyleSheet.create({
  slot: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  target: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
});
