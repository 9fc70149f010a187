import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface Props {
  loading: boolean;
  /** The spinner's colour. */
  ink: string;
  /** Takes the whole button, where a child places itself in it. Phones widen the button for it, browsers don't. */
  grows?: boolean;
  children: ReactNode;
}

/** Icon and label in a row. The spinner covers them, so that a button keeps its size while it loads. */
export function ButtonContent({ loading, ink, grows, children }: Props) {
  return (
    <>
      <View style={[styles.row, grows && styles.grows, loading && styles.covered]} aria-hidden={loading}>
        {children}
      </View>
      {loading && <ActivityIndicator size="small" color={ink} style={StyleSheet.absoluteFill} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
  grows: { flexGrow: 1 },
  covered: { opacity: 0 },
});
