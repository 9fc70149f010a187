import { FormFrame } from '#/components/containers/FormFrame';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { askTogether } from '#/core/requests/askTogether';
import { ZelEventActions } from '#/features/events/actions';
import { useEvent } from '#/features/events/useEvent';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { DeleteButton } from '../../components/DeleteButton';
import { FreshForm } from '../../components/FreshForm';
import { useDeletion } from '../../useDeletion';
import { useOrganiserForm } from '../../useOrganiserForm';
import {
  formatProductOfferTicketValues,
  getProductOfferTicketDefaultValues,
  getProductOfferTicketValidationSchema,
} from '../ticketOfferForm';
import { ticketOrganiser } from '../ticketOrganiser';
import { EditProductOfferTicketView } from './EditProductOfferTicketView';

interface Props {
  productOfferId: number;
  onClose: () => void;
}

/** The ticket with its limits, and the event that it is for. */
const askForTicket = (productOfferId: number, zelEventId: number) =>
  askTogether(
    (cb) => ZelProductActions.onGetProductOfferEditRequest({ productOfferId }, cb),
    (cb) => ZelEventActions.onGetZelEventRequest({ zelEventId }, cb),
  );

export function EditedTicketOffer(props: Props) {
  const { t } = useTranslation();
  const { productOfferId, onClose } = props;
  const zelEventId = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.entityId) ?? 0;
  return (
    <FreshForm
      topTitle={t('general.actions.edit')}
      title="zelTicket"
      ask={askForTicket(productOfferId, zelEventId)}
      onClose={onClose}
    >
      <Form {...props} />
    </FreshForm>
  );
}

function Form({ productOfferId, onClose }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const offer = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]);
  const { entityId: zelEventId = 0, label: name, dynamicInfo, deleteInformation } = offer ?? {};
  const event = useEvent(zelEventId);
  const limits = {
    minNumberOfAllowedTickets: offer?.minNumberOfAllowedProducts,
    maxNumberOfAllowedTickets: offer?.maxNumberOfAllowedProducts,
  };
  const close = () => {
    onClose();
    // It tells how its tickets sell as a whole.
    dispatch(ZelEventActions.onGetZelEventRequest({ zelEventId }));
  };
  const [remove, removing] = useDeletion(ZelProductActions.onDeleteProductOfferRequest, {
    refresh: (cb) => ZelProductActions.onGetProductOfferEditRequest({ productOfferId }, cb),
    onDone: close,
  });
  const { control, setValue, frame } = useOrganiserForm({
    schema: getProductOfferTicketValidationSchema(t, {
      ...limits,
      eventEndDate: event.eventEndDate,
      allowedPerUser: offer?.maxProductsPerUser,
    }),
    getDefaults: () => getProductOfferTicketDefaultValues({ productOffer: offer }),
    request: ZelProductActions.onUpdateProductOfferRequest,
    format: (values) => ({ ...formatProductOfferTicketValues({ values, productOffer: offer }), productOfferId }),
    onDone: close,
    refresh: askForTicket(productOfferId, zelEventId),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.edit')}
      title="zelTicket"
      {...frame}
      locked={removing}
      onClose={onClose}
    >
      <EditProductOfferTicketView
        isEdit
        control={control}
        setValue={setValue}
        chargesEnabled={ticketOrganiser(event).chargesEnabled}
        {...limits}
      />
      <DeleteButton
        text={t('zelProduct.deleteProductOfferTicket')}
        question={[
          t('zelProduct.confirmDeleteOffer', { name }),
          ...(dynamicInfo ? [t('zelProduct.ticketFormGoesAlong')] : []),
        ].join('\n\n')}
        deleteInformation={deleteInformation}
        loading={removing}
        onDelete={() => remove({ productOfferId, entityType: 'ZEL_EVENT', entityId: zelEventId })}
      />
    </FormFrame>
  );
}
