import { color } from '#/components/theme';
import { Disc } from './Disc';
import { Drawing } from './Drawing';
import { glyphs } from './glyphs';

/** Stands for the portal through which students apply for courses. */
export function AdmissionsPortalLogo({ size = 25 }: { size?: number }) {
  return (
    <Disc size={size} color={color.azureBlue}>
      <Drawing art={glyphs.cap} size={size * 0.68} color="#fff" />
    </Disc>
  );
}
