import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardWithHeader } from '#/components/cards/CardWithHeader';

/** Fields of a long form that belong together. */
export const FormSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <CardWithHeader darkMode text={title} style={styles.card}>
    <View style={styles.column}>{children}</View>
  </CardWithHeader>
);

const styles = StyleSheet.create({ card: { marginVertical: 0 }, column: { gap: 10 } });
