import { getState } from '#/core/store';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { settings } from '#/platform/settings';
import { shareText } from '#/platform/share';

/** Hands a link to the event's page to whatever the student shares with. */
export async function shareEvent(zelEventId: number) {
  const { zelEvent, user } = getState();
  const message = t('zelEvent.shareEvent.body', {
    name: user.current.firstName,
    zelEvent: zelEvent.items[zelEventId]?.name,
    link: `${settings.webHost}/zelevent/${zelEventId}`,
  });
  try {
    await shareText({ message });
  } catch (error) {
    showAlert(error instanceof Error ? error.message : String(error));
  }
}
