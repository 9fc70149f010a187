import { useRef, useState } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { parseAntagningHtml } from './parseAntagningHtml';

/** For screens that open the admissions portal's sheet themselves: sends the courses on, and closes the sheet. */
export function usePortalSync(onSynced?: () => void) {
  const { t } = useTranslation();
  const slideUpRef = useRef<SlideUpHandle>(null);
  const [loadingMessage, setLoadingMessage] = useState('');
  const [sync] = useSend(UserActions.onSyncCoursesRequest);

  const close = () => {
    setLoadingMessage('');
    slideUpRef.current?.hide();
  };
  const onFetchedHTML = (html: string) =>
    sync(
      { antagningInstitutions: parseAntagningHtml(html) },
      {
        onDone: () => {
          close();
          onSynced?.();
        },
        onFailed: () => {
          close();
          showAlert(t('onboarding.verify.verificationErrorTitle'), t('onboarding.verify.verificationErrorBody'));
        },
      },
    );

  return {
    openPortal: () => slideUpRef.current?.show(),
    portal: { slideUpRef, loadingMessage, setLoadingMessage, onFetchedHTML, title: t('subscription.getVerified') },
  };
}
