import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';

interface Props {
  icon: 'date-range' | 'place' | 'confirmation-number';
  children: ReactNode;
  /** What can be done about it. */
  end?: ReactNode;
}

/** One line of what there is to know about an event. */
export const EventFact = ({ icon, children, end }: Props) => (
  <View style={styles.row}>
    <MaterialIcons name={icon} size={30} color={color.monochrome} />
    <View style={styles.fact}>{children}</View>
    {end}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fact: { flex: 1 },
});
