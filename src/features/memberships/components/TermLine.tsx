/*
 * Lays out an icon and a bold text in one row, with lighter colours for both in dark mode.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  /**
   * Taken from the icon component itself, so a name outside its set fails type checking.
   */
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  text: string;
  /** For dark backgrounds. */
  darkMode?: boolean;
}

/** One of the terms of a membership: its price, for how long it is good. */
export function TermLine({ icon, text, darkMode = false }: Props) {
  return (
    <View style={styles.row}>
      <MaterialCommunityIcons name={icon} size={22} color={darkMode ? 'rgba(255,255,255,0.7)' : color.monochrome} />
      <CustomText bold color={darkMode ? color.white : color.grayDark} style={styles.text}>
        {text}
      </CustomText>
    </View>
  );
}

/**
 * The text may shrink, so a long one wraps beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
