import { CustomModal } from '#/components/containers/CustomModal';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { tellFailureAs } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { ReceiverList } from '#/features/shop/owned/components/ReceiverList';
import { useTranslation } from '#/i18n';
import { ZelEventActions } from '../actions';
import { TicketActions } from '../ticketActions';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  ticketId: number;
  zelEventId?: number;
  ticketTypeId: number;
  /** The clubs whose members alone may have it. */
  onlyForZelClubs?: string[];
}

/** Passes a ticket of the first generation on to another student. */
export function ShareTicketModal({
  modalVisible = false,
  closeModal,
  ticketId,
  zelEventId,
  ticketTypeId,
  onlyForZelClubs = [],
}: Props) {
  const { t } = useTranslation();
  const [share, isSharing] = useSend(ZelEventActions.onShareTicketRequest);
  const onFailed = tellFailureAs(t('ticket.shareTicket.onPressShare.error'));
  return (
    <CustomModal visible={modalVisible} backgroundColor={color.white}>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={closeModal}
        actionButtonsWidth={90}
        topTitle={t('general.actions.share')}
        bottomTitle={t('ticket.title')}
      />
      <ReceiverList
        search={TicketActions.onSearchReceiversRequest}
        paramsOf={(q) => ({ q, ticketTypeId })}
        restriction={onlyForZelClubs.length > 0 ? t('ticket.shareTicket.searchStudentModal.limitedSubTitle') : null}
        isTicket
        isSharing={isSharing}
        onShare={({ id }) => share({ ticketId, studentId: id, zelEventId }, { onDone: closeModal, onFailed })}
      />
    </CustomModal>
  );
}
