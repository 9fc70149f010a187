import { useState } from 'react';
import { apiClient } from '#/core/requests/apiClient';
import { heard, RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSteps } from '#/core/useSteps';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

/** Some offers open only to who has the club's QR code before them. What it says counts once the service agrees. */
export function useMembershipCode(membershipOfferId: number) {
  const [code, setCode] = useState<string | null>(null);
  const [verify, verifying] = useSteps(async (membershipCode: string) => {
    try {
      const params = { membershipOfferId, membershipCode };
      heard(await apiClient.post('/api/zelClub/verifyMembershipCode', params));
      setCode(membershipCode);
    } catch (error) {
      const isWrong = error instanceof RequestError && error.isRefusal;
      if (isWrong) showAlert(t('general.text.error'), t('zelClub.notCorrectMembershipQRCode'));
      else tellFailure(error);
    }
  });

  return { code, verify, verifying };
}
