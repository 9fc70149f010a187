import { FormModal } from '#/components/containers/FormModal';
import { useTranslation } from '#/i18n';
import { useClubRoleForm } from '../useClubRoleForm';
import { ClubRoleFields } from './ClubRoleFields';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  zelClubId: number;
}

/** Changes what the signed-in student does in a club. */
export function EditClubRoleModal({ modalVisible = false, closeModal, zelClubId }: Props) {
  const { t } = useTranslation();
  const { club, control, save, loading, reset } = useClubRoleForm(zelClubId, {}, closeModal);
  const close = () => {
    closeModal();
    reset();
  };
  return (
    <FormModal
      visible={modalVisible}
      darkMode
      topTitle={t('general.actions.change')}
      title={t('editClubRoleModal.roleInClub')}
      submitText={t('editClubRoleModal.buttonText')}
      loading={loading}
      onSubmit={save}
      onClose={close}
    >
      <ClubRoleFields darkMode club={club} control={control} />
    </FormModal>
  );
}
