import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import type { StoredOffer } from '../types';
import { EditVeil } from './EditVeil';
import { OfferTile } from './OfferTile';

interface Props {
  productOfferId: number;
  /** A press opens its form in place of the way to the cart. */
  isEdit?: boolean;
}

const UNKNOWN: Partial<StoredOffer> = {};

/** Something on a shelf of a shop. */
export function ProductOfferItem({ productOfferId, isEdit = false }: Props) {
  const { push } = useAppNavigation();
  const offer = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]) ?? UNKNOWN;
  const isTicket = offer.productBase?.productType === 'TICKET';
  const open = () => push('AddProductToOrder', { productOfferId, isModal: true });
  const edit = () => push(isTicket ? 'EditProductOfferTicket' : 'EditProductOffer', { productOfferId });
  return (
    <OfferTile offer={offer} onPress={isEdit ? undefined : open}>
      {isEdit && <EditVeil name={offer.label} onPress={edit} />}
    </OfferTile>
  );
}
