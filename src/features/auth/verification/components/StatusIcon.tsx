import { CustomIcon } from '#/components/icons/CustomIcon';
import { color } from '#/components/theme';
import type { VerificationStatus } from '../verificationStatus';

const LOOKS = {
  student: { name: 'verified-filled', color: color.verifiedGreen },
  alumni: { name: 'verified-alumni', color: color.verifiedPurple },
  none: { name: 'verified-not', color: color.verifiedRed },
  offered: { name: 'verified-outline', color: color.verifiedGreen },
};

interface Props {
  /** "offered" stands beside what a verification would give. */
  status: VerificationStatus | 'offered';
  size?: number;
}

export function StatusIcon({ status, size = 120 }: Props) {
  return <CustomIcon {...LOOKS[status]} size={size} />;
}
