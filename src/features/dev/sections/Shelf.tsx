import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  title: string;
  dark?: boolean;
  /** One below the other, as wide as the screen. */
  column?: boolean;
  children: ReactNode;
}

/** Some components side by side under a name. */
export function Shelf({ title, dark = false, column = false, children }: Props) {
  return (
    <View style={[styles.shelf, dark && { backgroundColor: color.blackLight }]}>
      <CustomText size="small" color={color.slateDark}>
        {title}
      </CustomText>
      <View style={column ? styles.column : styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  shelf: { backgroundColor: 'white', borderRadius: 13, padding: 10, gap: 8, marginVertical: 5 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  column: { gap: 8 },
});
