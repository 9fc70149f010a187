import { CustomModal } from '#/components/containers/CustomModal';
import { ZelClubActions } from '#/features/clubs/actions';
import { EditedClub } from './EditedClub';
import { FreshForm } from './FreshForm';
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
      <FreshForm
        title="zelClub"
        ask={(cb) => ZelClubActions.onGetZelClubRequest({ zelClubId }, cb)}
        onClose={closeModal}
      >
        <EditedClub zelClubId={zelClubId} onClose={closeModal} />
      </FreshForm>
    ) : (
      <NewClub parentZelClubId={parentZelClubId} onClose={closeModal} />
    )}
  </CustomModal>
);
