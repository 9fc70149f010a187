import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { url } from '#/core/requests/url';
import type { Page } from '#/core/usePages';
import type { ZelClubDTO } from '#/features/clubs/types';
import { type TextKey, useTranslation } from '#/i18n';
import { clubChoice } from '../choices';
import { confirmRemoveOrganizer } from '../confirmRemoveOrganizer';
import { ChoiceSearch } from './ChoiceSearch';

export interface HandleClubsProps {
  clubs: ZelClubDTO[];
  /** The record also tells the club's membership offers. */
  onAddClub: (club: ZelClubDTO) => void;
  onDeleteClub: (club: ZelClubDTO) => void;
  /** What is asked before that, where the clubs arrange nothing. */
  removalQuestion?: TextKey;
}

async function findClubs(text: string) {
  const { data } = await apiClient.get<Page<ZelClubDTO>>(url`/api/search/zelClub/?q=${text}&page=0&size=40`);
  return listOf<ZelClubDTO>(data.content);
}

/** A search for clubs: those that help to arrange something, or whose members alone may have it. */
export function HandleClubsView({ clubs, onAddClub, onDeleteClub, removalQuestion }: HandleClubsProps) {
  const { t } = useTranslation();
  return (
    <ChoiceSearch
      chosen={clubs}
      find={findClubs}
      choiceOf={clubChoice}
      placeholder={t('zelEvent.editZelEvent.searchOrganizerClubs')}
      chosenTitle={clubs.length > 0 && t('zelEvent.editZelEvent.currentClubs')}
      foundTitle={() => t('SelectUserSlideUp.searchResults')}
      onAdd={onAddClub}
      onRemove={(club) => confirmRemoveOrganizer(club.zelClubName, () => onDeleteClub(club), removalQuestion)}
    />
  );
}
