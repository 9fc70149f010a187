import { CustomModal } from '#/components/containers/CustomModal';
import { useTranslation } from '#/i18n';
import { NewTicketOffer } from '../tickets/components/NewTicketOffer';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  zelEventId: number;
}

/** Puts a ticket to an event on sale. */
export function CreateProductOfferTicketModal({ modalVisible, closeModal, zelEventId }: Props) {
  const { t } = useTranslation();
  return (
    <CustomModal visible={modalVisible}>
      <NewTicketOffer zelEventId={zelEventId} onClose={closeModal} submitText={t('general.actions.create')} />
    </CustomModal>
  );
}
