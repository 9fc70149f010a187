import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A picture, some words, a button, in the middle of what is free. It scrolls, since enlarged texts fill any phone. */
export const CentredPage = ({ children, style }: Props) => (
  <ScrollView showsVerticalScrollIndicator={false} style={styles.scroller} contentContainerStyle={[styles.page, style]}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  scroller: { alignSelf: 'stretch' },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
});
