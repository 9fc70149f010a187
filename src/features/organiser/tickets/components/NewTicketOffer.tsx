import { FormFrame } from '#/components/containers/FormFrame';
import { useAppDispatch } from '#/core/hooks';
import { askTogether } from '#/core/requests/askTogether';
import { ZelEventActions } from '#/features/events/actions';
import { useEvent } from '#/features/events/useEvent';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { FreshForm } from '../../components/FreshForm';
import { useOrganiserForm } from '../../useOrganiserForm';
import {
  formatProductOfferTicketValues,
  getProductOfferTicketDefaultValues,
  getProductOfferTicketValidationSchema,
} from '../ticketOfferForm';
import { ticketOrganiser } from '../ticketOrganiser';
import { EditProductOfferTicketView } from './EditProductOfferTicketView';

interface Props {
  zelEventId: number;
  onClose: () => void;
  submitText?: string;
}

/** The event, and how many tickets it has room for. */
const askForRoom = (zelEventId: number) =>
  askTogether(
    (cb) => ZelEventActions.onGetZelEventRequest({ zelEventId }, cb),
    (cb) =>
      ZelProductActions.onGetCreateProductOfferParamsRequest({ entityType: 'ZEL_EVENT', entityId: zelEventId }, cb),
  );

export function NewTicketOffer(props: Props) {
  const { t } = useTranslation();
  const { zelEventId, onClose } = props;
  return (
    <FreshForm topTitle={t('general.actions.create')} title="zelTicket" ask={askForRoom(zelEventId)} onClose={onClose}>
      <Form {...props} />
    </FreshForm>
  );
}

function Form({ zelEventId, onClose, submitText }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const event = useEvent(zelEventId);
  const { zelClubId, chargesEnabled } = ticketOrganiser(event);
  const { eventEndDate, maxNumberOfAllowedProducts: maxNumberOfAllowedTickets } = event;
  const { control, setValue, frame } = useOrganiserForm({
    schema: getProductOfferTicketValidationSchema(t, { eventEndDate, maxNumberOfAllowedTickets }),
    getDefaults: getProductOfferTicketDefaultValues,
    request: ZelProductActions.onCreateProductOfferRequest,
    format: (values) =>
      formatProductOfferTicketValues({
        values,
        parentEntityId: zelClubId,
        entityType: 'ZEL_EVENT',
        entityId: zelEventId,
      }),
    onDone: () => {
      onClose();
      // It tells how its tickets sell as a whole.
      dispatch(ZelEventActions.onGetZelEventRequest({ zelEventId }));
    },
    refresh: askForRoom(zelEventId),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.create')}
      title="zelTicket"
      submitText={submitText}
      {...frame}
      onClose={onClose}
    >
      <EditProductOfferTicketView
        control={control}
        setValue={setValue}
        chargesEnabled={chargesEnabled}
        maxNumberOfAllowedTickets={maxNumberOfAllowedTickets}
      />
    </FormFrame>
  );
}
