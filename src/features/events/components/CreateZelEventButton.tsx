import { CreateButton } from '#/features/organiser/components/CreateButton';
import { CreateEventModal } from '#/features/organiser/components/CreateEventModal';
import { useTranslation } from '#/i18n';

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
