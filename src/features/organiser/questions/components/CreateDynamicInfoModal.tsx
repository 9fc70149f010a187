import { CustomModal } from '#/components/containers/CustomModal';
import { FormFrame } from '#/components/containers/FormFrame';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { useOrganiserForm } from '../../useOrganiserForm';
import { formatDynamicInfoValues, getDynamicInfoDefaultValues, getDynamicInfoValidationSchema } from '../questionForm';
import { EditDynamicInfoView } from './EditDynamicInfoView';

interface FormProps {
  closeModal: () => void;
  /** The ticket whose buyers are asked. */
  productOfferId: number;
}

/** Asks the buyers of a ticket something. */
export const CreateDynamicInfoModal = ({ modalVisible, ...form }: FormProps & { modalVisible?: boolean }) => (
  <CustomModal visible={modalVisible}>
    <NewForm {...form} />
  </CustomModal>
);

function NewForm({ closeModal, productOfferId }: FormProps) {
  const { t } = useTranslation();
  const { control, submit, loading } = useOrganiserForm({
    schema: getDynamicInfoValidationSchema(t),
    getDefaults: getDynamicInfoDefaultValues,
    request: ZelProductActions.onCreateDynamicInfoRequest,
    format: (values) => ({ ...formatDynamicInfoValues({ values }), productOfferId }),
    onDone: closeModal,
    failure: t('zelProduct.createProductError'),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.create')}
      title={t('zelProduct.ticketForm')}
      submitText={t('general.actions.create')}
      loading={loading}
      onSubmit={submit}
      onClose={closeModal}
    >
      <EditDynamicInfoView control={control} />
    </FormFrame>
  );
}
