/*
 * Passes the shared network glyph to `drawing` once, at module load.
 */
import { drawing } from '../icons/Drawing';
import { glyphs } from '../icons/glyphs';

export const OnboardNetwork = drawing(glyphs.network);
