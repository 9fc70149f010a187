/*
 * Centres a white `ZelDealIcon` on a coloured disc: 25.5 on a disc of 30.
 */
import { Disc } from './Disc';
import { ZelDealIcon } from './ZelDealIcon';

export function RoundZelDealsIcon({ size = 30, color = '#85E3DA' }: { size?: number; color?: string }) {
  return (
    <Disc size={size} color={color}>
      <ZelDealIcon size={0.85 * size} color="#fff" />
    </Disc>
  );
}
