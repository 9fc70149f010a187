import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';

interface Props {
  icon: ReactNode;
  label: string;
  value?: string;
  figmaSize: number;
  style?: StyleProp<ViewStyle>;
}

/** One fact, on two lines where it is long; the label stands there even where the value is not known. */
export const FactLine = ({ icon, label, value, figmaSize, style }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.icon}>{icon}</View>
    <CustomText figmaSize={figmaSize} numberOfLines={2} style={styles.text}>
      {`${label}: `}
      <CustomText bold figmaSize={figmaSize}>
        {value}
      </CustomText>
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 23, height: 30, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, marginLeft: 2 },
});
