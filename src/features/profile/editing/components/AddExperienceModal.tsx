import { CustomModal } from '#/components/containers/CustomModal';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { UserActions } from '../../actions';
import { EditExperienceInfo } from './EditExperienceInfo';
import { ModalPage } from './ModalPage';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  /** Called once the experience is on the profile. */
  onSubmit?: () => void;
}

export function AddExperienceModal({ modalVisible = false, closeModal, onSubmit }: Props) {
  const { t } = useTranslation();
  const [create, creating] = useSend(UserActions.onCreateExperienceRequest);
  const onDone = () => {
    closeModal();
    onSubmit?.();
  };
  return (
    <CustomModal visible={modalVisible} onClose={closeModal}>
      <ModalPage title={t('userProfile.zelPortfolio.addExperience')}>
        <EditExperienceInfo
          submitText={t('general.actions.add')}
          submitLoading={creating}
          onCancel={closeModal}
          onSubmit={(experience) => create(experience, { onDone })}
        />
      </ModalPage>
    </CustomModal>
  );
}
