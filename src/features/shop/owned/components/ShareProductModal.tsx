import { CustomModal } from '#/components/containers/CustomModal';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import type { ProductOfferDTO, UserProductDTO } from '../../types';
import { ShareProduct } from './ShareProduct';

interface Props {
  modalVisible?: boolean;
  closeModal: () => void;
  userProduct: UserProductDTO;
  productOffer?: ProductOfferDTO;
  orderId: number;
  orderItemId: number;
  productType: 'TICKET' | 'PRODUCT';
}

/** Passes on what is shown right now. */
export function ShareProductModal({
  modalVisible = false,
  closeModal,
  userProduct: { userProductId },
  productType,
  ...place
}: Props) {
  const { t } = useTranslation();
  const isTicket = productType === 'TICKET';
  return (
    <CustomModal visible={modalVisible} backgroundColor={color.white}>
      <DefaultNavigationHeader
        leftIsClose
        onPressLeft={closeModal}
        actionButtonsWidth={40}
        topTitle={isTicket ? 'zelTicket' : 'zelProduct'}
        bottomTitle={t(isTicket ? 'general.actions.shareTicket' : 'general.actions.shareProduct')}
      />
      <ShareProduct {...place} userProductId={userProductId} isTicket={isTicket} onShared={closeModal} />
    </CustomModal>
  );
}
