import { WINDOW_WIDTH } from '#/core/constants';

export const FULL_CARD = WINDOW_WIDTH - 20;

/** A payment card is 85.6 mm wide and 53.98 mm high, with corners of 3 mm. */
export const cardSize = (width: number) => ({
  width,
  height: (width * 53.98) / 85.6,
  borderRadius: (FULL_CARD * 3) / 85.6,
});
