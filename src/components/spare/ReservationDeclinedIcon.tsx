/*
 * Draws a white diagonal from top right to bottom left, unscaled.
 */
import { Drawing } from '../icons/Drawing';

const stroke = { line: 'M287 6L6 287', weight: 10.313, viewBox: '0 0 293 293' };

export function ReservationDeclinedIcon() {
  return <Drawing art={stroke} size={293} color="#FFF" />;
}
