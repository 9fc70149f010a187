import { CustomModal } from '#/components/containers/CustomModal';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { UserActions } from '../../actions';
import type { WorkExperienceDTO } from '../../types';
import { EditExperienceInfo } from './EditExperienceInfo';
import { ModalPage } from './ModalPage';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  experience?: WorkExperienceDTO;
}

export function EditExperienceModal({ modalVisible = false, closeModal, experience }: Props) {
  const { t } = useTranslation();
  return (
    <CustomModal visible={modalVisible} onClose={closeModal}>
      <ModalPage title={t('userProfile.zelPortfolio.editExperience.change')}>
        {experience && <EditedExperience experience={experience} onClose={closeModal} />}
      </ModalPage>
    </CustomModal>
  );
}

function EditedExperience({ experience, onClose }: { experience: WorkExperienceDTO; onClose: () => void }) {
  const { t } = useTranslation();
  const [update, updating] = useSend(UserActions.onUpdateExperienceRequest);
  const { id, workExperienceId = id } = experience;
  return (
    <EditExperienceInfo
      experience={experience}
      submitText={t('general.actions.save')}
      submitLoading={updating}
      onCancel={onClose}
      onSubmit={(changed) => update({ ...changed, workExperienceId }, { onDone: onClose })}
    />
  );
}
