/*
 * Passes the shared cap glyph to `drawing` once, at module load.
 */
import { drawing } from '../icons/Drawing';
import { glyphs } from '../icons/glyphs';

export const OnboardEducation = drawing(glyphs.cap);
