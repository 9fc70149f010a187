import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';

/** Asks before a club or a company no longer helps to arrange something. */
export const confirmRemoveOrganizer = (name = '', onRemove: () => void) =>
  showAlert(t('general.actions.remove'), t('zelEvent.editZelEvent.verifyRemoveOrganizer', { name }), [
    { text: t('general.actions.cancel'), style: 'cancel' },
    { text: t('general.actions.remove'), style: 'destructive', onPress: onRemove },
  ]);
