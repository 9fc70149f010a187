/*
 * Draws a filled arrowhead inside an open clock face through `Drawing`.
 */
import { Drawing } from './Drawing';

const clockInArrow = {
  solid: 'M4.84 33.49Q3.5 32 5.5 32L28.5 32Q30.5 32 29.16 33.49L18.34 45.51Q17 47 15.66 45.51z',
  line: 'M25.2 54.8A28 28 0 1 0 17 35M45 20v16l10 6.5',
  weight: 6,
  viewBox: '0 0 82 70',
};

/** Always 82 by 70, whatever size is asked for. */
export function HighDemandIcon({ color = 'rgb(244,244,244)' }: { size?: number; color?: string }) {
  // At 82 wide, one unit of the view box is one pixel.
  return <Drawing art={clockInArrow} size={82} color={color} />;
}
