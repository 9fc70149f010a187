import { useState } from 'react';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { parseAntagningHtml } from '../parseAntagningHtml';
import type { TriggeringFeature } from '../verificationBenefits';
import { AdmissionsPortal } from './AdmissionsPortal';
import { CourseSelectionPage } from './CourseSelectionPage';
import { useSheetPages } from './SheetPages';

export function AntagningLoginPage({ triggeringFeature }: { triggeringFeature?: TriggeringFeature }) {
  const { t } = useTranslation();
  const { open } = useSheetPages();
  const [loadingMessage, setLoadingMessage] = useState('');

  const onFetchedHTML = (html: string) => {
    const institutions = parseAntagningHtml(html);
    if (institutions.length === 0) {
      showAlert(t('onboarding.verify.verificationErrorTitle'), t('onboarding.verify.verificationErrorBody'));
      return;
    }
    open({
      name: 'HandleCourses',
      content: <CourseSelectionPage institutions={institutions} triggeringFeature={triggeringFeature} />,
      backgroundColor: color.blueGreenLight,
    });
  };

  return (
    <AdmissionsPortal
      onFetchedHTML={onFetchedHTML}
      loadingMessage={loadingMessage}
      setLoadingMessage={setLoadingMessage}
      startOverAfterLogout
    />
  );
}
