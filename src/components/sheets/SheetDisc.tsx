import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

/** The light disc behind the upper part of a verification sheet; its lower edge stands `bottom` above the sheet's. */
export function SheetDisc({ bottom }: { bottom: number }) {
  return <View style={[styles.disc, { bottom }]} pointerEvents="none" />;
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    left: -WINDOW_WIDTH / 2,
    width: 2 * WINDOW_WIDTH,
    height: 2 * WINDOW_WIDTH,
    borderRadius: WINDOW_WIDTH,
    backgroundColor: color.blueGreenLight,
  },
});
