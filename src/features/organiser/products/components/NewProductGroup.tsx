import { FormFrame } from '#/components/containers/FormFrame';
import { ZelProductActions } from '#/features/shop/actions';
import type { Seller } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { useOrganiserForm } from '../../useOrganiserForm';
import {
  formatProductGroupValues,
  getProductGroupDefaultValues,
  getProductGroupValidationSchema,
} from '../productGroupForm';
import { EditProductGroupView } from './EditProductGroupView';

interface Props extends Seller {
  onClose: () => void;
}

export function NewProductGroup({ entityType, entityId, onClose }: Props) {
  const { t } = useTranslation();
  const { control, frame } = useOrganiserForm({
    schema: getProductGroupValidationSchema(t),
    getDefaults: getProductGroupDefaultValues,
    request: ZelProductActions.onCreateZelProductGroupRequest,
    format: (values) => ({ ...formatProductGroupValues({ values }), entityType, entityId }),
    onDone: onClose,
    failure: t('zelProduct.createProductGroupError'),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.create')}
      title={t('zelProduct.productGroup')}
      submitText={t('general.actions.create')}
      buttonWidth={90}
      {...frame}
      onClose={onClose}
    >
      <EditProductGroupView control={control} />
    </FormFrame>
  );
}
