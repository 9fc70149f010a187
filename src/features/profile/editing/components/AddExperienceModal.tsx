import { CustomModal } from '#/components/containers/CustomModal';
import { useTranslation } from '#/i18n';
import { UserActions } from '../../actions';
import { useOwnChange } from '../../useOwnChange';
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
  const [create, creating] = useOwnChange(
    UserActions.onCreateExperienceRequest,
    ({ workExperienceRole }, now, before) =>
      (now.workExperiences ?? []).some(
        (experience) =>
          experience.workExperienceRole === workExperienceRole &&
          !before.workExperiences?.some(({ id }) => id === experience.id),
      ),
  );
  const done = () => {
    closeModal();
    onSubmit?.();
  };
  return (
    <CustomModal visible={modalVisible} onClose={creating ? undefined : closeModal}>
      <ModalPage title={t('userProfile.zelPortfolio.addExperience')}>
        <EditExperienceInfo
          submitText={t('general.actions.add')}
          submitLoading={creating}
          onCancel={closeModal}
          onSubmit={(experience) => create(experience, done)}
        />
      </ModalPage>
    </CustomModal>
  );
}
