import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { ScreenProps } from '#/core/navigation/routes';
import { OrderContents } from '../components/OrderContents';

/** One order that the student has paid. */
export function ShowOrderScreen({ route }: ScreenProps<'ShowOrder'>) {
  const { orderId, isCheckout = false } = route.params;
  return (
    <ScreenContainer paddingHorizontal={10} bottomPadding={!isCheckout}>
      <OrderContents orderId={Number(orderId)} allowNavigation={!isCheckout} />
    </ScreenContainer>
  );
}
