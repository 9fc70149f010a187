import { FormFrame } from '#/components/containers/FormFrame';
import { useAppSelector } from '#/core/hooks';
import type { Ask } from '#/core/requests/askTogether';
import { ZelProductActions } from '#/features/shop/actions';
import type { ProductGroupDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { DeleteButton } from '../../components/DeleteButton';
import { FreshForm } from '../../components/FreshForm';
import { useDeletion } from '../../useDeletion';
import { useOrganiserForm } from '../../useOrganiserForm';
import {
  formatProductGroupValues,
  getProductGroupDefaultValues,
  getProductGroupValidationSchema,
} from '../productGroupForm';
import { EditProductGroupView } from './EditProductGroupView';

interface Props {
  productGroupId: number;
  onClose: () => void;
}

const askForGroup =
  (productGroupId: number): Ask<ProductGroupDTO> =>
  (cb) =>
    ZelProductActions.onGetProductGroupEditRequest({ productGroupId }, cb);

/** Changes a shelf of a shop, or takes it away. */
export function EditedProductGroup(props: Props) {
  const { t } = useTranslation();
  const { productGroupId, onClose } = props;
  return (
    <FreshForm
      topTitle={t('general.actions.edit')}
      title={t('zelProduct.productGroup')}
      ask={askForGroup(productGroupId)}
      onClose={onClose}
    >
      <Form {...props} />
    </FreshForm>
  );
}

function Form({ productGroupId, onClose }: Props) {
  const { t } = useTranslation();
  const group = useAppSelector(({ productGroup }) => productGroup.items[productGroupId]);
  const { entityType = '', entityId = 0, deleteInformation } = group ?? {};
  const [remove, removing] = useDeletion(ZelProductActions.onDeleteProductGroupRequest, {
    refresh: askForGroup(productGroupId),
    onDone: onClose,
  });
  const { control, frame } = useOrganiserForm({
    schema: getProductGroupValidationSchema(t),
    getDefaults: () => getProductGroupDefaultValues({ productGroup: group }),
    request: ZelProductActions.onUpdateProductGroupRequest,
    format: (values) => ({ ...formatProductGroupValues({ values }), productGroupId }),
    onDone: onClose,
    refresh: askForGroup(productGroupId),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.edit')}
      title={t('zelProduct.productGroup')}
      buttonWidth={90}
      {...frame}
      locked={removing}
      onClose={onClose}
    >
      <EditProductGroupView control={control} />
      <DeleteButton
        text={t('zelProduct.deleteProductGroup')}
        question={t('zelProduct.confirmDeleteOffer', { name: group?.label })}
        deleteInformation={deleteInformation}
        loading={removing}
        onDelete={() => remove({ productGroupId, entityType, entityId })}
      />
    </FormFrame>
  );
}
