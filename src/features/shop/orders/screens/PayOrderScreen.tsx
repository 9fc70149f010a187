import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useStayWhile } from '#/core/navigation/useBackKey';
import { tellPaymentFailure } from '#/features/payments/takePayment';
import { useTranslation } from '#/i18n';
import { CheckoutHeader } from '../components/CheckoutHeader';
import { OrderCard } from '../components/OrderCard';
import { isPaid } from '../productOrderSlice';
import { useCheckoutStep } from '../useCheckoutStep';
import { useOrderPayment } from '../useOrderPayment';

/** Takes the money for a reserved order, as long as its reservation lasts. */
export function PayOrderScreen({ route, navigation }: ScreenProps<'PayOrder'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { orderId, popCount = 1, popToTop = true } = route.params;
  const { pay, isPaying } = useOrderPayment(orderId, () => void checkout.goOn(orderId));
  const checkout = useCheckoutStep({
    popCount,
    close: () => (popToTop ? navigation.popToTop() : navigation.pop(popCount)),
  });
  const isBusy = isPaying || checkout.isBusy;
  useStayWhile(isBusy);

  const isBought = useAppSelector(({ productOrder }) => isPaid(productOrder.items[orderId] ?? {}));
  const isFocused = useIsFocused();
  const hasGoneOn = useRef(false);
  const goOn = () => {
    hasGoneOn.current = true;
    return checkout.goOn(orderId, { formsSent: true });
  };
  const buy = () =>
    pay().then(
      (isCharged) => (isCharged ? goOn() : undefined),
      (error) => checkout.refused(orderId, (standing) => tellPaymentFailure(error, !standing)),
    );
  // The bank may take the money after its sheet was closed.
  const goOnOnce = useEffectEvent(() => {
    if (!hasGoneOn.current) void goOn();
  });
  useEffect(() => {
    if (isBought && isFocused && !isBusy) goOnOnce();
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
          onPress={buy}
        />
      </ScreenContainer>
    </>
  );
}
