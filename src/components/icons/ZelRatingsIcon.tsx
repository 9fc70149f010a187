/*
 * Draws the star glyph, leaving an absent colour to `Drawing`.
 */
import { Drawing } from './Drawing';
import { glyphs } from './glyphs';

export function ZelRatingsIcon({ size = 18, color }: { size?: number; color?: string }) {
  return <Drawing art={glyphs.star} size={size} color={color} />;
}
