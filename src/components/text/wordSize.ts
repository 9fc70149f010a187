import { PixelRatio } from 'react-native';

/** How much wider than high a bold letter is, in the widest of the fonts. */
const LETTER = 0.7;

/** The size at which the longest word still fits in a line: Swedish ones are long, and hard to read in two pieces. */
export function wordSize(text = '', { largest, width }: { largest: number; width: number }) {
  const longest = Math.max(1, ...text.split(/[\s-]+/).map((word) => word.length));
  const scale = PixelRatio.getFontScale();
  return Math.max(10 / scale, Math.min(largest, Math.floor(width / (scale * LETTER * longest))));
}
