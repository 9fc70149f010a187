/*
 * Turns the logo glyph into a component, 40 in size by default.
 */
import { drawing } from './Drawing';
import { glyphs } from './glyphs';

export const ZeltoraIcon = drawing(glyphs.logo, { size: 40 });
