import { FormFrame } from '#/components/containers/FormFrame';
import { useAppSelector } from '#/core/hooks';
import type { Ask } from '#/core/requests/askTogether';
import { ZelProductActions } from '#/features/shop/actions';
import type { ProductOfferDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { DeleteButton } from '../../components/DeleteButton';
import { FreshForm } from '../../components/FreshForm';
import { useDeletion } from '../../useDeletion';
import { useOrganiserForm } from '../../useOrganiserForm';
import {
  formatProductOfferValues,
  getProductOfferDefaultValues,
  getProductOfferValidationSchema,
} from '../productOfferForm';
import { useOwnerClub } from '../useOwnerClub';
import { EditProductOfferView } from './EditProductOfferView';

interface Props {
  productOfferId: number;
  onClose: () => void;
  /** After `onClose`, when there is no such product any more. */
  onDelete?: () => void;
}

const askForOffer =
  (productOfferId: number): Ask<ProductOfferDTO> =>
  (cb) =>
    ZelProductActions.onGetProductOfferEditRequest({ productOfferId }, cb);

/** Changes something on sale, or takes it away. */
export function EditedProductOffer(props: Props) {
  const { t } = useTranslation();
  const { productOfferId, onClose } = props;
  return (
    <FreshForm
      topTitle={t('general.actions.edit')}
      title={t('zelProduct.productOffer')}
      ask={askForOffer(productOfferId)}
      onClose={onClose}
    >
      <Form {...props} />
    </FreshForm>
  );
}

function Form({ productOfferId, onClose, onDelete }: Props) {
  const { t } = useTranslation();
  const offer = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]);
  const { entityType, entityId, productGroup, deleteInformation, minNumberOfAllowedProducts } = offer ?? {};
  const { chargesEnabled } = useOwnerClub({ entityType, entityId });
  const [remove, removing] = useDeletion(ZelProductActions.onDeleteProductOfferRequest, {
    refresh: askForOffer(productOfferId),
    onDone: () => {
      onClose();
      onDelete?.();
    },
  });
  const { control, setValue, frame } = useOrganiserForm({
    schema: getProductOfferValidationSchema(t, minNumberOfAllowedProducts || 1),
    getDefaults: () => getProductOfferDefaultValues({ productOffer: offer }),
    request: ZelProductActions.onUpdateProductOfferRequest,
    format: (values) => ({ ...formatProductOfferValues({ values, productOffer: offer }), productOfferId }),
    onDone: onClose,
    refresh: askForOffer(productOfferId),
  });
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.edit')}
      title={t('zelProduct.productOffer')}
      buttonWidth={90}
      {...frame}
      locked={removing}
      onClose={onClose}
    >
      <EditProductOfferView
        control={control}
        setValue={setValue}
        chargesEnabled={chargesEnabled}
        entityType={entityType}
        entityId={entityId}
      />
      <DeleteButton
        text={t('zelProduct.deleteProductOffer')}
        question={t('zelProduct.confirmDeleteOffer', { name: offer?.label })}
        deleteInformation={deleteInformation}
        loading={removing}
        onDelete={() => remove({ productOfferId, productGroupId: productGroup?.productGroupId })}
      />
    </FormFrame>
  );
}
