import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { useAppSelector } from '#/core/hooks';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { ZelEventActions } from '#/features/events/actions';
import { useOrganiserForm } from '#/features/organiser/useOrganiserForm';
import { useTranslation } from '#/i18n';
import { formatEventValues, getEventDefaultValues, getEventValidationSchema } from '../eventForm';
import { EditEventView } from './EditEventView';

interface FormProps {
  closeModal: () => void;
  zelClubId: number;
}

/** A new event of a club. It is published later, from its own page. */
export const CreateEventModal = ({ modalVisible, ...form }: FormProps & { modalVisible?: boolean }) => (
  <CustomModal visible={modalVisible}>
    <NewEvent {...form} />
  </CustomModal>
);

function NewEvent({ closeModal, zelClubId }: FormProps) {
  const { t } = useTranslation();
  const push = usePushOnce();
  const currentUser = useAppSelector(({ user }) => user.current);
  const club = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]);
  const { control, frame } = useOrganiserForm({
    schema: getEventValidationSchema(t, { isEdit: false }),
    getDefaults: () => getEventDefaultValues({ currentUser }),
    request: ZelEventActions.onCreateZelEventRequest,
    format: (values) => ({ ...formatEventValues({ values }), zelClubId }),
    onDone: (event) => {
      closeModal();
      if (event?.zelEventId) push('SingleZelEvent', { name: event.name, zelEventId: event.zelEventId });
    },
    failure: t('zelEvent.editZelEvent.errorGeneralCreate'),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.create')}
      title="zelEvent"
      submitText={t('general.actions.create')}
      {...frame}
      onClose={closeModal}
    >
      <EditEventView control={control} setVisible={false} membersExclusive={club?.membersExclusive} />
    </FormFrame>
  );
}
