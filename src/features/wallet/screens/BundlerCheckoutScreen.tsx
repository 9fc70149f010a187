import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { EditButton } from '#/components/buttons/EditButton';
import { BOTTOM_BAR_SPACE, BottomBar } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CardBrandIcon } from '#/components/icons/CardBrandIcon';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useLeadOn, useLeave, whenFocused } from '#/core/navigation/useLeave';
import { tellFailure } from '#/core/requests/tellFailure';
import { useLoad } from '#/core/useLoad';
import { useSteps } from '#/core/useSteps';
import { ZelProductActions } from '#/features/shop/actions';
import { ReserveOrderModal } from '#/features/shop/orders/components/ReserveOrderModal';
import { SelectCardSlideUp } from '#/features/shop/orders/components/SelectCardSlideUp';
import { confirmLeave } from '#/features/shop/orders/confirmLeave';
import { isSameBill } from '#/features/shop/orders/isSameBill';
import { lookUpOrder } from '#/features/shop/orders/lookUpOrder';
import { isPaid } from '#/features/shop/orders/productOrderSlice';
import { useOrder } from '#/features/shop/orders/useOrder';
import { useReservation } from '#/features/shop/orders/useReservation';
import type { OrderDTO } from '#/features/shop/types';
import { useTranslation } from '#/i18n';
import { RichText } from '#/i18n/RichText';
import { showAlert } from '#/platform/window/alert';
import { FormScrollView } from '#/platform/window/keyboard';
import { CheckoutEmail } from '../components/CheckoutEmail';
import { CheckoutFact } from '../components/CheckoutFact';
import { DealOverview } from '../components/DealOverview';
import { UsageTermsSlideUp } from '../components/UsageTermsSlideUp';

