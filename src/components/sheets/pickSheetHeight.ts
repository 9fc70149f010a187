import { WINDOW_HEIGHT } from '#/core/constants';

/** Of a sheet with a pick list: it leaves the top of the screen in sight, and has some rows on the smallest phones. */
export const PICK_SHEET_HEIGHT = Math.max(WINDOW_HEIGHT - 300, 360);
