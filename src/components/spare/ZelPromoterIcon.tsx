/*
 * Makes a ticket icon component once, when the module loads.
 */
import { drawing } from '../icons/Drawing';
import { glyphs } from '../icons/glyphs';

export const ZelPromoterIcon = drawing(glyphs.ticket);
