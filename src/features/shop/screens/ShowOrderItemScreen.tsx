import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { Carousel } from '#/components/containers/Carousel';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { UserSubscription } from '#/features/wallet/components/UserSubscription';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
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
  const shown = (item?.userProducts ?? NONE).filter(
    (product) => userProductId === undefined || product.userProductId === userProductId,
  );
  const productOffer = item?.productOffer;
  const isTicket = productOffer?.productBase?.productType === 'TICKET';

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <CustomButton round iconType="close" onPress={() => navigation.goBack()} style={styles.close} />
      <View style={styles.middle}>
        {subscriptionId && shown.length > 0 ? (
          <UserSubscription showShadow subscriptionId={subscriptionId} />
        ) : shown.length > 0 ? (
          <Carousel width={WINDOW_WIDTH - 50} gap={0} peek={25} aside={{ scale: 0.95 }}>
            {shown.map((userProduct) =>
              isTicket ? (
                <UserProductTicket
                  key={userProduct.userProductId}
                  productOffer={productOffer}
                  userProduct={userProduct}
                  entityObject={order?.entityObject}
                  orderId={orderId}
                  orderItemId={orderItemId}
                  allowNavigation={allowNavigation}
                />
              ) : (
                <UserProduct
                  key={userProduct.userProductId}
                  productOffer={productOffer}
                  userProduct={userProduct}
                  orderId={orderId}
                  orderItemId={orderItemId}
                />
              ),
            )}
          </Carousel>
        ) : item?.userProducts || state === 'done' ? (
          <CustomText size="huge" textAlign="center">
            {t('zelProduct.noProducts')}
          </CustomText>
        ) : (
          <LoadStatus failed={state === 'failed'} onRetry={load} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 40, backgroundColor: color.white },
  close: { alignSelf: 'flex-end', marginTop: 10, marginRight: 15 },
  middle: { flex: 1, justifyContent: 'center' },
});
