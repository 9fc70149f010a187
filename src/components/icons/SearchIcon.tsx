/*
 * Turns the search glyph into a component with `drawing`'s own defaults.
 */
import { drawing } from './Drawing';
import { glyphs } from './glyphs';

export const SearchIcon = drawing(glyphs.search);
