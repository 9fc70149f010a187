import { askBefore } from '#/core/askBefore';
import { type TextKey, t } from '#/i18n';

/** Asks before a club or a company is taken out of an event's organisers; `question` is for other lists. */
export const confirmRemoveOrganizer = (
  name = '',
  onRemove: () => void,
  question: TextKey = 'zelEvent.editZelEvent.verifyRemoveOrganizer',
) => askBefore(t('general.actions.remove'), t(question, { name }), onRemove);
