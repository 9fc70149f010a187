import { IS_NARROW } from '#/core/constants';

/** For a label that has little room: on the narrowest phones all of them are rather small than one cut off. */
export const tightSize = (size: number) => (IS_NARROW ? 0.8 * size : size);
