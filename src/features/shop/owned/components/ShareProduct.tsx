import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import type { ProductOfferDTO } from '../../types';
import { ReceiverList } from './ReceiverList';

interface Props {
  userProductId: number;
  productOffer?: ProductOfferDTO;
  isTicket: boolean;
  /** Where the order holds it. */
  orderId?: number;
  orderItemId?: number;
  onShared: () => void;
}

function restrictionOf({ hasRequiredProductOffers, hasOnlyForMembershipOffers }: Partial<ProductOfferDTO> = {}) {
  if (hasRequiredProductOffers && hasOnlyForMembershipOffers) {
    return 'zelProduct.shareProductRequiredOffersAndMembershipInfo';
  }
  if (hasRequiredProductOffers) return 'zelProduct.shareProductRequiredOffersInfo';
  return hasOnlyForMembershipOffers ? 'zelProduct.shareProductOnlyMembersInfo' : null;
}

/** Finds another student and makes that one the holder. */
export function ShareProduct({ userProductId, productOffer, isTicket, orderId, orderItemId, onShared }: Props) {
  const { t } = useTranslation();
  const [share, isSharing] = useSend(ZelProductActions.onShareProductRequest);
  const restriction = restrictionOf(productOffer);
  const { entityType, entityId } = productOffer ?? {};
  const place = { userProductId, orderId, orderItemId, entityType, entityId };
  return (
    <ReceiverList
      search={ZelProductActions.onSearchReceiversRequest}
      paramsOf={(q) => ({ q, productOfferId: productOffer?.productOfferId ?? 0 })}
      restriction={restriction && t(restriction)}
      isTicket={isTicket}
      isSharing={isSharing}
      onShare={({ studentId, firstName, lastName, pictureUrl }) =>
        share({ ...place, studentId, firstName, lastName, pictureUrl }, { onDone: onShared })
      }
    />
  );
}
