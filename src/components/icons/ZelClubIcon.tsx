/*
 * Turns the people glyph into a component with `drawing`'s own defaults.
 */
import { drawing } from './Drawing';
import { glyphs } from './glyphs';

export const ZelClubIcon = drawing(glyphs.people);
