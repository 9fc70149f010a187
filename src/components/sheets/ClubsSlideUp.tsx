/*
 * Maps clubs to the rows of a ListSlideUp; a press goes to `onPressClub` if there is one and opens
 * the club's page otherwise. In both cases ListSlideUp has hidden the sheet first.
 */
import type { Ref } from 'react';
import { push } from '#/core/navigation/navigationRef';
import { useTranslation } from '#/i18n';
import { ListSlideUp } from './ListSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

interface Club {
  /**
   * Is also the key of the row, so a club may stand in the list only once.
   */
  zelClubId: number;
  zelClubName?: string;
  logo?: { small?: string } | null;
}

interface ClubsSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  clubs?: Club[];
  title?: string;
  subTitle?: string;
  /** In place of opening the club's page. */
  onPressClub?: (zelClubId: number, zelClubName?: string) => void;
}

export function ClubsSlideUp({ slideUpRef, clubs = [], title, subTitle, onPressClub }: ClubsSlideUpProps) {
  const { t } = useTranslation();
  return (
    <ListSlideUp
      slideUpRef={slideUpRef}
      title={title || t('general.actions.selectZelClub')}
      subTitle={subTitle}
      rows={clubs.map(({ zelClubId, zelClubName, logo }) => ({
        key: zelClubId,
        name: zelClubName || 'NAME MISSING',
        pictureUrl: logo?.small,
        onPress: () =>
          onPressClub ? onPressClub(zelClubId, zelClubName) : push('ZelClub', { name: zelClubName, zelClubId }),
      }))}
    />
  );
}
