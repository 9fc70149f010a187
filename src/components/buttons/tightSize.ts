import { PixelRatio } from 'react-native';
import { IS_NARROW, WINDOW_WIDTH } from '#/core/constants';

/** In which the longest labels fit at their full size. */
const ROOMY = 400;

/** For a label that has little room: where texts have less than usual, all of them are rather small than one cut off. */
export const tightSize = (size: number) =>
  IS_NARROW ? (size * WINDOW_WIDTH) / PixelRatio.getFontScale() / ROOMY : size;
