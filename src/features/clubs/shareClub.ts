import { shareMessage } from '#/core/shareMessage';
import { getState } from '#/core/store';
import { t } from '#/i18n';
import { settings } from '#/platform/settings';

export function shareClub(zelClubId: number) {
  const { zelClub, user } = getState();
  shareMessage(
    t('zelClub.shareZelClub.body', {
      name: user.current.firstName,
      zelClub: zelClub.items[zelClubId]?.zelClubName,
      link: `${settings.webHost}/zelclub/${zelClubId}`,
    }),
  );
}
