import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '#/components/status/LoadFailed';
import { LoadingDots } from '#/components/status/LoadingDots';
import type { LoadState } from '#/core/useLoad';

interface Props {
  state: LoadState;
  onRetry: () => void;
  /** For dark or bright backgrounds. */
  color?: string;
}

/** Stands where something is on its way, did not come, or is not to be had. */
export function LoadStatus({ state, onRetry, color }: Props) {
  return (
    <View style={styles.box}>
      {state === 'loading' ? (
        <LoadingDots color={color} />
      ) : (
        <LoadFailed state={state} color={color} onRetry={onRetry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center', padding: 30 },
});
