import { CustomIcon } from '#/components/icons/CustomIcon';
import { color } from '#/components/theme';
import type { VerificationStatus } from '../verificationStatus';

const LOOKS: Record<VerificationStatus, { name: string; color: string }> = {
  student: { name: 'verified-filled', color: color.verifiedGreen },
  alumni: { name: 'verified-alumni', color: color.verifiedPurple },
  none: { name: 'verified-not', color: color.verifiedRed },
};

export function StatusIcon({ status }: { status: VerificationStatus }) {
  return <CustomIcon {...LOOKS[status]} size={120} />;
}
