import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { ZelEventActions } from '#/features/events/actions';
import type { TicketTypeDTO } from '#/features/events/types';
import { useEvent } from '#/features/events/useEvent';
import { useTranslation } from '#/i18n';
import { FreshForm } from '../components/FreshForm';
import { ticketOrganiser } from '../tickets/ticketOrganiser';
import { useOrganiserForm } from '../useOrganiserForm';
import { askForTicketType } from './askForTicketType';
import { EditTicketInfoView } from './EditTicketInfoView';
import { refusePrice } from './refusePrice';
import { formatTicketValues, getTicketDefaultValues, getTicketValidationSchema } from './ticketTypeForm';

interface FormProps {
  closeModal: () => void;
  zelEventId: number;
  ticketId: number;
}

/** Changes a ticket type of the first generation. */
export const EditTicketModal = ({ modalVisible, ...form }: FormProps & { modalVisible?: boolean }) => (
  <CustomModal visible={modalVisible}>
    <FreshForm title="zelTicket" ask={askForTicketType(form.zelEventId, form.ticketId)} onClose={form.closeModal}>
      <EditedTicketType {...form} />
    </FreshForm>
  </CustomModal>
);

function EditedTicketType({ closeModal, zelEventId, ticketId }: FormProps) {
  const { t } = useTranslation();
  const event = useEvent(zelEventId);
  const { eventEndDate, minNumberOfAllowedTickets, maxNumberOfAllowedTickets } = event;
  const ticket: Partial<TicketTypeDTO> = event.ticketTypes?.find(({ id }) => id === ticketId) ?? {};
  const limits = { minNumberOfAllowedTickets, maxNumberOfAllowedTickets };
  const { control, setValue, frame } = useOrganiserForm({
    schema: getTicketValidationSchema(t, { ...limits, eventEndDate, allowedPerUser: ticket.maxTicketsPerUser }),
    getDefaults: () => getTicketDefaultValues({ ticket }),
    request: ZelEventActions.onUpdateTicketTypeRequest,
    format: (values) => ({ ...formatTicketValues({ values, ticket }), ticketTypeId: ticketId }),
    confirm: (values, send) => refusePrice(event, values, ticket) || send(),
    onDone: closeModal,
    failure: t('zelEvent.editZelEvent.errorGeneralEdit'),
    refresh: askForTicketType(zelEventId, ticketId),
  });
  return (
    <FormFrame darkMode topTitle={t('general.actions.change')} title="zelTicket" {...frame} onClose={closeModal}>
      <EditTicketInfoView
        control={control}
        setValue={setValue}
        chargesEnabled={ticketOrganiser(event).chargesEnabled}
        {...limits}
      />
    </FormFrame>
  );
}
