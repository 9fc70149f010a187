import { useState } from 'react';
import { closeScreen } from '#/core/navigation/closeScreen';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { AdmissionsPortal } from './AdmissionsPortal';

/** Signs in by a university, looks whether the merits can be read, and says so. */
export function FetchMerits({ universityName }: { universityName: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [loadingMessage, setLoadingMessage] = useState('');
  return (
    <AdmissionsPortal
      universityName={universityName}
      loadingMessage={loadingMessage}
      setLoadingMessage={setLoadingMessage}
      onFetchedHTML={() => {
        showAlert(t('onboarding.meritsFetched'));
        closeScreen(navigation);
      }}
    />
  );
}
