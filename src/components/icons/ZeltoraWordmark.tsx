/*
 * Turns the wordmark into a component, white and 80 in size by default.
 */
import { drawing } from './Drawing';
import { wordmark } from './wordmark';

export const ZeltoraWordmark = drawing(wordmark, { size: 80, color: '#FFF' });
