import { CustomModal } from '#/components/containers/CustomModal';
import { NewTicketOffer } from '../tickets/components/NewTicketOffer';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  zelEventId: number;
}

/** Puts a ticket to an event on sale. */
export const CreateProductOfferTicketModal = ({ modalVisible, closeModal, zelEventId }: Props) => (
  <CustomModal visible={modalVisible}>
    <NewTicketOffer zelEventId={zelEventId} onClose={closeModal} />
  </CustomModal>
);
