/*
 * Draws three grey rows, each a disc with three bars, in one shimmer that runs over them all.
 * Screen readers are told of a single progress bar with a label.
 */
import { StyleSheet, View } from 'react-native';
import { Shimmer } from '#/components/status/Shimmer';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';

/** The shape of the first chats while they are on their way. */
export function ChatGroupsSkeleton() {
  const { t } = useTranslation();
  return (
    <View accessibilityRole="progressbar" accessibilityLabel={t('shell.loading')}>
      <Shimmer>
        {[0, 1, 2].map((row) => (
          <View key={row} style={styles.row}>
            <View style={styles.disc} />
            <View style={styles.texts}>
              <View style={[styles.bar, { width: 0.4 * WINDOW_WIDTH, height: 20 }]} />
              <View style={[styles.bar, { width: 0.7 * WINDOW_WIDTH }]} />
              <View style={[styles.bar, { width: 0.3 * WINDOW_WIDTH }]} />
            </View>
          </View>
        ))}
      </Shimmer>
    </View>
  );
}

/**
 * The bars' widths are shares of the window, not of the column beside the disc. In a row 320 wide
 * the longest asks for 224, but only 320 - 24 - 65 - 15 = 216 is left, so `maxWidth` cuts it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 12 },
  disc: { width: 65, height: 65, borderRadius: 33, backgroundColor: color.slateLight },
  texts: { flex: 1, gap: 5 },
  bar: { maxWidth: '100%', height: 15, borderRadius: 8, backgroundColor: color.slateLight },
});
