/*
 * Turns the tag glyph into a component, passing `drawing` 333 by 334.
 */
import { drawing } from './Drawing';
import { glyphs } from './glyphs';

export const ZelMemberIcon = drawing(glyphs.tag, { width: 333, height: 334 });
