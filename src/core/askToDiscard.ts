import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

/** Before something closes that holds what was filled in and not saved. */
export const askToDiscard = (discard: () => void) =>
  showAlert(t('shell.discard.title'), t('shell.discard.text'), [
    { text: t('general.actions.cancel'), style: 'cancel' },
    { text: t('general.actions.close'), style: 'destructive', onPress: discard },
  ]);
