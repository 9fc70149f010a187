import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadingDots } from '#/components/status/LoadingDots';

interface Props {
  failed: boolean;
  onRetry: () => void;
  /** For dark or bright backgrounds. */
  color?: string;
}

/** Stands where something is on its way, or did not come. */
export function LoadStatus({ failed, onRetry, color }: Props) {
  return (
    <View style={styles.box}>
      {failed ? <LoadFailed color={color} onRetry={onRetry} /> : <LoadingDots color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center', padding: 30 },
});
