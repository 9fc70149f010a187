import { PixelRatio } from 'react-native';
import { IS_NARROW, WINDOW_WIDTH } from '#/core/constants';

/** What the widest button has for its label. */
const ROOM = WINDOW_WIDTH - 110;
/** How much wider than high a bold letter is. */
const LETTER = 0.6;

/**
 * For a label that has little room: one that fills a line by itself is rather smaller than cut off. On the narrowest
 * phones all are smaller, so that those side by side match.
 */
export const tightSize = (size: number, label = '', room = ROOM) =>
  Math.min(IS_NARROW ? 0.8 * size : size, room / (PixelRatio.getFontScale() * LETTER * Math.max(1, label.length)));
