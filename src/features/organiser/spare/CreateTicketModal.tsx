import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { ZelEventActions } from '#/features/events/actions';
import { useEvent } from '#/features/events/useEvent';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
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
}

/** A new ticket type of the first generation. */
export function CreateTicketModal({ modalVisible, ...form }: FormProps & { modalVisible?: boolean }) {
  const { t } = useTranslation();
  return (
    <CustomModal visible={modalVisible}>
      <FreshForm
        topTitle={t('general.actions.create')}
        title="zelTicket"
        ask={askForTicketType(form.zelEventId)}
        onClose={form.closeModal}
      >
        <NewTicketType {...form} />
      </FreshForm>
    </CustomModal>
  );
}

function NewTicketType({ closeModal, zelEventId }: FormProps) {
  const { t } = useTranslation();
  const event = useEvent(zelEventId);
  const { eventEndDate, maxNumberOfAllowedTickets = 0 } = event;
  const { control, setValue, frame } = useOrganiserForm({
    schema: getTicketValidationSchema(t, { eventEndDate, maxNumberOfAllowedTickets }),
    getDefaults: getTicketDefaultValues,
    request: ZelEventActions.onCreateTicketTypeRequest,
    format: (values) => ({ ...formatTicketValues({ values }), zelEventId }),
    confirm: (values, send) => {
      if (refusePrice(event, values)) return;
      if (values.addTicketForm) return send();
      showAlert(
        t('zelEvent.editZelEvent.missingFormWarningTitle'),
        t('zelEvent.editZelEvent.missingFormWarningDescription'),
        [
          { text: t('general.actions.cancel'), style: 'cancel' },
          { text: t('general.actions.createAnyway'), onPress: send },
        ],
      );
    },
    onDone: closeModal,
    refresh: askForTicketType(zelEventId),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.create')}
      title="zelTicket"
      submitText={t('general.actions.create')}
      {...frame}
      onClose={closeModal}
    >
      <EditTicketInfoView
        control={control}
        setValue={setValue}
        chargesEnabled={ticketOrganiser(event).chargesEnabled}
        maxNumberOfAllowedTickets={maxNumberOfAllowedTickets}
      />
    </FormFrame>
  );
}
