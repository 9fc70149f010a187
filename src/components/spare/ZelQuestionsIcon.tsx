/*
 * Draws the question glyph, 18 in size unless the caller chooses.
 */
import { Drawing } from '../icons/Drawing';
import { glyphs } from '../icons/glyphs';

export function ZelQuestionsIcon({ size = 18, color }: { size?: number; color?: string }) {
  return <Drawing art={glyphs.question} size={size} color={color} />;
}
