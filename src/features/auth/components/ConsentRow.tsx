import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';

interface Props {
  checked: boolean;
  /** The student tried to go on without it: the empty box turns red. */
  attention: boolean;
  onToggle: () => void;
  /** What the box is called where its text cannot be read out with it. */
  label?: string;
  /** For light grounds; the row is made for the brand gradient. */
  onLight?: boolean;
  /** The text beside the box. */
  children: ReactNode;
}

export function ConsentRow({ checked, attention, onToggle, label, onLight = false, children }: Props) {
  const [face, glyph] = onLight ? [color.azureBlue, color.white] : [color.white, color.azureBlue];
  const border = attention ? color.red : onLight ? color.monochrome : color.white;
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={label}
        aria-checked={checked}
        onPress={onToggle}
        style={({ pressed }) => [
          styles.touch,
          pressed && { backgroundColor: onLight ? color.slateLight : 'rgba(255,255,255,0.2)' },
        ]}
      >
        <View style={[styles.box, checked ? { backgroundColor: face } : { borderWidth: 3, borderColor: border }]}>
          {checked && <MaterialIcons name="check" size={24} color={glyph} />}
        </View>
      </Pressable>
      <View style={styles.text}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  touch: { width: 50, height: 50, marginLeft: -12, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  box: { width: 25, height: 25, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
