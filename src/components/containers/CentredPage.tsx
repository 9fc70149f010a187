import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  children: ReactNode;
  /** Leads on, and stays in sight below the rest. */
  button?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A picture and some words in the middle of what is free. They scroll, since enlarged texts fill any phone. */
export const CentredPage = ({ children, button, style }: Props) => (
  <View style={[styles.page, style]}>
    <ScrollView showsVerticalScrollIndicator={false} style={styles.scroller} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {button}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  scroller: { alignSelf: 'stretch', flexGrow: 0 },
  content: { alignItems: 'center', gap: 20 },
});