/** Buys a monthly deal with a saved card, which the service charges. */
export function BundlerCheckoutScreen({ route, navigation }: ScreenProps<'BundlerCheckout'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { orderId, popCount = 1 } = route.params;
  const cards = useRef<SlideUpHandle>(null);
  const terms = useRef<SlideUpHandle>(null);
  const { order, state, load } = useOrder(orderId);
  const productOfferId = order?.orderItems?.[0]?.productOffer?.productOfferId;
  useLoad(productOfferId ? String(productOfferId) : null, (cb) =>
    ZelProductActions.onGetProductOfferRequest({ productOfferId: productOfferId ?? 0 }, cb),
  );
  const deal = useAppSelector(({ productOffer }) => productOffer.items[productOfferId ?? 0]);
  const [hasTried, setTried] = useState(false);
  const [isChangingEmail, setChangingEmail] = useState(false);

  const hasThanked = useRef(false);
  const thank = ({ orderItems = [], subscription }: OrderDTO) => {
    if (hasThanked.current) return;
    hasThanked.current = true;
    const subscriptionId = subscription?.subscriptionId;
    whenFocused(navigation, () => {
      if (orderItems.length === 1 && subscriptionId) {
        navigation.push('ActivationInstructions', { subscriptionId, popCount: popCount + 1, fromCheckout: true });
      } else navigation.push('OrderSuccessMinimal', { type: 'SUBSCRIPTION', popCount: popCount + 1 });
    });
  };
  const reservation = useReservation({ isDeal: true, onDone: thank });
  const card = order?.savedCard;
  const leadOn = useLeadOn();
  const [pay, isLooking] = useSteps(async () => {
    if (!card) {
      setTried(true);
      return;
    }
    const now = await lookUpOrder(orderId);
    // Who looks at something else by then is not charged on the way back.
    if (!navigation.isFocused()) return;
    leadOn(() => {
      if (!now) tellFailure(new Error('The order can not be looked up'));
      // Another device has paid it.
      else if (isPaid(now)) return;
      else if (isSameBill(order, now)) reservation.start(orderId);
      else showAlert(t('general.text.info'), t('zelProduct.orderChanged'));
    });
  });
  const isBusy = isLooking || reservation.isBusy;
  const leave = useLeave({ isBusy });
  const isBought = order !== undefined && isPaid(order);
  // It may have been paid on another device, which shows in whatever the service answers here.
  const isOver = useIsFocused() && isBought && !isBusy;
  const goOn = useEffectEvent(() => order && thank(order));
  useEffect(() => {
    if (isOver) goOn();
  }, [isOver]);

  // The open field is what lies on top.
  const close = () => leave(() => (isChangingEmail ? setChangingEmail(false) : navigation.pop(popCount)));
  useBackKey(close);
  const changeCard = () => cards.current?.show();

  return (
    <>
      <DefaultNavigationHeader
        leftIsBack
        onPressLeft={close}
        topTitle="zelShop"
        bottomTitle={t('zelProduct.shoppingCart')}
      />
      <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
        {order?.orderItems ? (
          <FormScrollView
            style={styles.scroller}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.column, { paddingBottom: BOTTOM_BAR_SPACE + bottom }]}
          >
            <Box title={t('zelProduct.orderOverview')}>
              <DealOverview order={order} deal={deal} />
            </Box>
            <Box title={t('zelProduct.paymentInformation')} isMissing={hasTried && !card}>
              <CheckoutFact
                icon="credit-card-outline"
                title={t('zelProduct.savedCard')}
                text={card ? `•••• ${card.last4Digits}` : t('zelProduct.chargedFromSavedCard')}
                action={
                  card ? (
                    <>
                      <CardBrandIcon type={card.type} size={50} />
                      <EditButton text={false} onPress={isBusy || isBought ? undefined : changeCard} />
                    </>
                  ) : (
                    <CustomButton
                      type="blue"
                      text={t('general.actions.add')}
                      onPress={() => navigation.push('UserBankCards', { orderId, returns: true })}
                    />
                  )
                }
              />
            </Box>
            <Box title={t('zelProduct.customerInformation')}>
              <CheckoutEmail
                orderId={orderId}
                recipientEmail={order.recipientEmail}
                disabled={isBusy || isBought}
                editing={isChangingEmail}
                setEditing={setChangingEmail}
              />
              <CustomText fontStyle="italic">{t('subscription.ensureNoActiveSubscriptionWithMail')}</CustomText>
            </Box>
            <Box title={t('zelProduct.delivery')}>
              <CheckoutFact
                icon="map-marker-outline"
                title={t('zelProduct.authenticationLink')}
                text={t('zelProduct.suppliersOwnApp')}
                action={
                  <CustomButton
                    type="blue"
                    text={t('general.actions.show')}
                    disabled={isBusy}
                    onPress={() => navigation.push('ActivationInstructions', { productOfferId, onPay: 'GO_BACK' })}
                  />
                }
              />
            </Box>
            <RichText
              textKey="zelProduct.acceptCheckoutTerms"
              tags={{
                0: <CustomText textAlign="center" color={color.gray} />,
                1: <CustomText accessibilityRole="link" style={styles.terms} onPress={() => terms.current?.show()} />,
              }}
            />
          </FormScrollView>
        ) : (
          <LoadStatus state={state} onRetry={load} />
        )}
        <BottomBar backgroundColor={color.white} style={styles.bar}>
          <CustomButton
            type="blue"
            size="gigantic"
            text={t('general.actions.pay')}
            loading={isBusy}
            disabled={!order?.orderItems || isBought || isChangingEmail}
            onPress={pay}
          />
        </BottomBar>
      </ScreenContainer>
      <SelectCardSlideUp slideUpRef={cards} orderId={orderId} />
      <UsageTermsSlideUp slideUpRef={terms} deal={deal} />
      <ReserveOrderModal modalVisible={reservation.modalVisible} onLeave={() => confirmLeave(reservation.leave)} />
    </>
  );
}

interface BoxProps {
  title: string;
  /** The purchase needs what is to stand here. */
  isMissing?: boolean;
  children: ReactNode;
}

const Box = ({ title, isMissing = false, children }: BoxProps) => (
  <View style={styles.box}>
    <CustomText bold size="large" color={isMissing ? color.red : color.grayDark}>
      {title}
    </CustomText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  scroller: { alignSelf: 'stretch' },
  column: { gap: 10, padding: 10 },
  box: { gap: 10, padding: 12, borderRadius: 12, backgroundColor: color.white },
  terms: { textDecorationLine: 'underline' },
  bar: { alignItems: 'center' },
});
