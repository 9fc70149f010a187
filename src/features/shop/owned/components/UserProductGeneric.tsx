import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { ProductFace } from './ProductFace';
import { TicketFace } from './TicketFace';

interface Props {
  userProductId: number;
  allowNavigation?: boolean;
}

/** Anything that a student owns, by its number alone. */
export function UserProductGeneric({ userProductId, allowNavigation = false }: Props) {
  const navigation = useAppNavigation();
  const userProduct = useAppSelector(({ productItem }) => productItem.items[userProductId]);
  const { entityType, entityId = 0 } = userProduct?.productOffer ?? {};
  const event = useAppSelector(({ zelEvent }) => (entityType === 'ZEL_EVENT' ? zelEvent.items[entityId] : undefined));
  if (!userProduct) return null;

  const { productOffer } = userProduct;
  const productType = productOffer?.productBase?.productType;
  const shared = {
    userProduct,
    productOffer,
    canShare: productOffer?.shareAble !== false,
    onShare: () => navigation.push('ShareUserProduct', { userProductId, productType }),
  };
  return productType === 'TICKET' ? (
    <TicketFace {...shared} event={event} allowNavigation={allowNavigation} />
  ) : (
    <ProductFace {...shared} />
  );
}
