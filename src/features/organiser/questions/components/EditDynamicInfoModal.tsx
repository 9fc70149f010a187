import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { useAppSelector } from '#/core/hooks';
import { useSend } from '#/core/useSend';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { DeleteButton } from '../../components/DeleteButton';
import { FreshForm } from '../../components/FreshForm';
import { useOrganiserForm } from '../../useOrganiserForm';
import { formatDynamicInfoValues, getDynamicInfoDefaultValues, getDynamicInfoValidationSchema } from '../questionForm';
import { EditDynamicInfoView } from './EditDynamicInfoView';

interface FormProps {
  closeModal: () => void;
  /** The ticket whose buyers are asked. */
  productOfferId: number;
}

/** Changes what the buyers of a ticket are asked, or asks them nothing more. */
export const EditDynamicInfoModal = ({ modalVisible, ...form }: FormProps & { modalVisible?: boolean }) => (
  <CustomModal visible={modalVisible}>
    <StoredForm {...form} />
  </CustomModal>
);

const useStoredForm = (productOfferId: number) =>
  useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.dynamicInfo);

function StoredForm(props: FormProps) {
  const { t } = useTranslation();
  const { closeModal, productOfferId } = props;
  const dynamicInfoId = useStoredForm(productOfferId)?.dynamicInfoId ?? 0;
  return (
    <FreshForm
      topTitle={t('general.actions.edit')}
      title={t('zelProduct.ticketForm')}
      ask={(cb) => ZelProductActions.onGetDynamicInfoRequest({ dynamicInfoId, productOfferId }, cb)}
      onClose={closeModal}
    >
      <EditedForm {...props} />
    </FreshForm>
  );
}

function EditedForm({ closeModal, productOfferId }: FormProps) {
  const { t } = useTranslation();
  const dynamicInfo = useStoredForm(productOfferId);
  const [remove, removing] = useSend(ZelProductActions.onDeleteDynamicInfoRequest);
  const { control, submit, loading } = useOrganiserForm({
    schema: getDynamicInfoValidationSchema(t),
    getDefaults: () => getDynamicInfoDefaultValues({ dynamicInfo }),
    request: ZelProductActions.onUpdateDynamicInfoRequest,
    format: (values) => ({
      ...formatDynamicInfoValues({ values }),
      productOfferId,
      dynamicInfoId: dynamicInfo?.dynamicInfoId ?? 0,
    }),
    onDone: closeModal,
    failure: t('zelProduct.createProductError'),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.edit')}
      title={t('zelProduct.ticketForm')}
      loading={loading}
      locked={removing}
      onSubmit={submit}
      onClose={closeModal}
    >
      <EditDynamicInfoView control={control} />
      <DeleteButton
        text={t('zelProduct.deleteDynamicInfo')}
        question={t('zelProduct.confirmDeleteDynamicInfo')}
        deleteInformation={{ deleteAble: true }}
        loading={removing}
        disabled={loading}
        onDelete={() => remove({ productOfferId }, { onDone: closeModal })}
      />
    </FormFrame>
  );
}
