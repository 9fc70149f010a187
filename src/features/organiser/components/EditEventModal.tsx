import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import type { RequestCallback } from '#/core/actions';
import { useAppDispatch } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { ZelEventActions } from '#/features/events/actions';
import { useEvent } from '#/features/events/useEvent';
import { useTranslation } from '#/i18n';
import { fewestAttendees, formatEventValues, getEventDefaultValues, getEventValidationSchema } from '../eventForm';
import { useOrganiserForm } from '../useOrganiserForm';
import { EditEventView } from './EditEventView';
import { FreshForm } from './FreshForm';

interface FormProps {
  closeModal: () => void;
  zelEventId: number;
  /** Opens it to complete the event and to publish it. */
  isPublish?: boolean;
}

/** Changes an event. */
export function EditEventModal({ modalVisible, ...form }: FormProps & { modalVisible?: boolean }) {
  const dispatch = useAppDispatch();
  const { zelEventId, closeModal } = form;
  const ask = (cb: RequestCallback<unknown>) =>
    ZelEventActions.onGetZelEventRequest({ zelEventId }, (error) => {
      if (error) cb(error);
      else dispatch(ZelEventActions.onGetEditZelEventDataRequest({ zelEventId }, cb));
    });
  return (
    <CustomModal visible={modalVisible}>
      <FreshForm title="zelEvent" ask={ask} onClose={closeModal}>
        <EditedEvent {...form} />
      </FreshForm>
    </CustomModal>
  );
}

function EditedEvent({ closeModal, zelEventId, isPublish }: FormProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const event = useEvent(zelEventId);
  const { zelClub } = event;
  const minNumberOfAllowedTickets = fewestAttendees(event);
  const { control, submit, loading } = useOrganiserForm({
    schema: getEventValidationSchema(t, { isEdit: true, minNumberOfAllowedTickets }),
    getDefaults: () => getEventDefaultValues({ event, isPublish }),
    request: ZelEventActions.onUpdateZelEventRequest,
    format: (values) => ({ ...formatEventValues({ values, event }), zelEventId }),
    onDone: (changed) => {
      closeModal();
      // The page's title is its event's name.
      if (changed?.name) navigation.setParams({ name: changed.name });
    },
    failure: t('zelEvent.editZelEvent.errorGeneralEdit'),
    // More tickets may have been sold since the form was opened.
    onFailed: () => dispatch(ZelEventActions.onGetEditZelEventDataRequest({ zelEventId })),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.change')}
      title="zelEvent"
      loading={loading}
      onSubmit={submit}
      onClose={closeModal}
    >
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
