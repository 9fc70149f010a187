import { getState } from '#/core/store';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { settings } from '#/platform/settings';
import { shareText } from '#/platform/share';

/** Hands a link to the club's page to whatever the student shares with. */
export async function shareClub(zelClubId: number) {
  const { zelClub, user } = getState();
  const message = t('zelClub.shareZelClub.body', {
    name: user.current.firstName,
    zelClub: zelClub.items[zelClubId]?.zelClubName,
    link: `${settings.webHost}/zelclub/${zelClubId}`,
  });
  try {
    await shareText({ message });
  } catch (error) {
    showAlert(error instanceof Error ? error.message : String(error));
  }
}
