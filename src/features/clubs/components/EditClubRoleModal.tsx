/*
 * Wraps the role fields in a dark modal with a save button. The outer component only passes
 * visibility on, while the inner one owns the form and links the fields, the frame and the button
 * to it.
 */
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { useClubRoleForm } from '../useClubRoleForm';
import { ClubRoleFields } from './ClubRoleFields';

interface FormProps {
  closeModal: () => void;
  zelClubId: number;
}

/** Changes what the signed-in student does in a club. */
export const EditClubRoleModal = ({ modalVisible, ...form }: FormProps & { modalVisible?: boolean }) => (
  <CustomModal visible={modalVisible}>
    <RoleForm {...form} />
  </CustomModal>
);

/**
 * Kept apart from the modal so that the form's state belongs to the modal's content and lasts as
 * long as that stays mounted.
 */
function RoleForm({ closeModal, zelClubId }: FormProps) {
  const { t } = useTranslation();
  // closeModal goes to the form hook as well as to the frame, so both can close the modal.
  const { club, control, save, loading, isChanged } = useClubRoleForm(zelClubId, {}, closeModal);
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.change')}
      title={t('editClubRoleModal.roleInClub')}
      loading={loading}
      isChanged={isChanged}
      onClose={closeModal}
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
    </FormFrame>
  );
}
