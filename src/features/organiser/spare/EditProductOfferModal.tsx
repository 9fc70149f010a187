import { CustomModal } from '#/components/containers/CustomModal';
import { EditedProductOffer } from '../products/components/EditedProductOffer';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  productOfferId: number;
  onDeleteProductOffer?: () => void;
}

export const EditProductOfferModal = ({ modalVisible, closeModal, productOfferId, onDeleteProductOffer }: Props) => (
  <CustomModal visible={modalVisible}>
    <EditedProductOffer productOfferId={productOfferId} onClose={closeModal} onDelete={onDeleteProductOffer} />
  </CustomModal>
);
