/*
 * Shares a translated text with the student's first name, the event's name and its web link. State
 * is read when called, so it needs no component.
 */
import { shareMessage } from '#/core/shareMessage';
import { getState } from '#/core/store';
import { t } from '#/i18n';
import { settings } from '#/platform/settings';

export function shareEvent(zelEventId: number) {
  const { zelEvent, user } = getState();
  shareMessage(
    t('zelEvent.shareEvent.body', {
      name: user.current.firstName,
      zelEvent: zelEvent.items[zelEventId]?.name,
      link: `${settings.webHost}/zelevent/${zelEventId}`,
    }),
  );
}
