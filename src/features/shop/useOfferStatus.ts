import { useAppSelector } from '#/core/hooks';
import { useClock } from '#/core/useClock';
import { checkProductOfferStatus, saleOf } from './offerStatus';
import type { StoredOffer } from './types';

const UNKNOWN: Partial<StoredOffer> = {};

/** An offer with how the student stands to it, told anew when its sale opens or closes. */
export function useOfferStatus(productOfferId: number) {
  const productOffer = useAppSelector((state) => state.productOffer);
  const productOrder = useAppSelector((state) => state.productOrder);
  const offer = productOffer.items[productOfferId] ?? UNKNOWN;
  const sale = useClock(() => saleOf(offer));
  const status = checkProductOfferStatus({ state: { productOffer, productOrder }, productOfferId, sale });
  return { offer, status };
}
