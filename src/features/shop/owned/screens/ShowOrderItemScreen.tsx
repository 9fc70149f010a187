import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { isLost, useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { UserSubscription } from '#/features/wallet/components/UserSubscription';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { HeldCards } from '../components/HeldCards';
import { UserProduct } from '../components/UserProduct';
import { UserProductTicket } from '../components/UserProductTicket';

const NONE: [] = [];

/** The tickets or products of one line of an order, or one of them, ready to be shown at the door. */
export function ShowOrderItemScreen({ route, navigation }: ScreenProps<'ShowOrderItem'>) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { orderId, orderItemId, userProductId, allowNavigation = true } = route.params;
  const order = useAppSelector(({ productOrder }) => productOrder.items[orderId]);
  const item = order?.orderItems?.find((line) => line.orderItemId === orderItemId);
  // Asked for each time: a ticket may have been passed on or given back since, and its old code opens no door.
  const { state, load } = useLoad(String(orderId), (cb) => ZelProductActions.onGetOrderRequest({ orderId }, cb));
  const subscriptionId = order?.useSavedCard ? order.subscription?.subscriptionId : undefined;
  useLoad(subscriptionId ? String(subscriptionId) : null, (cb) =>
    UserActions.onGetUserSubscriptionRequest({ subscriptionId: subscriptionId ?? 0 }, cb),
  );
  const products = isLost(state) ? undefined : item?.userProducts;
  const shown = (products ?? NONE).filter(
    (product) => userProductId === undefined || product.userProductId === userProductId,
  );
  const productOffer = item?.productOffer;
  const isTicket = productOffer?.productBase?.productType === 'TICKET';

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <CustomButton round iconType="close" onPress={() => navigation.goBack()} style={styles.close} />
      {subscriptionId && shown.length > 0 ? (
        <View style={styles.middle}>
          <UserSubscription showShadow subscriptionId={subscriptionId} />
        </View>
      ) : (
        <HeldCards
          state={products ? 'done' : state}
          load={load}
          empty={t('zelProduct.noProducts')}
          cards={shown.map((userProduct) => {
            const place = { productOffer, userProduct, orderId, orderItemId };
            return isTicket ? (
              <UserProductTicket
                {...place}
                key={userProduct.userProductId}
                entityObject={order?.entityObject}
                allowNavigation={allowNavigation}
              />
            ) : (
              <UserProduct {...place} key={userProduct.userProductId} />
            );
          })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  close: { alignSelf: 'flex-end', marginTop: 10, marginRight: 15 },
  middle: { flex: 1, justifyContent: 'center', paddingBottom: 40 },
});
