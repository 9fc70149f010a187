import { CreateButton } from '#/features/organiser/components/CreateButton';
import { useTranslation } from '#/i18n';
import { CreateEventModal } from '../editing/components/CreateEventModal';

/** Makes an event of a club. */
export function CreateZelEventButton({ zelClubId }: { zelClubId: number }) {
  const { t } = useTranslation();
  return (
    <CreateButton
      text={t('zelEventsCard.createZelEventButton.buttonText')}
      renderModal={(modal) => <CreateEventModal {...modal} zelClubId={zelClubId} />}
    />
  );
}
