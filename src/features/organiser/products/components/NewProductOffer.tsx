import { FormFrame } from '#/components/containers/FormFrame';
import { useAppSelector } from '#/core/hooks';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { useOrganiserForm } from '../../useOrganiserForm';
import {
  formatProductOfferValues,
  getProductOfferDefaultValues,
  getProductOfferValidationSchema,
} from '../productOfferForm';
import { useOwnerClub } from '../useOwnerClub';
import { EditProductOfferView } from './EditProductOfferView';

interface Props {
  productGroupId: number;
  onClose: () => void;
}

export function NewProductOffer({ productGroupId, onClose }: Props) {
  const { t } = useTranslation();
  const { entityType, entityId } = useAppSelector(({ productGroup }) => productGroup.items[productGroupId]) ?? {};
  const owner = useOwnerClub({ entityType, entityId });
  const { control, setValue, frame } = useOrganiserForm({
    schema: getProductOfferValidationSchema(t),
    getDefaults: getProductOfferDefaultValues,
    request: ZelProductActions.onCreateProductOfferRequest,
    format: (values) => ({
      ...formatProductOfferValues({ values, parentEntityId: owner.zelClubId }),
      productGroup: { productGroupId },
      entityType,
      entityId,
    }),
    onDone: onClose,
    failure: t('zelProduct.createProductError'),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.create')}
      title={t('zelProduct.productOffer')}
      submitText={t('general.actions.create')}
      buttonWidth={90}
      {...frame}
      onClose={onClose}
    >
      <EditProductOfferView
        {...owner}
        control={control}
        setValue={setValue}
        entityType={entityType}
        entityId={entityId}
      />
    </FormFrame>
  );
}
