import { useEffect } from 'react';
import { FlatList } from 'react-native';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeave } from '#/core/navigation/useLeave';
import { selectCartOrderIds } from '#/core/selectors';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { OrderCard } from '../components/OrderCard';
import { ReserveOrderModal } from '../components/ReserveOrderModal';
import { confirmLeave } from '../confirmLeave';
import { confirmPaidOrders } from '../confirmOrder';
import { CART_ORDERS } from '../productOrderSlice';
import { useCheckoutStep } from '../useCheckoutStep';
import { useReservation } from '../useReservation';

/** What the student is about to buy, an order a seller. One of them at a time goes to the till. */
export function ShoppingCartScreen({ route, navigation }: ScreenProps<'ShoppingCart'>) {
  const { t } = useTranslation();
  const items = useAppSelector(({ productOrder }) => productOrder.items);
  const orders = useAppSelector(selectCartOrderIds)
    .flatMap((id) => items[id] ?? [])
    .filter(({ orderItems, useSavedCard }) => orderItems?.length && !useSavedCard);
  const { state, load } = useLoad(
    'cart',
    (cb) => ZelProductActions.onGetOrdersRequest({ orderStatuses: CART_ORDERS }, cb),
    orders.length > 0,
  );
  const checkout = useCheckoutStep({ popCount: route.params?.popCount });
  const reservation = useReservation({ onDone: (order) => void checkout.goOn(order.orderId, { order }) });
  const busyId = reservation.orderId ?? checkout.busyId;
  const isBusy = busyId !== null;

  const leave = useLeave({ isBusy });
  useEffect(() => {
    if (state !== 'loading') void confirmPaidOrders();
  }, [state]);

  return (
    <>
      <DefaultNavigationHeader
        leftIsBack
        onPressLeft={() => leave(navigation.goBack)}
        topTitle="zelShop"
        bottomTitle={t('zelProduct.shoppingCart')}
      />
      <ScreenContainer bottomPadding={false}>
        {orders.length > 0 ? (
          <FlatList
            data={orders}
            keyExtractor={({ orderId }) => String(orderId)}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ gap: 10, paddingTop: 10, paddingBottom: 40 }}
            refreshControl={<RefreshControl refreshing={state === 'loading'} onRefresh={load} />}
            renderItem={({ item: { orderId } }) => (
              <OrderCard
                orderId={orderId}
                onProcessOrder={() => reservation.start(orderId)}
                processOrderLoading={busyId === orderId}
                processOrderDisabled={isBusy && busyId !== orderId}
              />
            )}
          />
        ) : state === 'done' ? (
          <CustomText size="large" textAlign="center" style={{ marginTop: 60 }}>
            {t('zelProduct.shoppingCartEmpty')}
          </CustomText>
        ) : (
          <LoadStatus state={state} onRetry={load} />
        )}
      </ScreenContainer>
      <ReserveOrderModal modalVisible={reservation.modalVisible} onLeave={() => confirmLeave(reservation.leave)} />
    </>
  );
}
