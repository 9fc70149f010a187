import { useState } from 'react';
import type { ProductOfferDTO, UserProductDTO } from '../../types';
import { ProductFace } from './ProductFace';
import { ShareProductModal } from './ShareProductModal';

interface Props {
  productOffer?: ProductOfferDTO;
  userProduct: UserProductDTO;
  orderId: number;
  orderItemId: number;
}

/** One product of an order. */
export function UserProduct(place: Props) {
  const { productOffer, userProduct } = place;
  const [sharing, setSharing] = useState(false);
  return (
    <>
      <ProductFace
        showPrice
        userProduct={userProduct}
        productOffer={productOffer}
        canShare={productOffer?.shareAble === true}
        onShare={() => setSharing(true)}
      />
      <ShareProductModal {...place} productType="PRODUCT" modalVisible={sharing} closeModal={() => setSharing(false)} />
    </>
  );
}
