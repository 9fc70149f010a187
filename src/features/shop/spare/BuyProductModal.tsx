import { CustomModal } from '#/components/containers/CustomModal';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { useTranslation } from '#/i18n';
import { OfferOrderForm } from '../components/OfferOrderForm';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  productOfferId: number;
  /** For those who run the shop. */
  isEditable?: boolean;
}

/** Buys an offer without leaving the screen that shows it. */
export function BuyProductModal({ modalVisible, closeModal, productOfferId, isEditable = false }: Props) {
  const { t } = useTranslation();
  const push = usePushOnce();
  const edit = () => {
    closeModal();
    push('EditProductOffer', { productOfferId });
  };
  return (
    <CustomModal visible={modalVisible} backgroundColor={color.white}>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={closeModal}
        topTitle="zelShop"
        bottomTitle={t('zelProduct.addToOrder')}
        actionButtonsWidth={50}
        rightIsEdit={isEditable}
        onPressRight={edit}
      />
      <OfferOrderForm
        showsAllConditions
        productOfferId={productOfferId}
        onDone={(order) => {
          closeModal();
          if (order?.orderItems?.length) push('ShoppingCart');
        }}
      />
    </CustomModal>
  );
}
