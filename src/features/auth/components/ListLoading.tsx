import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { LoadFailed } from '#/components/status/LoadFailed';

interface Props {
  failed: boolean;
  onRetry: () => void;
  color?: string;
}

/** In place of a step's list while it is on its way, or when it didn't come. */
export function ListLoading({ failed, onRetry, color }: Props) {
  return (
    <View style={styles.column}>
      {failed ? <LoadFailed color={color} onRetry={onRetry} /> : <ActivityIndicator size="large" color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
});
