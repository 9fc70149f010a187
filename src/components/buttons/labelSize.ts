import { IS_NARROW } from '#/core/constants';

/** So many letters fit beside each other on every phone. */
const SHORT = 14;

/** For a label that has little room: on the narrowest phones it is rather small than cut off. */
export const tightSize = (size: number) => (IS_NARROW ? 0.8 * size : size);

export const labelSize = (size: number, text = '') => (text.length > SHORT ? tightSize(size) : size);

/** For labels that stand under each other. */
export const commonLabelSize = (size: number, texts: string[]) =>
  Math.min(...texts.map((text) => labelSize(size, text)));
