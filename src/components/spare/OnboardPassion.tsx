/*
 * Passes the shared heart glyph to `drawing` once, at module load.
 */
import { drawing } from '../icons/Drawing';
import { glyphs } from '../icons/glyphs';

export const OnboardPassion = drawing(glyphs.heart);
