import { CustomModal } from '#/components/containers/CustomModal';
import { CreateCollectionView } from './CreateCollectionView';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
}

/** Makes a board. Its pictures come later, one at a time. */
export const CreateCollectionModal = ({ modalVisible = false, closeModal }: Props) => (
  <CustomModal visible={modalVisible} onClose={closeModal}>
    <CreateCollectionView onCancel={closeModal} />
  </CustomModal>
);
