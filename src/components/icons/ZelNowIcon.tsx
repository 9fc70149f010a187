/*
 * Turns the megaphone glyph into a component with `drawing`'s own defaults.
 */
import { drawing } from './Drawing';
import { glyphs } from './glyphs';

export const ZelNowIcon = drawing(glyphs.megaphone);
