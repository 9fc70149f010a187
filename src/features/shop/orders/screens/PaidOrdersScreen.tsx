import { FlatList } from 'react-native';
import { RefreshControl } from '#/components/containers/RefreshControl';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { OrderCard } from '../components/OrderCard';
import { isFrom, PAID_ORDERS } from '../productOrderSlice';

/** What the student has bought: all of it, or from one club or event. */
export function PaidOrdersScreen({ route }: ScreenProps<'PaidOrders'>) {
  const { t } = useTranslation();
  const { entityType, entityId } = route.params ?? {};
  const { paidOrderIds, items } = useAppSelector(({ productOrder }) => productOrder);
  const isShown = (id: number) => !entityType || !entityId || isFrom({ entityType, entityId }, items[id]);
  const shown = paidOrderIds.filter(isShown);
  const { state, load } = useLoad(
    'orders',
    (cb) => ZelProductActions.onGetOrdersRequest({ orderStatuses: PAID_ORDERS, entityType, entityId }, cb),
    shown.length > 0,
  );

  return (
    <ScreenContainer>
      <FlatList
        data={shown}
        keyExtractor={String}
        renderItem={({ item }) => <OrderCard small orderId={item} isEditable={false} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, gap: 10, paddingVertical: 10 }}
        refreshControl={<RefreshControl refreshing={state === 'loading' && shown.length > 0} onRefresh={load} />}
        ListEmptyComponent={
          state === 'done' ? (
            <CustomText textAlign="center" style={{ marginTop: 40 }}>
              {t('zelProduct.noPaidOrders')}
            </CustomText>
          ) : (
            <LoadStatus failed={state === 'failed'} onRetry={load} />
          )
        }
      />
    </ScreenContainer>
  );
}
