import { BasicButton } from '#/components/buttons/BasicButton';
import { FormModal } from '#/components/containers/FormModal';
import { color } from '#/components/theme';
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
  const { club, control, save, loading, isChanged, reset } = useClubRoleForm(zelClubId, {}, closeModal);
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
      loading={loading}
      isChanged={isChanged}
      onClose={close}
    >
      <ClubRoleFields darkMode club={club} control={control} />
      <BasicButton
        size="large"
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('editClubRoleModal.buttonText')}
        loading={loading}
        onPress={save}
        style={{ alignSelf: 'center', marginTop: 10 }}
      />
    </FormModal>
  );
}
