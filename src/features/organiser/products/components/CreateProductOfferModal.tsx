import { CustomModal } from '#/components/containers/CustomModal';
import { NewProductOffer } from './NewProductOffer';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  /** The shelf on which it is to stand. */
  productGroupId: number;
}

/** Puts something on sale. */
export const CreateProductOfferModal = ({ modalVisible, closeModal, productGroupId }: Props) => (
  <CustomModal visible={modalVisible}>
    <NewProductOffer productGroupId={productGroupId} onClose={closeModal} />
  </CustomModal>
);
