/*
 * Hands the tag glyph to `Drawing`, red unless told otherwise.
 */
import { Drawing } from './Drawing';
import { glyphs } from './glyphs';

export function ZelDealIcon({ size = 30, color = 'red' }: { size?: number; color?: string }) {
  return <Drawing art={glyphs.tag} size={size} color={color} />;
}
