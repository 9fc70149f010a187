/*
 * Offers a button whose modal is the club editor, given a parent's id but no id of a club to edit;
 * CreateButton supplies the modal's own props.
 */
import { CreateButton } from '#/features/organiser/components/CreateButton';
import { useTranslation } from '#/i18n';
import { EditClubModal } from '../editing/components/EditClubModal';

/** Makes a club under another. */
export function CreateSubClubButton({ zelClubId }: { zelClubId: number }) {
  const { t } = useTranslation();
  return (
    <CreateButton
      text={t('zelClubsCard.CreateZelClubButton.buttonText')}
      renderModal={(modal) => <EditClubModal {...modal} parentZelClubId={zelClubId} />}
    />
  );
}
