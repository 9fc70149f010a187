import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface Props {
  loading: boolean;
  /** The spinner's colour. */
  ink: string;
  children: ReactNode;
}

/** Icon and label in a row. The spinner covers them, so that a button keeps its size while it loads. */
export function ButtonContent({ loading, ink, children }: Props) {
  return (
    <>
      <View style={[styles.row, loading && styles.covered]} aria-hidden={loading}>
        {children}
      </View>
      {loading && <ActivityIndicator size="small" color={ink} style={StyleSheet.absoluteFill} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexGrow: 1, flexShrink: 1 },
  covered: { opacity: 0 },
});
