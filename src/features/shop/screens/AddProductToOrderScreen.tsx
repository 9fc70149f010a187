import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { OfferOrderForm } from '../components/OfferOrderForm';

/** From a shop, or from the cart to change what it holds. */
export function AddProductToOrderScreen({ route, navigation }: ScreenProps<'AddProductToOrder'>) {
  const push = usePushOnce();
  const { productOfferId, isUpdate, isFromCart } = route.params;
  return (
    <OfferOrderForm
      productOfferId={Number(productOfferId)}
      isUpdate={isUpdate}
      onDone={(order) => {
        // Who has gone on meanwhile finds it in the cart.
        const goesOn = !isFromCart && order?.orderItems?.length && navigation.isFocused();
        if (goesOn) push('ShoppingCart', { popCount: 2 });
        else closeScreen(navigation);
      }}
    />
  );
}
