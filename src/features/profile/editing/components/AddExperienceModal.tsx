/*
 * Shows the experience form in a modal and sends what is submitted as a create request. The outer
 * component keeps the visibility to itself and hands the remaining props to an inner one, which
 * owns the request and its busy state.
 */
import { CustomModal } from '#/components/containers/CustomModal';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { UserActions } from '../../actions';
import { EditExperienceInfo } from './EditExperienceInfo';
import { ModalPage } from './ModalPage';

interface FormProps {
  closeModal: () => void;
  /** Called once the experience is on the profile, unless the student has left by then. */
  onSubmit?: () => void;
}

interface Props extends FormProps {
  modalVisible?: boolean;
}

export function AddExperienceModal({ modalVisible = false, ...form }: Props) {
  const { t } = useTranslation();
  return (
    <CustomModal visible={modalVisible} onClose={form.closeModal}>
      <ModalPage title={t('userProfile.zelPortfolio.addExperience')}>
        <NewExperience {...form} />
      </ModalPage>
    </CustomModal>
  );
}

function NewExperience({ closeModal, onSubmit }: FormProps) {
  const { t } = useTranslation();
  const [create, creating] = useSend(UserActions.onCreateExperienceRequest);
  // The modal is asked to close before the parent hears of it, so whatever `onSubmit` opens or
  // shows does not start ahead of the closing. Cancelling calls `closeModal` alone.
  const onDone = () => {
    closeModal();
    onSubmit?.();
  };
  return (
    <EditExperienceInfo
      submitText={t('general.actions.add')}
      submitLoading={creating}
      onCancel={closeModal}
      onSubmit={(experience) => create(experience, { onDone })}
    />
  );
}
