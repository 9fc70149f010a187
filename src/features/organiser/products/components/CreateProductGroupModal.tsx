import { CustomModal } from '#/components/containers/CustomModal';
import type { Seller } from '#/features/shop/types';
import { NewProductGroup } from './NewProductGroup';

interface Props extends Seller {
  modalVisible?: boolean;
  closeModal: () => void;
}

/** Puts up a new shelf in the shop of a club or an event. */
export const CreateProductGroupModal = ({ modalVisible, closeModal, ...seller }: Props) => (
  <CustomModal visible={modalVisible}>
    <NewProductGroup {...seller} onClose={closeModal} />
  </CustomModal>
);
