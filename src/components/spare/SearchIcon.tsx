/*
 * Passes the shared search glyph to `drawing` once, at module load.
 */
import { drawing } from '../icons/Drawing';
import { glyphs } from '../icons/glyphs';

export const SearchIcon = drawing(glyphs.search);
