import { useRef, useState } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { AppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { parseAntagningHtml } from './parseAntagningHtml';
import { updateCourses } from './updateCourses';

interface Options {
  /** Of a screen that is there for this alone, and closes when it is done. */
  navigation?: Pick<AppNavigation, 'dispatch'>;
  /** A page without courses is a failure; otherwise the service judges it. */
  needsCourses?: boolean;
}

/** For screens that open the admissions portal's sheet themselves: sends the courses on, and closes the sheet. */
export function usePortalSync({ navigation, needsCourses = false }: Options = {}) {
  const { t } = useTranslation();
  const slideUpRef = useRef<SlideUpHandle>(null);
  const [loadingMessage, setLoadingMessage] = useState('');

  const close = () => {
    setLoadingMessage('');
    slideUpRef.current?.hide();
  };
  const onDone = () => {
    close();
    if (navigation) closeScreen(navigation);
  };
  const onFailed = () => {
    close();
    showAlert(t('onboarding.verify.verificationErrorTitle'), t('onboarding.verify.verificationErrorBody'));
  };
  const onFetchedHTML = (html: string) => {
    const antagningInstitutions = parseAntagningHtml(html);
    if (needsCourses && antagningInstitutions.length === 0) onFailed();
    else updateCourses({ antagningInstitutions }).then(onDone, onFailed);
  };

  return {
    openPortal: () => slideUpRef.current?.show(),
    portal: { slideUpRef, loadingMessage, setLoadingMessage, onFetchedHTML, title: t('subscription.getVerified') },
  };
}
