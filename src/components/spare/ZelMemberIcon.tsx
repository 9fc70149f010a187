/*
 * Makes a tag icon once, at import, with explicit dimensions.
 */
import { drawing } from '../icons/Drawing';
import { glyphs } from '../icons/glyphs';

export const ZelMemberIcon = drawing(glyphs.tag, { width: 333, height: 334 });
