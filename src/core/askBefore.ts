import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

/** Asks before what can't be taken back, and goes on only with whoever presses `action`. */
export const askBefore = (title: string, text: string, go: () => void, action = t('general.actions.remove')) =>
  showAlert(title, text, [
    { text: t('general.actions.cancel'), style: 'cancel' },
    { text: action, style: 'destructive', onPress: go },
  ]);
