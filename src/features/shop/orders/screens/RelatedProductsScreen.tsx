import { StyleSheet, View } from 'react-native';
import { ActionButtonBar } from '#/components/buttons/ActionButtonBar';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { ProductOfferVerticalList } from '../../components/ProductOfferVerticalList';
import { CheckoutHeader } from '../components/CheckoutHeader';
import { OrderCard } from '../components/OrderCard';
import { ReserveOrderModal } from '../components/ReserveOrderModal';
import { confirmLeave } from '../confirmLeave';
import { useCheckoutStep } from '../useCheckoutStep';
import { useReservation } from '../useReservation';

/** What goes with a reserved order, before it is paid. With something added it is reserved anew. */
export function RelatedProductsScreen({ route, navigation }: ScreenProps<'RelatedProducts'>) {
  const { t } = useTranslation();
  const { orderId, popToTop = true } = route.params;
  const offerIds = useAppSelector(({ productOrder }) => productOrder.items[orderId]?.relatedProductOfferIds);
  const { state, load } = useLoad(String(orderId), (cb) =>
    ZelProductActions.onGetOrderRelatedProductsRequest({ orderId }, cb),
  );
  const checkout = useCheckoutStep({ close: () => (popToTop ? navigation.popToTop() : navigation.goBack()) });
  const reservation = useReservation({
    onDone: (order) => void checkout.goOn(orderId, { order }),
    onTimeout: () => navigation.push('ReserveOrder', { orderId }),
  });
  const isBusy = reservation.isBusy || checkout.isBusy;

  const heading = (text: string) => (
    <CustomText bold size="large" color={color.slate}>
      {text}
    </CustomText>
  );
  return (
    <>
      <CheckoutHeader orderId={orderId} isBusy={isBusy} isSending={isBusy} checkout={checkout} />
      <ScreenContainer paddingHorizontal={0} bottomPadding={false}>
        <ProductOfferVerticalList
          disableNavigation
          idList={offerIds}
          containerStyle={styles.list}
          header={
            <View style={styles.header}>
              <CustomText bold size="huge" textAlign="center" accessibilityRole="header">
                {t('zelProduct.relatedProducts')}
              </CustomText>
              {heading('zelOrder')}
              <OrderCard orderId={orderId} isEditable={false} allowNavigation={false} />
              {heading('zelProducts')}
            </View>
          }
          empty={state === 'done' ? undefined : <LoadStatus state={state} onRetry={load} />}
        />
        <ActionButtonBar
          buttonText={t('general.actions.moveOn')}
          loading={isBusy}
          onPress={() => reservation.start(orderId)}
        />
      </ScreenContainer>
      <ReserveOrderModal modalVisible={reservation.modalVisible} onLeave={() => confirmLeave(reservation.leave)} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: BOTTOM_BAR_SPACE },
  header: { gap: 10 },
});
