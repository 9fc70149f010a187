import { CustomModal } from '#/components/containers/CustomModal';
import { EditedClub } from './EditedClub';
import { NewClub } from './NewClub';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  /** The club to change; */
  zelClubId?: number;
  /** or that under which there is to be a new one. */
  parentZelClubId?: number;
}

/** Changes a club, or makes a new one under another. */
export const EditClubModal = ({ modalVisible, closeModal, zelClubId, parentZelClubId }: Props) => (
  <CustomModal visible={modalVisible}>
    {zelClubId ? (
      <EditedClub zelClubId={zelClubId} onClose={closeModal} />
    ) : (
      <NewClub parentZelClubId={parentZelClubId} onClose={closeModal} />
    )}
  </CustomModal>
);
