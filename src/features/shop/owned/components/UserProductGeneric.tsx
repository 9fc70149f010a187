import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { selectUserProducts } from '../heldProducts';
import { ProductFace } from './ProductFace';
import { TicketFace } from './TicketFace';

interface Props {
  userProductId: number;
  allowNavigation?: boolean;
}

/** Anything that a student owns, by its number alone. */
export function UserProductGeneric({ userProductId, allowNavigation = false }: Props) {
  const navigation = useAppNavigation();
  const userProduct = useAppSelector((state) => selectUserProducts(state)[userProductId]);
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
    <TicketFace {...shared} event={event ?? userProduct.order?.entityObject} allowNavigation={allowNavigation} />
  ) : (
    <ProductFace {...shared} />
  );
}
