import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadingDots } from '#/components/status/LoadingDots';
import { color } from '#/components/theme';

interface Props {
  failed: boolean;
  onRetry: () => void;
  darkMode?: boolean;
}

/** Stands where something is on its way, or did not come. */
export function LoadStatus({ failed, onRetry, darkMode = false }: Props) {
  return (
    <View style={styles.box}>
      {failed ? <LoadFailed color={darkMode ? color.slateLight : undefined} onRetry={onRetry} /> : <LoadingDots />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center', padding: 30 },
});
