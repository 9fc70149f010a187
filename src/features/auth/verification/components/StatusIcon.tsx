import { CustomIcon } from '#/components/icons/CustomIcon';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import type { VerificationStatus } from '../verificationStatus';

const LOOKS = {
  student: { name: 'verified-filled', color: color.verifiedGreen },
  alumni: { name: 'verified-alumni', color: color.verifiedPurple },
  none: { name: 'verified-not', color: color.verifiedRed },
  offered: { name: 'verified-outline', color: color.verifiedGreen },
};

/** A small phone needs the room for the words. */
const SIZE = Math.min(120, WINDOW_HEIGHT / 7);

interface Props {
  /** "offered" stands beside what a verification would give. */
  status: VerificationStatus | 'offered';
  size?: number;
}

export function StatusIcon({ status, size = SIZE }: Props) {
  return <CustomIcon {...LOOKS[status]} size={size} />;
}
