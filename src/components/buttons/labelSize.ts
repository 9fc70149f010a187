import { WINDOW_WIDTH } from '#/core/constants';

/** On the narrowest phones a label is rather small than cut off. */
const SCALE = WINDOW_WIDTH < 360 ? 0.8 : 1;

export const labelSize = (size: number) => SCALE * size;
