import { FormFrame } from '#/components/containers/FormFrame';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useSend } from '#/core/useSend';
import { ZelEventActions } from '#/features/events/actions';
import { useEvent } from '#/features/events/useEvent';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { DeleteButton } from '../../components/DeleteButton';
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
  productOfferId: number;
  onClose: () => void;
}

export function EditedTicketOffer(props: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { productOfferId, onClose } = props;
  return (
    <FreshForm
      topTitle={t('general.actions.edit')}
      title="zelTicket"
      ask={(cb) =>
        ZelProductActions.onGetProductOfferEditRequest({ productOfferId }, (error, offer) => {
          if (error) cb(error);
          else dispatch(ZelEventActions.onGetZelEventRequest({ zelEventId: offer?.entityId ?? 0 }, cb));
        })
      }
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
  const { entityId: zelEventId = 0, deleteInformation } = offer ?? {};
  const event = useEvent(zelEventId);
  const limits = {
    minNumberOfAllowedTickets: offer?.minNumberOfAllowedProducts,
    maxNumberOfAllowedTickets: offer?.maxNumberOfAllowedProducts,
  };
  const [remove, removing] = useSend(ZelProductActions.onDeleteProductOfferRequest);
  const close = () => {
    onClose();
    // It tells how its tickets sell as a whole.
    dispatch(ZelEventActions.onGetZelEventRequest({ zelEventId }));
  };
  const { control, setValue, submit, loading } = useOrganiserForm({
    schema: getProductOfferTicketValidationSchema(t, { ...limits, eventEndDate: event.eventEndDate }),
    getDefaults: () => getProductOfferTicketDefaultValues({ productOffer: offer }),
    request: ZelProductActions.onUpdateProductOfferRequest,
    format: (values) => ({ ...formatProductOfferTicketValues({ values, productOffer: offer }), productOfferId }),
    onDone: close,
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.edit')}
      title="zelTicket"
      loading={loading}
      locked={removing}
      onSubmit={submit}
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
        question={t('zelProduct.confirmDeleteOrder')}
        deleteInformation={deleteInformation}
        loading={removing}
        disabled={loading}
        onDelete={() => remove({ productOfferId, entityType: 'ZEL_EVENT', entityId: zelEventId }, { onDone: close })}
      />
    </FormFrame>
  );
}
