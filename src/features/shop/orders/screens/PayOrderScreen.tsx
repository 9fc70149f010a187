import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePaymentSheet } from '#/features/payments/usePaymentSheet';
import { useTranslation } from '#/i18n';
import { CheckoutHeader } from '../components/CheckoutHeader';
import { OrderCard } from '../components/OrderCard';
import { isPaid } from '../productOrderSlice';
import { useCheckoutStep } from '../useCheckoutStep';

/** Takes the money for a reserved order, as long as its reservation lasts. */
export function PayOrderScreen({ route, navigation }: ScreenProps<'PayOrder'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { orderId, popCount = 1, popToTop = true } = route.params;
  const checkout = useCheckoutStep({
    popCount,
    close: () => (popToTop ? navigation.popToTop() : navigation.pop(popCount)),
  });
  const { isBusy } = checkout;
  const sheet = usePaymentSheet();
  const order = useAppSelector(({ productOrder }) => productOrder.items[orderId]) ?? { orderId };
  const [seen] = useState(order);

  // The bank may take the money after its sheet was closed.
  const isBought = isPaid(order);
  const isFocused = useIsFocused();
  const goOn = useEffectEvent(() => void checkout.goOn(orderId));
  useEffect(() => {
    if (isBought && isFocused && !isBusy) goOn();
  }, [isBought, isFocused, isBusy]);

  return (
    <>
      <CheckoutHeader orderId={orderId} isBusy={isBusy} checkout={checkout} />
      <ScreenContainer bottomPadding={false}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={{ alignSelf: 'stretch' }}
          contentContainerStyle={{ paddingTop: 10, paddingBottom: BOTTOM_BAR_SPACE + bottom }}
        >
          <OrderCard orderId={orderId} isEditable={false} allowNavigation={false} />
        </ScrollView>
        <ActionButtonBar
          buttonText={t('zelProduct.payOrder')}
          containerBackgroundColor="rgba(255,255,255,0.6)"
          loading={isBusy}
          onPress={() => void checkout.pay(seen, sheet)}
        />
      </ScreenContainer>
    </>
  );
}
