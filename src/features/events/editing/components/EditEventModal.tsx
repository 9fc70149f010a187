import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { useAppNavigation } from '#/core/navigation/routes';
import { askTogether } from '#/core/requests/askTogether';
import { ZelEventActions } from '#/features/events/actions';
import { useEvent } from '#/features/events/useEvent';
import { FreshForm } from '#/features/organiser/components/FreshForm';
import { useOrganiserForm } from '#/features/organiser/useOrganiserForm';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { fewestAttendees, formatEventValues, getEventDefaultValues, getEventValidationSchema } from '../eventForm';
import { EditEventView } from './EditEventView';

interface FormProps {
  closeModal: () => void;
  zelEventId: number;
  /** Opens it to complete the event and to publish it. */
  isPublish?: boolean;
}

/** The event, and how many it is at least for. */
const askForEvent = (zelEventId: number) =>
  askTogether(
    (cb) => ZelEventActions.onGetZelEventRequest({ zelEventId }, cb),
    (cb) => ZelEventActions.onGetEditZelEventDataRequest({ zelEventId }, cb),
  );

/** Changes an event. */
export const EditEventModal = ({ modalVisible, ...form }: FormProps & { modalVisible?: boolean }) => (
  <CustomModal visible={modalVisible}>
    <FreshForm title="zelEvent" ask={askForEvent(form.zelEventId)} onClose={form.closeModal}>
      <EditedEvent {...form} />
    </FreshForm>
  </CustomModal>
);

function EditedEvent({ closeModal, zelEventId, isPublish }: FormProps) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  const event = useEvent(zelEventId);
  const { zelClub, visible, numberOfSoldTickets = 0 } = event;
  const minNumberOfAllowedTickets = fewestAttendees(event);
  const staysPublished = visible && numberOfSoldTickets > 0;
  const { control, frame } = useOrganiserForm({
    schema: getEventValidationSchema(t, { isEdit: true, minNumberOfAllowedTickets, staysPublished }),
    getDefaults: () => getEventDefaultValues({ event, isPublish }),
    request: ZelEventActions.onUpdateZelEventRequest,
    format: (values) => ({ ...formatEventValues({ values, event }), zelEventId }),
    onDone: (saved) => {
      closeModal();
      // Tickets keep their own dates when the event is moved.
      const { name, eventEndDate = '', latestTicketDate } = saved ?? {};
      if (!latestTicketDate || latestTicketDate <= eventEndDate) return;
      showAlert(t('general.text.info'), t('editEventView.ticketSalesNotAfterEvent'), [
        { text: t('general.actions.close'), style: 'cancel' },
        { text: t('general.actions.handleTickets'), onPress: () => push('ProductOfferTickets', { zelEventId, name }) },
      ]);
    },
    failure: t('zelEvent.editZelEvent.errorGeneralEdit'),
    refresh: askForEvent(zelEventId),
  });
  return (
    <FormFrame darkMode topTitle={t('general.actions.change')} title="zelEvent" {...frame} onClose={closeModal}>
      <EditEventView
        control={control}
        zelEventId={zelEventId}
        minNumberOfAllowedTickets={minNumberOfAllowedTickets}
        membersExclusive={zelClub?.membersExclusive}
        zelClubVisible={zelClub?.visible}
      />
    </FormFrame>
  );
}
