/*
 * Shows clubs and companies in one ListSlideUp, where a press opens the page of the one chosen.
 * `companyName` alone decides which an entry is, so one with an empty name counts as a club.
 * ListSlideUp hides the sheet before it runs a row's handler, so the handlers here only navigate.
 */
import type { Ref } from 'react';
import { push } from '#/core/navigation/navigationRef';
import { useTranslation } from '#/i18n';
import { ListSlideUp } from './ListSlideUp';
import type { SlideUpHandle } from './SlideUpHandle';

interface Organizer {
  /**
   * A club and a company may have the same number, so the row keys carry a prefix: 7 becomes
   * `company-7` or `club-7`.
   */
  id: number;
  /** Companies alone have one. */
  companyName?: string;
  pictureUrl?: string | null;
  zelClubName?: string;
  logo?: { small?: string } | null;
}

interface ClubsAndCompaniesSlideUpProps {
  slideUpRef: Ref<SlideUpHandle>;
  data?: Organizer[];
  title?: string;
  subTitle?: string;
}

export function ClubsAndCompaniesSlideUp({ slideUpRef, data = [], title, subTitle }: ClubsAndCompaniesSlideUpProps) {
  const { t } = useTranslation();
  return (
    <ListSlideUp
      slideUpRef={slideUpRef}
      title={title || t('general.actions.selectOrganization')}
      subTitle={subTitle}
      rows={data.map(({ id, companyName, pictureUrl, zelClubName = '', logo }) =>
        companyName
          ? {
              key: `company-${id}`,
              name: companyName,
              pictureUrl,
              onPress: () => push('Company', { name: companyName, companyId: id }),
            }
          : {
              key: `club-${id}`,
              name: zelClubName,
              pictureUrl: logo?.small,
              onPress: () => push('ZelClub', { name: zelClubName, zelClubId: id }),
            },
      )}
    />
  );
}
