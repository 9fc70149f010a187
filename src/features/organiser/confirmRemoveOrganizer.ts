import { type TextKey, t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

/** Asks before a club or a company is taken out of an event's organisers; `question` is for other lists. */
export const confirmRemoveOrganizer = (
  name = '',
  onRemove: () => void,
  question: TextKey = 'zelEvent.editZelEvent.verifyRemoveOrganizer',
) =>
  showAlert(t('general.actions.remove'), t(question, { name }), [
    { text: t('general.actions.cancel'), style: 'cancel' },
    { text: t('general.actions.remove'), style: 'destructive', onPress: onRemove },
  ]);
