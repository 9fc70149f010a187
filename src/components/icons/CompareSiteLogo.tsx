import { color } from '#/components/theme';
import { Disc } from './Disc';
import { Drawing } from './Drawing';
import { glyphs } from './glyphs';

/** Stands for the site on which courses are compared. */
export function CompareSiteLogo({ size = 25 }: { size?: number }) {
  return (
    <Disc size={size} color={color.verifiedPurple}>
      <Drawing art={glyphs.scales} size={size * 0.68} color="#fff" />
    </Disc>
  );
}
