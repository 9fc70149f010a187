import { CustomModal } from '#/components/containers/CustomModal';
import { EditedTicketOffer } from '../tickets/components/EditedTicketOffer';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  productOfferId: number;
}

/** Changes a ticket, or takes it away. */
export const EditProductOfferTicketModal = ({ modalVisible, closeModal, productOfferId }: Props) => (
  <CustomModal visible={modalVisible}>
    <EditedTicketOffer productOfferId={productOfferId} onClose={closeModal} />
  </CustomModal>
);
