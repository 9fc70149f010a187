/*
 * Draws one pressable menu line with an icon, a text and a chevron, and leaves what a press does
 * to its caller.
 */
import Feather from '@expo/vector-icons/Feather';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';

interface Props {
  icon: ReactNode;
  text: string;
  onPress: () => void;
}

export function MenuRow({ icon, text, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: color.monochrome }]}
    >
      <View style={styles.icon}>{icon}</View>
      <CustomText bold size="huge" color={color.grayDark} style={styles.text}>
        {text}
      </CustomText>
      <Feather name="chevron-right" size={40} color={color.grayDark} />
    </Pressable>
  );
}

/**
 * The fixed icon column keeps the texts lined up when icons differ in size, such as 26 and 30 in
 * the menu. flex 1 with minWidth 0 lets a long text shrink instead of pushing the chevron out of
 * the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 4,
    padding: 10,
    borderRadius: constant.CARD_BORDER_RADIUS,
    backgroundColor: color.white,
  },
  icon: { width: 30, alignItems: 'center' },
  text: { flex: 1, minWidth: 0, marginHorizontal: 12 },
});
