import type { ScreenProps } from '#/core/navigation/routes';
import { OfferOrderForm } from '../components/OfferOrderForm';

/** From a shop, or from the cart to change what it holds. */
export function AddProductToOrderScreen({ route, navigation }: ScreenProps<'AddProductToOrder'>) {
  const { productOfferId, isUpdate, isFromCart } = route.params;
  return (
    <OfferOrderForm
      productOfferId={Number(productOfferId)}
      isUpdate={isUpdate}
      onDone={(order) => {
        if (isFromCart || !order?.orderItems?.length) navigation.goBack();
        else navigation.push('ShoppingCart', { popCount: 2 });
      }}
    />
  );
}
