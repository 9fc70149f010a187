/*
 * Sends three fading discs outwards from behind an icon, in an endless loop that needs no state or
 * timers.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ZeltoraIcon } from '#/components/icons/ZeltoraIcon';
import { color } from '#/components/theme';

const DISCS = [0, 1, 2];
/**
 * The delays split this evenly: the discs start at 0, about 1667 and about 3333 ms.
 */
const ROUND_MS = 5000;

/** Rings without end around the brand's mark: a picture of a card would stand still. */
export function PulseDots() {
  return (
    <View style={styles.box}>
      {DISCS.map((disc) => (
        <Animated.View
          key={disc}
          style={[styles.disc, pulsing, { animationDelay: (ROUND_MS * disc) / DISCS.length }]}
        />
      ))}
      <ZeltoraIcon size={SIZE} color={color.white} />
    </View>
  );
}

const SIZE = 40;

/**
 * Each disc grows to four times its size, 160 across, and is invisible by then, so its jump back
 * to the start goes unseen.
 */
const pulsing = {
  animationName: {
    from: { opacity: 0.5, transform: [{ scale: 0 }] },
    to: { opacity: 0, transform: [{ scale: 4 }] },
  },
  animationDuration: ROUND_MS,
  animationTimingFunction: 'ease-out',
  animationIterationCount: 'infinite',
} as const;

/**
 * Opacity 0 hides a disc until its delay is over.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', right: 10, bottom: 10, width: SIZE, height: SIZE },
  disc: { ...StyleSheet.absoluteFill, borderRadius: SIZE / 2, backgroundColor: color.white, opacity: 0 },
});
