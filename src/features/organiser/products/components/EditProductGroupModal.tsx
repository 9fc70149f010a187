import { CustomModal } from '#/components/containers/CustomModal';
import { EditedProductGroup } from './EditedProductGroup';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  productGroupId: number;
}

export const EditProductGroupModal = ({ modalVisible, closeModal, productGroupId }: Props) => (
  <CustomModal visible={modalVisible}>
    <EditedProductGroup productGroupId={productGroupId} onClose={closeModal} />
  </CustomModal>
);
