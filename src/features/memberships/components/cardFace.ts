import { StyleSheet } from 'react-native';
import { brandFont, color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';

const HEIGHT = WINDOW_WIDTH - 30;

/** A card lies on its side, so that it fills a phone held upright. */
export const cardFace = StyleSheet.create({
  card: {
    width: (4 * HEIGHT) / 3,
    height: HEIGHT,
    borderRadius: 15,
    overflow: 'hidden',
    transform: [{ rotate: '90deg' }],
  },
  content: { flex: 1, padding: 15, justifyContent: 'space-between' },
  brand: { fontFamily: brandFont, color: color.white },
});
