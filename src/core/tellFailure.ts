import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';

/** For requests whose failure has nothing more exact to say. */
export function tellFailure(error: unknown) {
  if (error) showAlert(t('general.text.error'), t('general.error.generalBackendError'));
}
