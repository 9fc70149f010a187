import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardWithHeader } from '#/components/cards/CardWithHeader';

interface Props {
  title: string;
  titleColor?: string;
  children: ReactNode;
}

/** Fields of a long form that belong together. */
export const FormSection = ({ title, titleColor, children }: Props) => (
  <CardWithHeader darkMode text={title} customTitleColor={titleColor} style={styles.card}>
    <View style={styles.column}>{children}</View>
  </CardWithHeader>
);

const styles = StyleSheet.create({ card: { marginVertical: 0 }, column: { gap: 10 } });
