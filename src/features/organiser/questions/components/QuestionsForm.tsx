import { useState } from 'react';
import { FormFrame } from '#/components/containers/FormFrame';
import { useAppSelector } from '#/core/hooks';
import { useSend } from '#/core/useSend';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { DeleteButton } from '../../components/DeleteButton';
import { useOrganiserForm } from '../../useOrganiserForm';
import { formatDynamicInfoValues, getDynamicInfoDefaultValues, getDynamicInfoValidationSchema } from '../questionForm';
import { EditDynamicInfoView } from './EditDynamicInfoView';

/** The service knows other questions than the form. */
const CONFLICT = 409;

export interface QuestionsFormProps {
  closeModal: () => void;
  /** The ticket whose buyers are asked. */
  productOfferId: number;
}

/** What the buyers of a ticket are asked: new, or as far as it is known by now. */
export function QuestionsForm({ closeModal, productOfferId }: QuestionsFormProps) {
  const { t } = useTranslation();
  const dynamicInfo = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.dynamicInfo);
  const { dynamicInfoId } = dynamicInfo ?? {};
  const [openedId] = useState(dynamicInfoId);
  const [remove, removing] = useSend(ZelProductActions.onDeleteDynamicInfoRequest);
  const { control, submit, loading } = useOrganiserForm({
    schema: getDynamicInfoValidationSchema(t),
    getDefaults: () => getDynamicInfoDefaultValues({ dynamicInfo }),
    request: dynamicInfoId
      ? ZelProductActions.onUpdateDynamicInfoRequest
      : ZelProductActions.onCreateDynamicInfoRequest,
    format: (values) => ({
      ...formatDynamicInfoValues({ values }),
      productOfferId,
      ...(dynamicInfoId && { dynamicInfoId }),
    }),
    onDone: closeModal,
    failure: ({ responseStatus }) =>
      t(responseStatus === CONFLICT ? 'zelProduct.ticketFormChanged' : 'zelProduct.createProductError'),
    refresh: (cb) => ZelProductActions.onGetProductOfferEditRequest({ productOfferId }, cb),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t(openedId ? 'general.actions.edit' : 'general.actions.create')}
      title={t('zelProduct.ticketForm')}
      submitText={t(openedId ? 'general.actions.save' : 'general.actions.create')}
      loading={loading}
      locked={removing}
      onSubmit={submit}
      onClose={closeModal}
    >
      <EditDynamicInfoView control={control} />
      {openedId && (
        <DeleteButton
          text={t('zelProduct.deleteDynamicInfo')}
          question={t('zelProduct.confirmDeleteDynamicInfo')}
          deleteInformation={{ deleteAble: true }}
          loading={removing}
          disabled={loading}
          onDelete={() => remove({ productOfferId }, { onDone: closeModal })}
        />
      )}
    </FormFrame>
  );
}
