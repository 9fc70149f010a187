/*
 * Turns the heart glyph into a component with `drawing`'s own defaults.
 */
import { drawing } from './Drawing';
import { glyphs } from './glyphs';

export const OnboardPassion = drawing(glyphs.heart);
