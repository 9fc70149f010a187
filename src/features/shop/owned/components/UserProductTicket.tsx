import { useState } from 'react';
import type { OrderDTO, ProductOfferDTO, UserProductDTO } from '../../types';
import { ShareProductModal } from './ShareProductModal';
import { TicketFace } from './TicketFace';

interface Props {
  productOffer?: ProductOfferDTO;
  userProduct: UserProductDTO;
  /** The order's event. */
  entityObject?: OrderDTO['entityObject'];
  orderId: number;
  orderItemId: number;
  allowNavigation?: boolean;
}

/** One ticket of an order. */
export function UserProductTicket({ entityObject, allowNavigation = false, ...place }: Props) {
  const { productOffer, userProduct } = place;
  const [sharing, setSharing] = useState(false);
  return (
    <>
      <TicketFace
        userProduct={userProduct}
        productOffer={productOffer}
        event={entityObject}
        allowNavigation={allowNavigation}
        canShare={productOffer?.shareAble === true}
        onShare={() => setSharing(true)}
      />
      <ShareProductModal {...place} productType="TICKET" modalVisible={sharing} closeModal={() => setSharing(false)} />
    </>
  );
}
