/*
 * Draws a grey outline of a post card: a row with avatar, name and time, a square picture, two
 * lines of text and, under the separator, two buttons. It takes no props and reads no state, so it
 * can stand wherever a card would. The blocks share one look through the shape style.
 */
import { StyleSheet, View } from 'react-native';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { Shimmer } from '#/components/status/Shimmer';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { Separator } from './Separator';

/** The shape of a post while the feed is on its way. */
export const FeedPostSkeleton = () => (
  <Shimmer>
    <CardWithTab>
      <View style={styles.row}>
        <View style={[styles.shape, styles.avatar]} />
        <View style={[styles.shape, styles.name]} />
        <View style={styles.filler} />
        <View style={[styles.shape, styles.time]} />
      </View>
      <View style={[styles.shape, styles.picture]} />
      <View style={[styles.shape, styles.line]} />
      <View style={[styles.shape, styles.line]} />
      <Separator />
      <View style={styles.row}>
        <View style={[styles.shape, styles.button]} />
        <View style={styles.filler} />
        <View style={[styles.shape, styles.button]} />
      </View>
    </CardWithTab>
  </Shimmer>
);

/**
 * A filler takes the free width of its row and so pushes what follows to the right edge. The
 * buttons ask for 0.44 of the window each: at 400 wide that is 176, 352 for both, and flexShrink
 * lets them give way in a narrower card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  filler: { flex: 1 },
  shape: { backgroundColor: color.slateLight, borderRadius: 7 },
  avatar: { width: 33, height: 33, borderRadius: 17 },
  name: { width: 130, height: 14 },
  time: { width: 50, height: 12 },
  picture: { aspectRatio: 1, borderRadius: 10, marginVertical: 7 },
  line: { height: 14, marginVertical: 4 },
  button: { width: 0.44 * WINDOW_WIDTH, flexShrink: 1, height: 33, borderRadius: 17 },
});
